import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { recordOf } from '@/api/outcome';
import { getPollData, submitPoll } from '@/api/polls';
import { countOf, type PollAnswer, type PollData } from '@/api/records/wall';
import { type Id, recordsIn } from '@/api/reply';
import { sendOnce } from '@/behaviour/sendOnce';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { setPoll } from '@/store/slices/wall';
import { store } from '@/store/store';

export async function loadPoll(pollId: Id) {
  const data = recordOf(await getPollData(pollId));
  store.dispatch(setPoll(data));
  return { data };
}

const percent = (votes: number, total: number) =>
  total > 0 ? Math.min(100, Math.round((100 * votes) / total)) : 0;

/** A poll's rows and total. A vote shows at once, and is taken back once it is known to be missing. */
export function usePollVote(pollId: Id, stored: PollData) {
  const answers = recordsIn(stored.poll_answers);
  const storedTotal = answers.reduce((sum, { count }) => sum + countOf(count), 0);
  const [firstTotal] = useState(storedTotal);
  const [cast, setCast] = useState<{ answerId: Id; upon: PollData }>();
  const { run } = useOneAtATime();

  const isChosen = ({ id }: PollAnswer) =>
    String(id) === String(cast?.answerId ?? stored.user_vote);
  const hasVoted = answers.some(isChosen);
  const showsResults = hasVoted || stored.poll?.show_results_without_vote === true;
  const total = firstTotal + (cast ? 1 : 0);

  function shareOf(answer: PollAnswer) {
    const votes = countOf(answer.count);
    if (cast?.upon === stored) return percent(votes + (isChosen(answer) ? 1 : 0), total);
    return showsResults ? percent(votes, storedTotal) : undefined;
  }

  async function vote(answerId: Id) {
    trackEvent(TIMELINE_EVENTS.OPTION_CLICKED, {});
    setCast({ answerId, upon: stored });
    let isKnown = true;
    const sent = await sendOnce(
      `vote ${pollId}`,
      () => submitPoll({ pollId: Number(pollId), answerId: Number(answerId) }),
      async () => {
        isKnown = false;
        const { data } = await loadPoll(pollId);
        isKnown = true;
        return String(data.user_vote) === String(answerId);
      },
      { input: answerId, standsAlone: true },
    );
    if (sent && !sent.found) await loadPoll(pollId).catch(() => {});
    if (!sent && isKnown) setCast(undefined);
  }

  return {
    rows: answers.map((answer) => ({
      ...answer,
      isChosen: isChosen(answer),
      share: shareOf(answer),
    })),
    total,
    hasVoted,
    vote: (answerId: Id) => void run(() => vote(answerId)),
  };
}
