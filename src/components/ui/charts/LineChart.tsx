/*
 * Draws a line with a shaded area beneath it, and places the axis texts over the SVG as ordinary
 * views. Layout gives the width, from which come the gap between points and how many labels fit.
 * The ticks from `chartTicks` set the value scale, and `yOf` turns a value into a height for both
 * the curve and the tick labels, so the two agree.
 */
import { area, curveMonotoneX, line } from 'd3-shape';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

import { Typography } from '../text/Typography';
import { chartTicks } from './chartTicks';

/**
 * The left inset holds the tick labels and the bottom one the labels of the points.
 */
const INSET = { top: 16, right: 28, bottom: 32, left: 56 };
const LABEL = { width: 56, height: 16 };
/** Labels that would stand closer than this are thinned out. */
const LABEL_GAP = 40;

type Props = {
  labels: (string | number | null)[];
  /** What is no number counts as 0. */
  values: (number | string | null)[];
  /** Of the line, and faintly of the area beneath it. */
  color?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** One series, as wide as its place. The value axis need not start at zero. */
export function LineChart({ labels, color = colors.plain_green, height = 220, ...props }: Props) {
  const [width, setWidth] = useState(0);
  // '12.5' becomes 12.5, while null, 'n/a' and Infinity become 0, so no NaN reaches the paths.
  const values = props.values.map((value) => (Number.isFinite(Number(value)) ? Number(value) : 0));
  const ticks = chartTicks(values);
  // The scale runs between the outer ticks, not the outer values. `yOf` divides by their
  // difference, so the ticks must not all be equal.
  const [lowest, highest] = [Math.min(...ticks), Math.max(...ticks)];

  const floor = height - INSET.bottom;
  const span = Math.max(0, width - INSET.left - INSET.right);
  // At a width of 384 the span is 300: four values stand 100 apart, and 31 stand 10 apart.
  const gap = span / Math.max(1, values.length - 1);
  const xOf = (index: number) => INSET.left + (values.length > 1 ? index * gap : span / 2);
  // At a height of 220 the lowest tick lies at 188 and the highest at 16; a value halfway between
  // them lies at 102.
  const yOf = (value: number) =>
    floor - ((value - lowest) / (highest - lowest)) * (floor - INSET.top);
  // A gap of 10 labels every fourth point. Before the first layout the gap is 0 and this is
  // Infinity, which leaves just the label at index 0.
  const labelEvery = Math.ceil(LABEL_GAP / gap);

  // A single value is a level line.
  const drawn = values.length === 1 ? [...values, ...values] : values;
  // `xOf` would put both ends of a single value's line in the middle; here they land on the left
  // and right edges.
  const points = drawn.map((value, index): [number, number] => [
    INSET.left + index * gap,
    yOf(value),
  ]);

  // A screen reader gets the chart as one image, read out as pairs of label and value.
  return (
    <View
      accessible
      role="img"
      aria-label={values.map((value, index) => `${labels[index] ?? ''} ${value}`).join(', ')}
      testID={props.testID}
      style={[styles.chart, { height }, props.style]}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
    >
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Path
          d={area().y0(floor).curve(curveMonotoneX)(points) ?? ''}
          fill={color}
          fillOpacity={0.2}
        />
        <Path
          d={line().curve(curveMonotoneX)(points) ?? ''}
          fill="none"
          stroke={color}
          strokeWidth={2.5}
        />
      </Svg>
      {ticks.map((tick) => (
        <Typography
          key={tick}
          variant="caption_2"
          style={[styles.tick, { top: yOf(tick) - LABEL.height / 2 }]}
        >
          {tick}
        </Typography>
      ))}
      {values.map(
        (_, index) =>
          index % labelEvery === 0 && (
            <Typography
              key={index}
              variant="caption_2"
              numberOfLines={1}
              style={[styles.label, { left: xOf(index) - LABEL.width / 2 }]}
            >
              {labels[index]}
            </Typography>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { alignSelf: 'stretch', borderRadius: 16, backgroundColor: colors.white },
  tick: { position: 'absolute', width: INSET.left - 8, textAlign: 'right', color: colors.black },
  label: {
    position: 'absolute',
    bottom: 8,
    width: LABEL.width,
    textAlign: 'center',
    color: colors.black,
  },
});
