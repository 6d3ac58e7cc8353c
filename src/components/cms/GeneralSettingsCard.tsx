/*
 * Draws a picture that opens a page of the system's settings. For the subtype `notification` it
 * shows only while notifications are blocked, which is asked on mount and read again whenever the
 * screen gets focus or the app becomes active. Other subtypes are drawn at once.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress } from '@/components/ui/pictures/pictures';
import { useT } from '@/i18n';
import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';

import type { WidgetProps } from './types';

/** Asks once. Later it only reads: the system's own question makes the app leave and return. */
function useNotificationsBlocked() {
  // Read from the context directly, as it is simply undefined outside a screen; `useNavigation`
  // would throw there.
  const screen = use(NavigationContext);
  // Starts as false, so the card stays hidden until an answer says otherwise.
  const [isBlocked, setBlocked] = useState(false);

  // Only `never_ask_again` counts as blocked, and a failed request changes nothing.
  useEffect(() => {
    permissions.request('notifications').then(
      (answer) => setBlocked(answer === 'never_ask_again'),
      () => {},
    );
  }, []);

  // Catches a change made in the settings when the leader comes back. Both listeners are removed
  // on unmount, or when the screen changes.
  useEffect(() => {
    const read = () => void permissions.areNotificationsBlocked().then(setBlocked, () => {});
    const stopFocus = screen?.addListener('focus', read);
    const stopReturn = appState.subscribe((state) => state === 'active' && read());
    return () => {
      stopFocus?.();
      stopReturn();
    };
  }, [screen]);

  return isBlocked;
}

/**
 * The first event counts the attempt; a page that fails to open adds a second with the message.
 */
function openPage(type: string) {
  trackEvent('open settings', { type });
  permissions
    .openSettingsPage(type)
    .catch((error: Error) => trackEvent('open settings error', { message: error.message }));
}

function SettingsPicture({ sub_type, image_link, image_dimension_height, pl_title }: WidgetProps) {
  const t = useT();
  // "120.7" becomes 120; a missing, unreadable or zero height becomes 1.
  const height = Math.trunc(Number(image_dimension_height)) || 1;
  return (
    <Touchable
      aria-label={pl_title || t('components/Cards/openSettings')}
      onPress={() => openPage(sub_type ?? '')}
      style={[styles.card, { height }]}
    >
      <CachedImage source={{ uri: readPictureAddress(image_link) }} style={styles.picture} />
    </Touchable>
  );
}

/**
 * A component of its own, so that the hook, and with it the permission question, runs only for
 * notification cards.
 */
function NotificationsCard(card: WidgetProps) {
  return useNotificationsBlocked() ? <SettingsPicture {...card} /> : null;
}

/** A picture that opens the system's settings page named by `sub_type`. */
export function GeneralSettingsCard(card: WidgetProps) {
  return card.sub_type === 'notification' ? (
    <NotificationsCard {...card} />
  ) : (
    <SettingsPicture {...card} />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 15, paddingVertical: 4 },
  picture: { flex: 1, borderRadius: 10 },
});
