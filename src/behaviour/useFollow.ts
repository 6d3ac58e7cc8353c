import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import type { Change } from '@/api/changes';
import { hearChanges, lastChangeOf } from '@/store/changes';

import { useIsInView } from './useIsInView';

type Options = {
  /** The last try failed: it is asked for again together with all else that did. */
  hasFailed?: boolean;
  /** For what must not change beneath the leader at midnight. All else follows the new day. */
  outlastsDay?: boolean;
};

const useLastChange = (changes: readonly Change[]) =>
  useSyncExternalStore(hearChanges, () => lastChangeOf(changes));

const RETRY = ['retry'] as const;

/**
 * Calls `reload` once a followed thing has changed since `askedAt`, or the day: at once while the
 * screen is on view, else on return. `useLoad` and `usePaging` have it built in.
 */
export function useFollow(
  follows: readonly Change[],
  askedAt: number,
  reload: () => void,
  { hasFailed = false, outlastsDay = false }: Options = {},
) {
  const isInView = useIsInView();
  const changedAt = useLastChange(outlastsDay ? follows : [...follows, 'day']);
  const retriedAt = useLastChange(RETRY);
  const reloadIfStale = useEffectEvent(() => {
    if (changedAt > askedAt || (hasFailed && retriedAt > askedAt)) reload();
  });

  useEffect(() => {
    if (isInView) reloadIfStale();
  }, [isInView, changedAt, retriedAt]);
}
