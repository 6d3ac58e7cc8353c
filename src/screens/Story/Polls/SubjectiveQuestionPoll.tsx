/*
 * Asks an open question and sends what the user types. A tap anywhere on the card puts the cursor
 * in the field, and focusing, typing and tapping all pause the story. The text lives here until
 * the submit button hands it to sendText; once answered, a note replaces the field, and the button
 * goes. Since StoryPoll draws nothing while another story is shown, an unsent text is lost on a
 * step away.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { Input } from '@/components/ui/forms/Input';
import { Pressable } from '@/components/ui/press/Pressable';
import { AppText } from '@/components/ui/text/AppText';
import { colors, designColors } from '@/theme/colors';

import { StoryTexts } from '../hindi';
import { AnsweredNote, PollColumn, sized, SubmitButton } from './pollParts';
import type { PollProps } from './usePollAnswer';

/**
 * The field stops at this length, and the counter shows it: "abc" reads 3/140.
 */
const MAX_LENGTH = 140;

/** Writing holds the story, and nothing here lets it run on. */
export function SubjectiveQuestionPoll(props: PollProps) {
  const { poll, isAnswered, pause, sendText, isSending } = props;
  const [text, setText] = useState('');
  const field = useRef<TextInput>(null);

  // Pauses by itself as well, because a field that already has the focus gives no new focus event.
  function beginWriting() {
    field.current?.focus();
    pause();
  }

  function write(typed: string) {
    setText(typed);
    // A look at another app has ended the pause, while the field kept its focus.
    pause();
  }

  // The card is kept out of the accessibility tree and the tab order as a control, so that the
  // field inside it is reached directly. An answered card takes no tap, as there is no field left
  // to focus.
  return (
    <PollColumn poll={poll} inset={40} titleSize={30}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={isAnswered ? undefined : beginWriting}
        style={styles.card}
      >
        <AppText
          bold
          center
          style={[sized(20), !!poll.question_color && { color: poll.question_color }]}
        >
          {poll.question}
        </AppText>
        {isAnswered ? (
          <AnsweredNote size={18} style={styles.note} />
        ) : (
          <>
            <Input
              ref={field}
              multiline
              aria-label={poll.question ?? undefined}
              placeholder={StoryTexts.writeHere}
              maxLength={MAX_LENGTH}
              value={text}
              onChangeText={write}
              onFocus={pause}
              style={styles.field}
            />
            <AppText style={styles.counter}>{`${text.length}/${MAX_LENGTH}`}</AppText>
          </>
        )}
      </Pressable>
      {!isAnswered && (
        <SubmitButton
          disabled={text === ''}
          isSubmitting={isSending}
          onPress={() => sendText(text)}
          containerStyle={styles.submit}
        />
      )}
    </PollColumn>
  );
}

/**
 * The field grows with its lines from 90 to 130, so a long text doesn't push the button away.
 */
const styles = StyleSheet.create({
  card: { marginTop: 12, padding: 16, borderRadius: 10, backgroundColor: colors.white },
  note: { marginTop: 12, backgroundColor: colors.searchBg },
  field: {
    minHeight: 90,
    maxHeight: 130,
    marginTop: 12,
    padding: 8,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: designColors.gray3,
    fontSize: 16,
    textAlign: 'center',
  },
  counter: { ...sized(12), marginTop: 4, textAlign: 'right', color: colors.color_808080 },
  submit: { marginTop: 12 },
});
