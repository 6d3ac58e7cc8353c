/*
 * Asks whether a foreign page may stand in a frame and shows a spinner until the answer is there.
 * Then it draws the page inside a small document, or draws nothing and hands the address to
 * `onUnframed`.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import { useLoad } from '@/behaviour/useLoad';

import { Spinner } from '../feedback/Spinner';
import { askForeignPage, OUTER_ADDRESS, pageAround } from './framing';
import { PhoneWebView } from './PhoneWebView';
import type { PageProps } from './WebFrame.types';

export function ForeignPage({ url, onLoad, onError, onUnframed, ...props }: PageProps) {
  const { data: answer } = useLoad(async () => ({ data: await askForeignPage(url) }), [url], {
    outlastsDay: true,
  });
  // Reads the latest callbacks without being a dependency, so a new `onError` function doesn't
  // report the same answer twice.
  const tell = useEffectEvent(() => {
    if (answer === 'failed') onError?.();
    if (answer === 'unframed') onUnframed?.(url);
  });
  useEffect(() => tell(), [answer]);

  if (!answer) return <Spinner style={styles.waiting} />;
  if (answer === 'unframed') return null;
  // After 'failed' the page is still drawn, but without `onLoad`, so no success follows the
  // reported error.
  return (
    <PhoneWebView
      {...props}
      source={{ html: pageAround(url, props.runsScripts ?? true), baseUrl: OUTER_ADDRESS }}
      onLoad={answer === 'framed' ? onLoad : undefined}
    />
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
