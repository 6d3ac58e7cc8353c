import type { Action } from '@reduxjs/toolkit';

import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectEarlyJourney } from '@/store/slices/auth';

/** Marks a step as done in the leader's record, from which the stack picks the next one. */
export function usePassStep(next: 'EnterAddress' | 'InviteFriends') {
  const dispatch = useDispatch();
  const { replace } = useAppNavigation();
  const tookQuiz = useAppSelector((state) => !!selectEarlyJourney(state)?.questionAnswered);

  return (done: Action) => {
    dispatch(done);
    // The stack doesn't move for a leader whose quiz had no questions.
    if (!tookQuiz) replace(next);
  };
}
