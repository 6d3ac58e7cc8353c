/*
 * Shows the state of an entry that has been marked: a picture, a coloured text, a link to undo the
 * mark and the time below. It holds no state; the caller decides what the mark looks like, whether
 * the undoing is under way and what a press does.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { formatDate } from '../formatDate';

type Props = {
  picture: ReactElement;
  text: string;
  color: string;
  time?: string | null;
  unmarkText: string;
  /**
   * While this is true a spinner replaces the link's words, and aria-label keeps the link's name
   * for a screen reader. The press handler stays in place, so onUnmark has to cope with a second
   * call.
   */
  isBusy: boolean;
  onUnmark: () => void;
};

/** How and when an entry was marked, and the way to take that back. */
export function Marked({ picture, text, color, time, unmarkText, isBusy, onUnmark }: Props) {
  return (
    <View>
      <View style={styles.row}>
        {picture}
        <Typography variant="body_text_4" style={[styles.text, { color }]}>
          {text}
        </Typography>
        <Touchable
          aria-label={unmarkText}
          aria-busy={isBusy}
          style={styles.link}
          onPress={onUnmark}
        >
          {isBusy ? (
            <Spinner size="small" />
          ) : (
            <Typography variant="body_text_3" style={[styles.grey, styles.underlined]}>
              {unmarkText}
            </Typography>
          )}
        </Touchable>
      </View>
      <Typography variant="caption_2" style={styles.grey}>
        {formatDate(time)}
      </Typography>
    </View>
  );
}

/**
 * The link is 44 high to be easy to hit, and the negative margins take 12 of that back, so the row
 * adds only 32 to the layout. The minimum width keeps the text beside it from shifting much when
 * the spinner comes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: -6 },
  text: { flex: 1 },
  link: { minWidth: 56, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  grey: { color: colors.lightBlack },
  underlined: { textDecorationLine: 'underline' },
});
