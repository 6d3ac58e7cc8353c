import { BinaryPoll, MultiPoll } from './ChoicePolls';
import { RatingPoll } from './RatingPoll';
import { SubjectiveQuestionPoll } from './SubjectiveQuestionPoll';
import { type PollInputs, usePollAnswer } from './usePollAnswer';

/** Stays while another story is shown: a step away and back mustn't let a second answer out. */
export function StoryPoll({ isShown, ...inputs }: PollInputs & { isShown: boolean }) {
  const props = { ...inputs, ...usePollAnswer(inputs) };
  if (!isShown) return null;

  switch (props.poll.type) {
    case 'SUBJECTIVE_QUESTION':
      return <SubjectiveQuestionPoll {...props} />;
    case 'BINARY_POLL':
      return <BinaryPoll {...props} />;
    case 'MULTI_POLL':
      return <MultiPoll {...props} />;
    case 'RATING_POLL':
      return <RatingPoll {...props} />;
    default:
      return null;
  }
}
