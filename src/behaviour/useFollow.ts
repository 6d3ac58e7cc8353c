import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';

import type { Change } from '@/api/changes';
import { changesSoFar, hearChanges, lastChangeOf } from '@/store/changes';

import { useIsInView } from './useIsInView';

type Options = {
  /** The count of changes when what is shown was asked for. Unless given: when this was first drawn. */
  askedAt?: number;
  /** The screen loads it by itself as it opens: only what changes after that counts. */
  asksOnOpening?: boolean;
  /** It is asked for as it comes into view, whatever has changed. */
  isDue?: boolean;
  /** False while nothing is shown that could be out of date, or something else loads it. */
  enabled?: boolean;
  /** The last try failed: it is asked for again together with all else that did. */
  hasFailed?: boolean;
  /** For what must not change beneath the leader at midnight. All else follows the new day. */
  outlastsDay?: boolean;
};

/** The count of the last change to one of these. */
export const useLastChange = (changes: readonly Change[]) =>
  useSyncExternalStore(hearChanges, () => lastChangeOf(changes));

const RETRY = ['retry'] as const;

/**
 * Calls `reload` once a followed thing has changed, or the day: at once while the screen is on view,
 * else on return. `useLoad` and `usePaging` have it built in.
 */
export function useFollow(
  follows: readonly Change[],
  reload: () => void,
  { askedAt, asksOnOpening, isDue, enabled = true, hasFailed, outlastsDay }: Options = {},
) {
  const isInView = useIsInView();
  const [openedAt] = useState(changesSoFar);
  const since = Math.max(askedAt ?? openedAt, asksOnOpening ? openedAt : 0);
  const changedAt = useLastChange(outlastsDay ? follows : [...follows, 'day']);
  const retriedAt = useLastChange(RETRY);
  const reloadIfStale = useEffectEvent(() => {
    if (!enabled) return;
    if (isDue || changedAt > since || (hasFailed && retriedAt > since)) reload();
  });

  useEffect(() => {
    if (isInView) reloadIfStale();
  }, [isInView, changedAt, retriedAt]);
}
