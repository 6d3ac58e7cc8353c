/*
 * Draws a share of a total as a filled track and tells it to screen readers. `shareDone` brings
 * both counts into a share from 0 to 1, from which the width and the spoken value are taken.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';

type Count = number | string | null | undefined;

type Props = {
  done: Count;
  total: Count;
  color?: string;
  trackColor?: string;
  /** Laid over the track: 8 high, rounded, as wide as its place. */
  style?: StyleProp<ViewStyle>;
  /** What a screen reader says; "3/5" unless given. */
  label?: string;
  testID?: string;
};

/** From 0 to 1, whatever the service has counted. */
function shareDone(done: Count, total: Count) {
  // Text is converted, so 3 of '4' gives 0.75. A total that is zero, missing or no number fails
  // the comparison, which avoids dividing by it.
  const share = Number(total) > 0 ? Number(done) / Number(total) : 0;
  // NaN fails this comparison too, so an unreadable `done` gives 0, as a negative one does.
  return share > 0 ? Math.min(share, 1) : 0;
}

export function ProgressBar({ done, total, label, style, testID, ...look }: Props) {
  const { color = colors.plain_green, trackColor = colors.veryLightGreen } = look;
  // The width keeps its fraction and only the spoken value is rounded: 1 of 3 is announced as 33.
  const percent = shareDone(done, total) * 100;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label ?? `${Number(done) || 0}/${Number(total) || 0}`}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      testID={testID}
      style={[styles.track, { backgroundColor: trackColor }, style]}
    >
      <View style={[styles.filled, { width: `${percent}%`, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 10, overflow: 'hidden' },
  filled: { height: '100%', borderTopRightRadius: 10, borderBottomRightRadius: 10 },
});
