import { StyleSheet, View } from 'react-native';

import type { PollFormItem } from '@/api/records/pollForm';
import { TextBox } from '@/components/ui/forms/TextBox';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { PollTexts } from './hindi';

const MOST_CHARACTERS = 500;

type Props = { item: PollFormItem; text?: string; onChangeText: (text: string) => void };

export function PollQuestion({ item: { header, question }, text = '', onChangeText }: Props) {
  return (
    <View style={styles.question}>
      {!!header && (
        <Typography variant="body_text_3" style={styles.grey}>
          {header}
        </Typography>
      )}
      {!!question && <Typography variant="subtitle_16">{question}</Typography>}
      <TextBox
        lines={15}
        hideCounter
        maxLength={MOST_CHARACTERS}
        aria-label={question || header || PollTexts.writeHere}
        placeholder={PollTexts.writeHere}
        value={text}
        onChangeText={onChangeText}
        style={styles.box}
      />
      <Typography variant="caption_2" style={[styles.grey, styles.counter]}>
        {text.trim().length} / {MOST_CHARACTERS}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 4 },
  grey: { color: colors.lightBlack },
  box: { marginTop: 4 },
  counter: { textAlign: 'right' },
});
