/*
 * Shows system toasts in the browser from a queue. `systemToastHost` hands each request to
 * `joined`, the head of the queue is drawn through a portal into the body, and a timer removes it
 * so that the next one moves up.
 */
import { type CSSProperties, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet } from 'react-native';

import { systemToastHost } from '@/platform/toast/hosts';
import type { SystemToastRequest } from '@/platform/toast/types';
import { colors } from '@/theme/colors';

import { FadeIn } from '../motion/FadeIn';
import { Typography } from '../text/Typography';

const DURATION_MS = { short: 2000, long: 3500 };
/**
 * The layer is a flex row, so `alignItems` places the toast vertically.
 */
const ALIGNMENT = { top: 'flex-start', center: 'center', bottom: 'flex-end' };
const ABOVE_MODALS = 10_000;

/**
 * Only the last in the queue is compared: A, A keeps one, while A, B, A keeps three. Neighbours
 * thus differ in text, which gives each new head a new key and its own fade.
 */
const joined = (queue: SystemToastRequest[], toast: SystemToastRequest) =>
  queue.at(-1)?.text === toast.text ? queue : [...queue, toast];

/** As on the phone: one toast after the other, above any modal, and taps go through. */
export function SystemToastHost() {
  const [queue, setQueue] = useState<SystemToastRequest[]>([]);
  const toast = queue[0];

  useEffect(() => systemToastHost.attach((next) => setQueue((now) => joined(now, next))), []);
  // Depends on the head alone. A toast added behind it leaves the same object in front, so the
  // running timer isn't started over.
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setQueue((now) => now.slice(1)), DURATION_MS[toast.length]);
    return () => clearTimeout(timer);
  }, [toast]);

  // The layer stays: a screen reader tells only of changes in a region that it knows already.
  return createPortal(
    <div aria-live="polite" style={{ ...layer, alignItems: toast && ALIGNMENT[toast.place] }}>
      {toast && (
        <FadeIn key={toast.text} role="status" style={styles.toast}>
          <Typography variant="body_text_3" style={styles.text}>
            {toast.text}
          </Typography>
        </FadeIn>
      )}
    </div>,
    document.body,
  );
}

/**
 * The layer spans most of the window, so without `pointerEvents: 'none'` it would swallow clicks
 * meant for the page.
 */
const layer: CSSProperties = {
  position: 'fixed',
  inset: '72px 24px 120px',
  zIndex: ABOVE_MODALS,
  display: 'flex',
  justifyContent: 'center',
  pointerEvents: 'none',
};

const styles = StyleSheet.create({
  toast: {
    flexShrink: 1,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: colors.mediumBlack,
  },
  text: { color: colors.white, textAlign: 'center' },
});
