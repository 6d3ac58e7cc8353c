import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { appToastHost } from '@/platform/toast/hosts';
import type { AppToast } from '@/platform/toast/types';

import { OnTop } from '../modals/topLayer';
import { FadeIn } from '../motion/FadeIn';
import { ToastConfig } from './ToastConfig';

const BOTTOM_OFFSET = 10;
const TOP_OFFSET = 16;

function Toast({ type, text1, position, clearance }: AppToast) {
  const insets = useSafeAreaInsets();
  const Layout = ToastConfig[type];
  const isAtTop = position === 'top';
  const place = isAtTop
    ? { top: insets.top + TOP_OFFSET + clearance }
    : { bottom: insets.bottom + BOTTOM_OFFSET + clearance };

  return (
    <FadeIn role="status" rise={isAtTop ? -24 : 10} style={[styles.toast, place]}>
      <Layout text1={text1} />
    </FadeIn>
  );
}

/** Draws what `showToast` asks for. Taps go through to the button that a toast may cover. */
export function ToastHost() {
  const [toast, setToast] = useState<AppToast>();

  useEffect(() => appToastHost.attach(setToast), []);
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(undefined), toast.visibilityTime);
    return () => clearTimeout(timer);
  }, [toast]);

  // The layer stays: a screen reader tells only of changes in a region that it knows already.
  return (
    <OnTop>
      <View aria-live="polite" style={styles.layer}>
        {toast && <Toast key={toast.text1} {...toast} />}
      </View>
    </OnTop>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  toast: { position: 'absolute', left: '3%', width: '94%' },
});
