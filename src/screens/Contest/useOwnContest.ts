import { useEffectEvent, useLayoutEffect } from 'react';

import type { Id } from '@/api/reply';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { useAppSelector } from '@/store/hooks';
import { isSameContest, type OfOneContest, selectContest } from '@/store/slices/contest';

/**
 * Asks when the screen opens, and when it comes back to find another contest in the store.
 * Gives the latest request, but only while the entry holds this screen's contest.
 */
export function useOwnContest(entry: OfOneContest, contest_id: Id, ask: () => void) {
  const asked = useAppSelector((state) => selectContest(state).asked[entry]);
  const isOwn = isSameContest(asked, { contest_id });

  // Before the first paint, which would show what an earlier visit has left.
  const open = useEffectEvent(ask);
  useLayoutEffect(() => void open(), []);
  useOnReturn(() => isOwn || ask());

  return isOwn ? asked : undefined;
}
