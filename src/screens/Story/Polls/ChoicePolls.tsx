/*
 * Shows the polls that are answered by one tap, either as two or more cells side by side or as a
 * stack of boxes. Both are one component with a flag for the layout. The tap hands the choice to
 * sendChoice from the poll's props; once the poll is answered, a note takes the place of the
 * choices.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Pressable } from '@/components/ui/press/Pressable';
import { colors, designColors } from '@/theme/colors';

import { AutoFitText } from './AutoFitText';
import { AnsweredNote, PollColumn } from './pollParts';
import { answersOf, type PollProps } from './usePollAnswer';

/** A tap on an answer sends it. */
function ChoicePoll({ isStacked, ...props }: PollProps & { isStacked: boolean }) {
  // Pressing in pauses the story and letting go resumes it, so it doesn't move on under a finger.
  const { poll, isAnswered, pause, resume, sendChoice, isSending } = props;

  const choices = answersOf(poll).map((choice, index) => {
    // Side by side the text is put in capitals and may shrink further, as a cell is narrower than
    // a box. It goes from 26 down by 2 as long as it needs more than two lines: 24, 22 and so on
    // to 12, then 11, the smallest size. In a stack it stops at 14.
    const text = choice.answer;
    const look = isStacked ? styles.box : [styles.cell, index > 0 && styles.divided];
    return (
      <Pressable
        key={index}
        role="button"
        onPressIn={pause}
        onPressOut={resume}
        onPress={() => sendChoice(choice)}
        style={({ pressed }) => [look, pressed && styles.pressed]}
      >
        <AutoFitText
          color={choice.answer_color || colors.black}
          size={isStacked ? 22 : 26}
          minSize={isStacked ? 14 : 11}
        >
          {isStacked ? text : text.toUpperCase()}
        </AutoFitText>
      </Pressable>
    );
  });

  // While the answer is on its way the choices stay in place, faded and marked as busy.
  return (
    <PollColumn poll={poll} inset={isStacked ? 40 : 30} titleSize={24} style={styles.column}>
      {isAnswered ? (
        <AnsweredNote size={isStacked ? 16 : 20} style={styles.underTitle} />
      ) : (
        <ScrollView
          aria-busy={isSending}
          style={[styles.underTitle, styles.choices, isSending && styles.sending]}
          contentContainerStyle={isStacked ? styles.stack : styles.row}
        >
          {choices}
        </ScrollView>
      )}
    </PollColumn>
  );
}

export const BinaryPoll = (props: PollProps) => <ChoicePoll {...props} isStacked={false} />;

export const MultiPoll = (props: PollProps) => <ChoicePoll {...props} isStacked />;

/**
 * The row clips its cells to its round corners. The list of choices doesn't grow, so a short one
 * takes only its own height, while the column may shrink and let a long one scroll.
 */
const styles = StyleSheet.create({
  // Many answers scroll, and the title stays below the bars and the close button.
  column: { flexShrink: 1, marginTop: 72 },
  choices: { flexGrow: 0 },
  underTitle: { marginTop: 20 },
  row: {
    flexDirection: 'row',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  cell: { flex: 1, justifyContent: 'center', paddingVertical: 16, paddingHorizontal: 8 },
  divided: { borderLeftWidth: 1, borderColor: designColors.gray3 },
  stack: { gap: 6 },
  box: { padding: 20, borderRadius: 10, backgroundColor: colors.white },
  pressed: { backgroundColor: colors.mercury },
  sending: { opacity: 0.6 },
});
