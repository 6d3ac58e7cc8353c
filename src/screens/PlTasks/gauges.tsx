import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import type { TaskCounts } from '@/api/records/task';
import { ProgressBar } from '@/components/ui/feedback/ProgressBar';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { type Counts, readCounts } from './counts';
import { taskStyles } from './taskStyles';

/** The angles are in degrees, clockwise from the top. */
type Shape = { size: number; start: number; sweep: number; track: number; fill: number };

const ARC = { size: 195, start: 283, sweep: 153, track: 22, fill: 11 };
const RING = { size: 32, start: 0, sweep: 360, track: 3, fill: 3 };

function Gauge({ shape, progress }: { shape: Shape; progress: number }) {
  const { size, start, sweep, track, fill } = shape;
  const middle = size / 2;
  const r = (size - track) / 2;
  const filled = (sweep * Math.min(progress, 100)) / 100;

  const stroke = (from: number, degrees: number, color: string, width: number) => (
    <Circle
      cx={middle}
      cy={middle}
      r={r}
      fill="none"
      stroke={color}
      strokeWidth={width}
      strokeLinecap="round"
      strokeDasharray={[(Math.PI * r * degrees) / 180, 7 * r]}
      transform={`rotate(${from - 90} ${middle} ${middle})`}
    />
  );

  return (
    <Svg aria-hidden width={size} height={size} style={styles.gauge}>
      {stroke(start, sweep, colors.lineColor, track)}
      {filled > 0 && stroke(start, filled, colors.transPlainGreen, fill)}
      {shape === ARC ? (
        stroke(start + filled, 0.1, colors.darkGreen, fill + 4)
      ) : (
        <Circle cx={middle} cy={middle} r={r - 2 * track} fill={colors.mercury} />
      )}
    </Svg>
  );
}

export const DayRing = ({ progress }: { progress: number }) => (
  <Gauge shape={RING} progress={progress} />
);

/** The day's progress, with its counts on a half disc. */
export function DayArc({ counts, ink }: { counts: Counts; ink: string }) {
  const { done, total, progress } = counts;
  return (
    <View style={styles.arc}>
      <Gauge shape={ARC} progress={progress} />
      <View style={styles.halfDisc}>
        <Typography testID="day-counts" style={[styles.counts, { color: ink }]}>
          <Typography style={[styles.counts, done !== 0 && taskStyles.green]}>{done}</Typography>/
          {total}
        </Typography>
      </View>
    </View>
  );
}

/** A bar, and "3/5" after it. */
export function CountBar({ counts }: { counts: TaskCounts | null | undefined }) {
  const { done, total } = readCounts(counts);
  return (
    <View style={taskStyles.row}>
      <ProgressBar done={done} total={total} style={taskStyles.filling} />
      <Typography variant="body_text_2">{`${done}/${total}`}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { flexShrink: 0 },
  arc: {
    alignSelf: 'center',
    alignItems: 'center',
    width: ARC.size,
    height: 98,
    overflow: 'hidden',
  },
  halfDisc: {
    position: 'absolute',
    bottom: 0,
    width: 130,
    height: 65,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderTopLeftRadius: 65,
    borderTopRightRadius: 65,
    backgroundColor: colors.white,
  },
  counts: { fontFamily: fontFamily.extraBold, fontSize: 28, lineHeight: 42 },
});
