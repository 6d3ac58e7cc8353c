import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { ApiFailure } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { recordsIn } from '@/api/reply';
import { getUpdates } from '@/api/shop';
import { usePaging } from '@/behaviour/usePaging';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentRouteName } from '@/store/slices/navigation';

/** Where the cards lead, and the tab itself: its name still stands just after it has lost the focus. */
const KEEPING_THE_PLACE = ['Shop', 'CustomerProfile', 'OrderDetails'];

async function askPage(offset: number) {
  const updates = bodyOf(await getUpdates({ limit: 10, offset }));
  if (offset === 0 && !Array.isArray(updates)) throw new ApiFailure('noValue');
  return recordsIn(updates);
}

/** The feed. It starts over while the leader is elsewhere, and is at its top on her return. */
export function useUpdates(scrollToTop: () => void) {
  const paging = usePaging({
    askPage,
    keyOf: (update) => update._id ?? update,
    follows: ['orders'],
  });
  const isFocused = useIsFocused();
  const isElsewhere = useAppSelector(
    (state) => !KEEPING_THE_PLACE.includes(selectCurrentRouteName(state)),
  );
  const hasLeft = isElsewhere && !isFocused;
  const hasStartedOver = useRef(false);

  const startOver = useEffectEvent(() => {
    hasStartedOver.current = true;
    scrollToTop();
    paging.startOver();
  });
  useEffect(() => {
    if (hasLeft) startOver();
  }, [hasLeft]);

  const followFocus = useEffectEvent(() => {
    if (paging.rows.length === 0 && !paging.isLoading) paging.reload();
    if (!isFocused || !hasStartedOver.current) return;
    // A browser doesn't scroll a hidden list.
    hasStartedOver.current = false;
    scrollToTop();
  });
  useEffect(() => followFocus(), [isFocused]);

  return paging;
}
