/*
 * Draws one person as a row, with an optional icon before the number and whatever the caller nests
 * at the right end. It keeps no state and handles no press itself. The text column takes the free
 * width, which holds the children at the right however short the name is.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{
  name?: string;
  /**
   * Required, so each caller settles after how many lines a long name is cut.
   */
  nameLines: number;
  phone?: string;
  /** Before the number. */
  icon?: ReactNode;
  /**
   * Comes after the row's own style, so it can override the padding or the line beneath.
   */
  style?: StyleProp<ViewStyle>;
}>;

/** A name over a number, with the children at the right end and a line beneath. */
export function PersonRow({ name, nameLines, phone, icon, style, children }: Props) {
  return (
    <View style={[styles.row, style]}>
      <View style={styles.person}>
        <Typography variant="subtitle_16" numberOfLines={nameLines} style={styles.name}>
          {name}
        </Typography>
        <View style={styles.phoneLine}>
          {icon}
          <Typography variant="body_text_3" style={styles.phone}>
            {phone}
          </Typography>
        </View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 11,
    borderBottomWidth: 1,
    borderBottomColor: colors.tileBorder,
  },
  person: { flex: 1 },
  name: { color: colors.mediumBlack },
  phoneLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  phone: { color: colors.lightBlack },
});
