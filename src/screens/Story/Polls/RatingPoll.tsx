/*
 * Asks for a rating on a scale and sends it only at the submit button, so the choice can still be
 * changed before that. The scale reports the place that was tapped; this component keeps it and
 * finds the answer that belongs to it. After the answer, the scale stays visible and a note
 * replaces the button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useUnlessSending } from '@/components/ui/forms/Form';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';

import { AnsweredNote, PollColumn, sized, SubmitButton } from './pollParts';
import { RatingScale } from './RatingScale';
import { answersOf, type PollProps } from './usePollAnswer';

export function RatingPoll(props: PollProps) {
  const { poll, isAnswered, sendChoice, isSending } = props;
  const unlessSending = useUnlessSending();
  // Kept here and not in StoryPoll, so an unsent choice is gone once another story is shown.
  const [chosenPlace, choose] = useState<number>();
  // Sorted by the number in the id, as text would put "10" before "2". Places count in this order.
  const answers = answersOf(poll).sort((one, other) => Number(one.id) - Number(other.id));
  // Compared by place, so the first option, place 0, counts as a choice. Nothing chosen gives
  // undefined, which disables the button.
  const chosen = answers.find((_, place) => place === chosenPlace);

  return (
    <PollColumn poll={poll} inset={15} titleSize={20}>
      <AppText
        center
        style={[styles.question, !!poll.question_color && { color: poll.question_color }]}
      >
        {poll.question}
      </AppText>
      <RatingScale
        answers={answers}
        chosenPlace={chosenPlace}
        isAnswered={isAnswered}
        onChoose={unlessSending(choose)}
        pause={props.pause}
        resume={props.resume}
      />
      {isAnswered ? (
        <AnsweredNote size={16} style={styles.underScale} />
      ) : (
        <SubmitButton
          disabled={!chosen}
          isSubmitting={isSending}
          onPress={() => chosen && sendChoice(chosen)}
          buttonStyle={!chosen && styles.waiting}
          containerStyle={styles.underScale}
        />
      )}
    </PollColumn>
  );
}

/**
 * The room under the scale holds the captions, which hang below it and take no height of their
 * own.
 */
const styles = StyleSheet.create({
  question: { ...sized(12), marginTop: 5, pointerEvents: 'none' },
  underScale: { marginTop: 64 },
  waiting: { backgroundColor: colors.waitingGrey },
});
