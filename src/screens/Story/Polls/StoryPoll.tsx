import { BinaryPoll, MultiPoll } from './ChoicePolls';
import { RatingPoll } from './RatingPoll';
import { SubjectiveQuestionPoll } from './SubjectiveQuestionPoll';
import type { PollProps } from './usePollAnswer';

export function StoryPoll(props: PollProps) {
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
