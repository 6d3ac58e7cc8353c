/*
 * Gives the poll views their shared pieces: a column that sets the title above whatever controls
 * it is given, a note for a poll that has been answered, and a submit button. The pieces hold no
 * state of their own; what they show comes from props and the translations.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { StoryPollData } from '@/api/records/story';
import { Button, type ButtonProps } from '@/components/ui/buttons/Button';
import { AppText } from '@/components/ui/text/AppText';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/** With room for the marks above and below Hindi letters. */
export const sized = (fontSize: number) => ({ fontSize, lineHeight: Math.round(fontSize * 1.4) });

type ColumnProps = PropsWithChildren<{
  poll: StoryPollData;
  inset: number;
  titleSize: number;
  style?: ViewStyle;
}>;

/** A poll's title and controls. Taps between them reach the story. */
export function PollColumn({ poll, inset, titleSize, style, children }: ColumnProps) {
  return (
    <View style={[styles.column, { marginHorizontal: inset }, style]}>
      <View style={styles.title}>
        <AppText
          bold
          center
          style={[sized(titleSize), { color: poll.header_color || colors.white }]}
        >
          {poll.header}
        </AppText>
      </View>
      {children}
    </View>
  );
}

export function AnsweredNote({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) {
  const t = useT();
  return (
    <View style={[styles.note, style]}>
      <AppText center style={[sized(size), styles.noteText]}>
        {t('screens/Story/youHaveAnswered')}
      </AppText>
    </View>
  );
}

/**
 * The props are spread last, so a caller's value wins over each default here, the label and the
 * disabled text colour included.
 */
export function SubmitButton(props: ButtonProps) {
  const t = useT();
  return (
    <Button
      btnText={t('screens/Story/submit')}
      buttonWidth="100%"
      borderRadius={10}
      textColor={props.disabled ? colors.lightMediumBlack : colors.white}
      {...props}
    />
  );
}

/**
 * 'box-none' lets touches through the column itself but not through its controls. 'none' lets them
 * through the title and the note entirely, text included.
 */
const styles = StyleSheet.create({
  column: { pointerEvents: 'box-none' },
  title: { pointerEvents: 'none' },
  note: { padding: 20, borderRadius: 10, backgroundColor: colors.white, pointerEvents: 'none' },
  noteText: { color: colors.lightBlack },
});
