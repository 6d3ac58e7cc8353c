/*
 * Draws a short text as a white-on-red pill.
 */
import { StyleSheet } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/** Says that work is past its time. */
export function RedTag({ text }: { text: string }) {
  return (
    <Typography variant="caption_2" style={styles.tag}>
      {text}
    </Typography>
  );
}

/**
 * The background belongs to the text itself, and iOS rounds its corners only when the overflow is
 * hidden.
 */
const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 11,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.plain_red,
  },
});
