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
  const [lastAnswer, setLastAnswer] = useState<'accepted' | 'lost'>();

  async function ask() {
    const fetched = bodyOf(await getDropDownOptions())?.plDropDownOptions ?? [];
    if (fetched.at(-1)?.isLast && leader.source) setLastAnswer('accepted');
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

  async function saveLast(body: OpenRecord) {
    const isAccepted = !!(await ifAccepted(updateBasicInfo(body)));
    setLastAnswer(isAccepted ? 'accepted' : 'lost');
    return isAccepted;
  }

  async function answer(isLast: boolean | undefined, given: OpenRecord) {
    const body = { ...answersOf(leader, list), ...given };
    dispatch(setUpdatedBasicInfo(body));
    trackEvent(IJ_EVENTS.IJ_ANSWER_SUBMITTED, { ...given, source: 'IJ' });
    // The next save makes up for a lost one; only the last has none after it.
    if (isLast) await saveLast(body);
    else updateBasicInfo(body).catch(() => {});
  }

  return {
    load,
    leader,
    chat: chatOf(leader, questions),
    answer,
    canFinish: lastAnswer !== undefined,
    /** Whether the service has all answers. A last one that was lost goes out again. */
    complete: async () => lastAnswer !== 'lost' || saveLast(answersOf(leader, list)),
    /** Nothing is left to answer, and no question brings the finish button with it. */
    hasRunOut: questions.every((question) => isAnswered(leader, question) && !question.isLast),
  };
}
