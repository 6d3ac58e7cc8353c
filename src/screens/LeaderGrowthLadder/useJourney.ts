import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LGL } from '@/analytics/eventGroups';
import { dayNumber, readDate } from '@/i18n/dates';
import { useToday } from '@/i18n/useDates';
import { showShortToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getLGL, selectGrowthLadder, selectHasJourney } from '@/store/slices/lgl';

/** The stored journey, asked for when it is missing. A refusal with a reason closes the screen. */
export function useJourney() {
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const ladder = useAppSelector(selectGrowthLadder);
  const hasJourney = useAppSelector(selectHasJourney);
  // What the store holds as the screen opens is an earlier visit's answer, its error included.
  const [beforeAnswer, setBeforeAnswer] = useState(ladder);
  const isAnswered = ladder !== beforeAnswer;
  const refusal = isAnswered && typeof ladder.error === 'string' ? ladder.error : '';

  const lastDay = readDate(ladder.data.currentLevel?.config_end_date);
  const today = useToday();
  const isOver = !!lastDay && dayNumber(lastDay) < today;
  const hasAsked = useRef(false);

  function ask() {
    hasAsked.current = true;
    dispatch(getLGL());
  }

  const arrive = useEffectEvent(() => {
    trackEvent(LGL.LGL_LANDING, { ...ladder.data.currentLevel });
    // A blocked leader can't pull, and may have been let in again meanwhile.
    if (!hasJourney || ladder.data.blacklisted) ask();
  });
  useEffect(() => arrive(), []);

  // Once: the service may take its time to begin the new month.
  const askForNewMonth = useEffectEvent(() => hasAsked.current || ask());
  useEffect(() => {
    if (isOver) askForNewMonth();
  }, [isOver]);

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
      setBeforeAnswer(ladder);
      ask();
    },
  };
}
