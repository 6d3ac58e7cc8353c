import { useEffect, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';

async function isPermitted(mayAsk: boolean) {
  if (await permissions.check('contacts')) return true;
  return mayAsk && (await permissions.request('contacts')) === 'granted';
}

/** Asks once in a visit, and looks again whenever the app comes back. Undefined until it knows. */
export function useContactsPermission() {
  const [isGranted, setGranted] = useState<boolean>();

  useEffect(() => {
    // The system's question makes the app leave and come back: each look waits for the one before.
    let lastLook = Promise.resolve();
    const look = (mayAsk: boolean) => {
      lastLook = lastLook.then(() => isPermitted(mayAsk).then(setGranted, () => setGranted(false)));
    };
    look(true);
    return appState.subscribe((state) => state === 'active' && look(false));
  }, []);

  useEffect(() => {
    if (isGranted === undefined) return;
    const { CONTACT_PERMISSION_GRANTED, CONTACT_PERMISSION_REJECTED } = ORDER_FLOW_EVENTS;
    trackEvent(isGranted ? CONTACT_PERMISSION_GRANTED : CONTACT_PERMISSION_REJECTED);
  }, [isGranted]);

  return isGranted;
}
