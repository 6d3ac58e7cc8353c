import { useEffectEvent, useLayoutEffect, useState } from 'react';

import type { Id } from '@/api/reply';
import { useFollow } from '@/behaviour/useFollow';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { useAppSelector } from '@/store/hooks';
import { isSameContest, type OfOneContest, selectContest } from '@/store/slices/contest';

/** The customers' lists follow only the day: an order must not take her back to their top. */
const FOLLOWED = { contestDetails: ['orders'], myCustomers: [], contestCxOrdered: [] } as const;

/**
 * Asks when the screen opens, after a change, and when it comes back to find another contest in the store.
 * Gives this visit's latest request, but only while the entry holds this screen's contest.
 */
export function useOwnContest(
  entry: OfOneContest,
  contest_id: Id,
  /** `isAgain`: what it brings takes the place of what she reads. */
  ask: (isAgain: boolean) => void,
) {
  const asked = useAppSelector((state) => selectContest(state).asked[entry]);
  const { askedAt } = useAppSelector((state) => selectContest(state)[entry].api);
  const isOwn = isSameContest(asked, { contest_id });
  const [askedBefore] = useState(asked);

  // Before the first paint, which would show what an earlier visit has left.
  const open = useEffectEvent(() => ask(false));
  useLayoutEffect(() => void open(), []);
  useOnReturn(() => isOwn || ask(false));
  useFollow(FOLLOWED[entry], () => ask(true), { askedAt, asksOnOpening: true, enabled: isOwn });

  return isOwn && asked !== askedBefore ? asked : undefined;
}
