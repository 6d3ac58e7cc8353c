import { useRef } from 'react';

import { answerEarlyJourneyQuestionaire } from '@/api/earlyJourney';
import { outcomeOf } from '@/api/outcome';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useUserSync } from '@/components/sync/useUserSync';
import { useAppSelector } from '@/store/hooks';
import { selectSyncStatus } from '@/store/slices/configReducer';

type Answer = { key: string; value: string };

const post = (answer: Answer) =>
  answerEarlyJourneyQuestionaire(answer).then(
    (reply) => outcomeOf(reply).kind === 'accepted',
    () => false,
  );

/** Posts the answers while the leader reads on, and at the end asks the service for the next step. */
export function useQuizAnswers() {
  const { sync, syncFailure } = useUserSync();
  const isSyncing = useAppSelector(selectSyncStatus) === 'FETCHING';
  const arrivals = useRef(new Map<Answer, Promise<boolean>>());

  function send(answer: Answer) {
    arrivals.current.set(answer, post(answer));
  }

  // The service names the next step only once it has the answers: a lost one would be a dead end.
  async function finish() {
    for (const [answer, hasArrived] of [...arrivals.current]) {
      if (!(await hasArrived) && !(await ifAccepted(answerEarlyJourneyQuestionaire(answer))))
        return;
      arrivals.current.delete(answer);
    }
    sync();
  }

  return { send, finish, isSyncing, syncFailure };
}
