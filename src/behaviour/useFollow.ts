import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import type { Change } from '@/api/changes';
import { hearChanges, lastChangeOf } from '@/store/changes';

import { useIsInView } from './useIsInView';

/**
 * Calls `reload` once a followed thing has changed since `askedAt`: at once while the screen is on
 * view, else on return. `useLoad` and `usePaging` have it built in, as `follows`.
 */
export function useFollow(follows: readonly Change[], askedAt: number, reload: () => void) {
  const isInView = useIsInView();
  const changedAt = useSyncExternalStore(hearChanges, () => lastChangeOf(follows));
  const reloadIfStale = useEffectEvent(() => {
    if (changedAt > askedAt) reload();
  });

  useEffect(() => {
    if (isInView) reloadIfStale();
  }, [isInView, changedAt]);
}
