import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { IJ_EVENTS } from '@/analytics/eventGroups';
import { getDropDownOptions, updateBasicInfo } from '@/api/account';
import { bodyOf } from '@/api/outcome';
import type { OpenRecord } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLoad } from '@/behaviour/useLoad';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser, setUpdatedBasicInfo } from '@/store/slices/auth';

import { answersOf, chatOf, isAnswered, type QuestionList, questionsFor } from './chat';

/** The chat as the leader's record has it, and the way to add an answer to it. */
export function useQuestionnaire() {
  const dispatch = useDispatch();
  const leader = useAppSelector(selectUser);
  const [canFinish, setCanFinish] = useState(false);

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
    const saving = updateBasicInfo(body);
    // The next save makes up for a lost one; only the last has none after it.
    if (!isLast) saving.catch(() => {});
    else if (await ifAccepted(saving)) setCanFinish(true);
  }

  return {
    load,
    leader,
    chat: chatOf(leader, questions),
    answer,
    canFinish,
    /** Nothing is left to answer, and no question brings the finish button with it. */
    hasRunOut: questions.every((question) => isAnswered(leader, question) && !question.isLast),
  };
}
