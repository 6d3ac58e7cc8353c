/*
 * Finds out whether the phone's contacts may be read and tracks the outcome. The system is asked
 * only when the permission isn't there yet.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';

import { checkConatctPermission } from './phoneContacts';

function pointToSettings() {
  showAlert(
    t('screens/Customer/Customer/goToSettings'),
    t('screens/Customer/Customer/askForPermission'),
    [{ text: 'OK', onPress: () => void permissions.openSettings().catch(() => {}) }],
    { cancelable: true },
  );
}

/** Whether the contacts may be read. Asks if need be; where it may not ask, it shows the way. */
export async function askForContacts(): Promise<boolean> {
  // A request that throws counts as 'denied', so the caller gets false instead of an error.
  const answer = (await checkConatctPermission())
    ? 'granted'
    : await permissions.request('contacts').catch(() => 'denied');
  // The alert isn't waited for: false is returned even if the leader goes on to grant the
  // permission in the settings.
  if (answer === 'never_ask_again') pointToSettings();

  const { CONTACT_PERMISSION_GRANTED, CONTACT_PERMISSION_REJECTED } = ORDER_FLOW_EVENTS;
  trackEvent(answer === 'granted' ? CONTACT_PERMISSION_GRANTED : CONTACT_PERMISSION_REJECTED);
  return answer === 'granted';
}
