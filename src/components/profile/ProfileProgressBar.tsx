/*
 * Draws a bar and, beside it, the same share in figures, both taken from one percentage.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = {
  totalItems: number;
  completed: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Laid over the track's style. */
  progressStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** With nothing to do, all is done. */
export function ProfileProgressBar({ totalItems, completed, ...look }: Props) {
  // Two of three gives 66.67: the fill uses it as it is, the label rounds down to 66%. Rounding
  // down keeps 199 of 200 at 99%, not at a premature 100%. A negative count is read as 0, and the
  // check on the total avoids a division by zero.
  const percent = totalItems > 0 ? (Math.max(0, completed) * 100) / totalItems : 100;
  return (
    <View style={[styles.row, look.containerStyle]}>
      <View style={[styles.track, look.progressStyle]}>
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
      <Typography variant="body_text_2" style={look.textStyle}>
        {`${Math.floor(percent)}%`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  track: {
    flexGrow: 1,
    height: 6,
    marginRight: 8,
    borderRadius: 10,
    backgroundColor: colors.lighterBlack,
  },
  fill: { height: '100%', borderRadius: 10, backgroundColor: colors.progressGreen },
});
