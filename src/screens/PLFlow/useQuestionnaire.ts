import { useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { IJ_EVENTS } from '@/analytics/eventGroups';
import { getDropDownOptions, updateBasicInfo } from '@/api/account';
import { bodyOf, outcomeOf } from '@/api/outcome';
import type { OpenRecord } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLoad } from '@/behaviour/useLoad';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser, setUpdatedBasicInfo } from '@/store/slices/auth';
import { store } from '@/store/store';

import { answersOf, chatOf, isAnswered, type QuestionList, questionsFor } from './chat';

/** The chat as the leader's record has it, and the way to add an answer to it. */
export function useQuestionnaire() {
  const dispatch = useDispatch();
  const leader = useAppSelector(selectUser);
  const [canFinish, setCanFinish] = useState(false);
  /** Of the newest save, which carries all answers. */
  const hasArrived = useRef(Promise.resolve(true));

  async function ask() {
    const fetched = bodyOf(await getDropDownOptions())?.plDropDownOptions ?? [];
    if (fetched.at(-1)?.isLast && leader.source) setCanFinish(true);
    return { data: fetched };
  }
  const load = useLoad<QuestionList>(ask, [], { outlastsDay: true });

  const stored = leader.plDropDownOptions;
  const [storedBefore, setStoredBefore] = useState(stored);
  if (stored !== storedBefore) {
    setStoredBefore(stored);
    load.reload();
  }

  const list = load.data ?? stored ?? [];
  const questions = questionsFor(leader, list);

  async function answer(isLast: boolean | undefined, given: OpenRecord) {
    const body = { ...answersOf(leader, list), ...given };
    dispatch(setUpdatedBasicInfo(body));
    trackEvent(IJ_EVENTS.IJ_ANSWER_SUBMITTED, { ...given, source: 'IJ' });
    // The next save makes up for a lost one, and the finish button for the newest.
    hasArrived.current = updateBasicInfo(body).then(
      (reply) => outcomeOf(reply).kind === 'accepted',
      () => false,
    );
    if (!isLast) return;
    await hasArrived.current;
    setCanFinish(true);
  }

  return {
    load,
    leader,
    chat: chatOf(leader, questions),
    answer,
    canFinish,
    /** Whether the service has all answers. If the newest was lost, they go out again. */
    complete: async () =>
      (await hasArrived.current) ||
      // She may have changed another answer meanwhile.
      !!(await ifAccepted(updateBasicInfo(answersOf(selectUser(store.getState()), list)))),
    /** Nothing is left to answer, and no question brings the finish button with it. */
    hasRunOut: questions.every((question) => isAnswered(leader, question) && !question.isLast),
  };
}
