/*
 * Draws a small white card with an arrow, laid over the content beneath its anchor while visible
 * is true.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

type Props = PropsWithChildren<{
  visible: boolean;
  /** Where its arrow stands. */
  left: boolean;
  style?: StyleProp<ViewStyle>;
}>;

/** A floating card below its anchor. */
export function InfoPopover({ visible, left, style, children }: Props) {
  // Nothing is mounted while closed, so children lose any state of their own on closing.
  if (!visible) return null;
  return (
    <View testID="info-popover" style={[styles.card, style]}>
      <View style={[styles.arrow, left ? styles.atLeft : styles.atRight]} />
      {children}
    </View>
  );
}

/**
 * A top of 38 sits just under Card's info button: an 18 icon with 10 of padding on both sides.
 * With Card's offset of -6, the arrow's middle falls at 15 + 10 - 6 = 19, half of those 38, so
 * these numbers change together.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: 38,
    width: normalize(180),
    minHeight: normalize(96),
    paddingVertical: 12,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: `0 4px 12px ${colors.extraLightBlack}`,
  },
  arrow: {
    position: 'absolute',
    top: -7,
    width: 20,
    height: 20,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  atLeft: { left: 15 },
  atRight: { right: 15 },
});
