import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { Typography } from '../text/Typography';
import { Input, type InputProps } from './Input';

const LINE_HEIGHT = 20;
const PADDING = 12;

type Props = InputProps & {
  value: string;
  lines?: number;
  /** What the counter shows, where that is not the text's length. */
  count?: number;
  hideCounter?: boolean;
  'aria-label': string | undefined;
};

/** A bordered box for a few lines of text. With a `maxLength`, a counter stands under it. */
export function TextBox({ lines = 4, count, hideCounter, style, ...input }: Props) {
  return (
    <View>
      <Input
        multiline
        textAlignVertical="top"
        {...input}
        style={[styles.box, { height: lines * LINE_HEIGHT + 2 * PADDING }, style]}
      />
      {!!input.maxLength && !hideCounter && (
        <Typography variant="caption_2" style={styles.counter}>
          {count ?? input.value.length}/{input.maxLength}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: PADDING,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.silver,
    fontSize: 14,
    lineHeight: LINE_HEIGHT,
    backgroundColor: colors.white,
  },
  counter: { marginTop: 4, textAlign: 'right', color: colors.lightBlack },
});
