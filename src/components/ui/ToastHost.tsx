/*
 * Shows one toast at a time above the screen's edge. On mount it hands its state setter to
 * `appToastHost`; a toast that arrives there is drawn with the layout for its type, until its time
 * runs out or another replaces it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appToastHost } from '@/platform/toast/hosts';
import type { AppToast } from '@/platform/toast/types';

import { FadeIn } from './FadeIn';
import { ToastConfig } from './ToastConfig';

const BOTTOM_OFFSET = 10;
const TOP_OFFSET = 16;

/** Draws what `showToast` asks for. Taps go through to the button that a toast may cover. */
export function ToastHost() {
  const insets = useSafeAreaInsets();
  const [toast, setToast] = useState<AppToast>();

  useEffect(() => appToastHost.attach(setToast), []);
  // The cleanup drops the old toast's timer, so a replacement stays for its own full
  // `visibilityTime`.
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(undefined), toast.visibilityTime);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast) return null;
  const Layout = ToastConfig[toast.type];
  const isAtTop = toast.position === 'top';
  const place = isAtTop
    ? { top: insets.top + TOP_OFFSET }
    : { bottom: insets.bottom + BOTTOM_OFFSET };

  // Keyed by text: another text mounts a new `FadeIn`, while the same text again keeps the one on
  // show.
  return (
    <FadeIn
      key={toast.text1}
      role="status"
      aria-live="polite"
      rise={isAtTop ? -24 : 10}
      style={[styles.host, place]}
    >
      <Layout text1={toast.text1} />
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  host: { position: 'absolute', left: '3%', width: '94%', pointerEvents: 'none' },
});
