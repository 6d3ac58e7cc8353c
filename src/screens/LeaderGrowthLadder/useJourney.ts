import { useEffect, useEffectEvent, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LGL } from '@/analytics/eventGroups';
import { useFollow } from '@/behaviour/useFollow';
import { dayNumber, readDate } from '@/i18n/dates';
import { readToday } from '@/i18n/useDates';
import { showShortToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getLGL, selectGrowthLadder, selectHasJourney } from '@/store/slices/lgl';

/** Each counts towards the month's target. */
const ORDERS = ['orders'] as const;

/** The stored journey, asked for when it is missing. A refusal with a reason closes the screen. */
export function useJourney() {
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const ladder = useAppSelector(selectGrowthLadder);
  const hasJourney = useAppSelector(selectHasJourney);
  // What the store holds as the screen opens is an earlier visit's answer, its error included.
  const [beforeAnswer, setBeforeAnswer] = useState(ladder.data);
  const isAnswered = ladder.data !== beforeAnswer;
  const refusal = isAnswered && typeof ladder.error === 'string' ? ladder.error : '';

  const lastDay = readDate(ladder.data.currentLevel?.config_end_date);
  const isOver = () => !!lastDay && dayNumber(lastDay) < readToday();
  const ask = () => dispatch(getLGL());

  const arrive = useEffectEvent(() => {
    trackEvent(LGL.LGL_LANDING, { ...ladder.data.currentLevel });
    // A blocked leader can't pull, and may have been let in again meanwhile.
    if (!hasJourney || ladder.data.blacklisted || isOver()) ask();
  });
  useEffect(() => arrive(), []);

  useFollow(ORDERS, ask, { askedAt: ladder.askedAt });

  const leave = useEffectEvent(() => {
    showShortToast(refusal);
    goBack();
  });
  useEffect(() => {
    if (refusal) leave();
  }, [refusal]);

  return {
    journey: ladder.data,
    isRefused: !!refusal,
    isLoading: !isAnswered && !hasJourney,
    hasFailed: isAnswered && !hasJourney,
    askAgain() {
      setBeforeAnswer(ladder.data);
      ask();
    },
  };
}
