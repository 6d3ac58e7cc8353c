/*
 * Small building blocks for the profile screen: a section heading, a row, and a tile with a title
 * and a value that share the row's width equally.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export const Heading = ({ text }: { text: string }) => (
  <Typography role="heading" variant="entityHeading">
    {text}
  </Typography>
);

export const Tiles = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>{children}</View>
);

/**
 * Every falsy value shows as a dash, the number 0 included, while the text '0' is shown as it is.
 */
export function LastTimeItem({ title, value }: { title: string; value?: string | number | null }) {
  return (
    <View style={styles.tile}>
      <Typography variant="caption_2" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body_text_2">{value || '-'}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  tile: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 4,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.darkBackground,
  },
  title: { color: colors.lightBlack },
});
