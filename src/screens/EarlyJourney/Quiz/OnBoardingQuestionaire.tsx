import { useEffect, useEffectEvent } from 'react';

import { getEarlyJourneyQuestionaire } from '@/api/earlyJourney';
import { bodyOf } from '@/api/outcome';
import type { EarlyJourneyQuestion } from '@/api/records/questions';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { Quiz } from './Quiz';

const canBeAnswered = ({ question, answer, footer }: EarlyJourneyQuestion) =>
  !!question?.text && answer?.length > 0 && answer.every((option) => option?.text) && !!footer;

/** A quiz with a page that leads nowhere has failed to load. */
async function askForQuestions() {
  const data = bodyOf(await getEarlyJourneyQuestionaire());
  const questions = recordsIn(data);
  return Array.isArray(data) && questions.every(canBeAnswered) ? { data: questions } : undefined;
}

/** The quiz on the welcome video. */
export function OnBoardingQuestionaire() {
  const { replace } = useAppNavigation();
  const load = useLoad(askForQuestions, [], { outlastsDay: true });
  const isEmpty = load.data?.length === 0;

  const passOver = useEffectEvent(() => replace('EnterShopName'));
  useEffect(() => {
    if (isEmpty) passOver();
  }, [isEmpty]);

  // The home stack has no shop-name step to go on to.
  if (isEmpty) return <EmptyView />;
  return <Loaded load={load}>{(questions) => <Quiz questions={questions} />}</Loaded>;
}
