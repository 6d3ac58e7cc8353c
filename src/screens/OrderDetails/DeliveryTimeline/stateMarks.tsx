/*
 * Draws the marks on the timeline's rail: a round icon for each state and the line that joins it
 * to the next. Both are looked up by names from the order data, and each lookup has a fallback, so
 * an unknown name still draws something. The icons defined here share one disc, which keeps their
 * size equal.
 */
import { type ComponentType, createElement, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';

import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { colors } from '@/theme/colors';

/**
 * A radius of 9 plus half the stroke of 2 reaches 10, which just fills the 20 by 20 box. Without a
 * ring colour the edge takes the fill.
 */
function Disc({ fill, ring, children }: PropsWithChildren<{ fill: string; ring?: string }>) {
  return (
    <Svg aria-hidden width={20} height={20} viewBox="0 0 20 20">
      <Circle cx={10} cy={10} r={9} fill={fill} stroke={ring ?? fill} strokeWidth={2} />
      {children}
    </Svg>
  );
}

const WhiteSign = ({ d }: { d: string }) => (
  <Path d={d} stroke={colors.white} strokeWidth={2} strokeLinecap="round" />
);

const GreenDotIcon = () => (
  <Disc fill={colors.white} ring={colors.plain_green}>
    <Circle cx={10} cy={10} r={5} fill={colors.plain_green} />
  </Disc>
);

const RedCrossIcon = () => (
  <Disc fill={colors.plain_red}>
    <WhiteSign d="m6.5 6.5 7 7m0-7-7 7" />
  </Disc>
);

const GreyRingIcon = () => <Disc fill={colors.white} ring={colors.mercury} />;

const AmberAlertIcon = () => (
  <Disc fill={colors.plain_amber}>
    <WhiteSign d="M10 5.5v5.5m0 3.5v.01" />
  </Disc>
);

/**
 * Keys are typed unknown so that a null or undefined name can be looked up directly. It misses,
 * like any unlisted name, and StateIcon falls back to the amber alert.
 */
const ICONS = new Map<unknown, ComponentType>([
  ['tick-green', GreenTickIcon],
  ['dot-green', GreenDotIcon],
  ['cross-red', RedCrossIcon],
  ['blank-grey', GreyRingIcon],
]);

export const StateIcon = ({ name }: { name: string | null | undefined }) =>
  createElement(ICONS.get(name) ?? AmberAlertIcon);

const SOLID_COLORS = new Map([
  ['plain-green', colors.plain_green as string],
  ['plain-red', colors.plain_red],
  ['plain-amber', colors.plain_amber],
]);

/** Fills the height down to the next state. Dashed and grey, unless its colour is a known one. */
export function Connector({ colorName }: { colorName: string }) {
  // A miss switches two things at once, the grey stroke and the dashes of 4.5 with gaps of 3.5.
  const solid = SOLID_COLORS.get(colorName);
  return (
    <View testID={`connector-${colorName}`} style={styles.connector}>
      <Svg aria-hidden width={2} height="100%" style={styles.line}>
        <Line
          x1={1}
          x2={1}
          y1={0}
          y2="100%"
          stroke={solid ?? colors.blank_grey}
          strokeWidth={1.5}
          strokeDasharray={solid ? undefined : [4.5, 3.5]}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  connector: { flex: 1, width: 2 },
  line: { position: 'absolute' },
});
