/*
 * Turns a choice or a text into a request, an event and a stored answer. Both ways of sending go
 * through the same one-at-a-time runner, and onAnswered is called only after the service has
 * accepted.
 */
import { submitPoll, submitSubjectiveQuestionPoll } from '@/api/polls';
import type { StoryPollAnswer, StoryPollData } from '@/api/records/story';
import type { Id } from '@/api/reply';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';

export type PollInputs = {
  poll: StoryPollData;
  isAnswered: boolean;
  onAnswered: (pollId: Id) => Promise<void>;
  report: (answer: { pollId: Id; answerId: Id }) => void;
  pause: () => void;
  resume: () => void;
};

export type PollProps = PollInputs & ReturnType<typeof usePollAnswer>;

/**
 * Two of these are used when a poll's answers are not a list. Having no label, each ends up with
 * the empty text.
 */
const BLANK: StoryPollAnswer = { answer_color: 'green' };

/** A rating's marks may come as numbers. */
export const answersOf = ({ answers }: StoryPollData) =>
  (Array.isArray(answers) ? answers : [BLANK, BLANK]).flatMap((given) =>
    given ? [{ ...given, answer: String(given.answer ?? '') }] : [],
  );

/** Sends one answer at a time. After a failure the controls stay for another try. */
export function usePollAnswer({ poll, onAnswered, report }: PollInputs) {
  const { run, isBusy } = useOneAtATime();
  const pollId = poll.id ?? '';

  return {
    isSending: isBusy,

    sendChoice: ({ id }: StoryPollAnswer) =>
      run(async () => {
        const choice = { pollId, answerId: id ?? '' };
        // Reported before the request, so a refused choice counts too; a text is reported only
        // after it has been accepted.
        report(choice);
        if (await ifAccepted(submitPoll(choice))) await onAnswered(pollId);
      }),

    sendText: (text: string) =>
      run(async () => {
        const call = submitSubjectiveQuestionPoll({ pollId, subjectiveAnswer: text });
        if (!(await ifAccepted(call))) return;
        report({ pollId, answerId: text });
        await onAnswered(pollId);
      }),
  };
}
