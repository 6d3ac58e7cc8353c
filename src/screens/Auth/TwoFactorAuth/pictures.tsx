/*
 * Draws the pictures for the ringing, rejected and locked-out notices as vector shapes. They share
 * a round pale backdrop on a 160 by 160 grid, and two of them also share a phone outline. Shapes
 * are painted in the order they are written, so what belongs in front has to come later.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/**
 * The group sets no fill and round line ends for its children. A path with just a stroke therefore
 * stays an outline, and a solid shape has to name its own fill. The picture is hidden from screen
 * readers, since the notice says the same in words.
 */
function Vignette({ children }: PropsWithChildren) {
  return (
    <Svg aria-hidden width={160} height={160} viewBox="0 0 160 160">
      <Circle cx={80} cy={80} r={78} fill="#FFF0F4" />
      <G strokeLinecap="round" strokeLinejoin="round" fill="none">
        {children}
      </G>
    </Svg>
  );
}

/**
 * Has to be the first child in a picture, or it would cover the badge or the lock.
 */
function Handset() {
  return (
    <>
      <Rect x={50} y={26} width={60} height={108} rx={11} fill="#3B2A2A" />
      <Rect x={54} y={30} width={52} height={100} rx={8} fill={colors.white} />
      <Path d="M73 36h14" stroke="#3B2A2A" strokeWidth={3} />
    </>
  );
}

export function RingingPicture() {
  return (
    <Vignette>
      <Handset />
      <Circle cx={80} cy={80} r={19} fill={colors.plain_green} />
      <Path
        d="M72 71h4l2 5-2.5 2a13 13 0 0 0 6.5 6.5l2-2.5 5 2v4q0 2-3 2a18 18 0 0 1-16-16q0-3 2-3z"
        fill={colors.white}
      />
      <Path
        d="M39 68q-6 12 0 24M28 60q-10 20 0 40m93-32q6 12 0 24m11-32q10 20 0 40"
        stroke={colors.primary}
        strokeWidth={4}
      />
    </Vignette>
  );
}

export function RejectedPicture() {
  // The bow of the lock ends at y 72 and its body starts at y 71, so the body, painted after it,
  // hides the ends.
  return (
    <Vignette>
      <Handset />
      <Path d="M71 72v-7a9 9 0 0 1 18 0v7" stroke={colors.color_808080} strokeWidth={4} />
      <Rect x={65} y={71} width={30} height={24} rx={5} fill={colors.orange} />
      <Path d="M80 80v6" stroke="#3B2A2A" strokeWidth={4} />
      <Circle cx={110} cy={114} r={20} fill={colors.primary} />
      <Path d="m103 107 14 14m0-14-14 14" stroke={colors.white} strokeWidth={4.5} />
    </Vignette>
  );
}

/**
 * The hours are ordinary text laid over the drawing, so 24 reads "24h" in the app's own type
 * style.
 */
export function ClockPicture({ hours }: { hours: number }) {
  return (
    <View style={styles.clock}>
      <Vignette>
        <Path d="M70 20h20m-10 0v12m36 10 6-6" stroke={colors.primary} strokeWidth={6} />
        <Circle
          cx={80}
          cy={80}
          r={48}
          fill={colors.white}
          stroke={colors.primary}
          strokeWidth={6}
        />
        <Path d="M80 41v6m39 33h-6m-33 39v-6M41 80h6" stroke={colors.silver} strokeWidth={3} />
      </Vignette>
      <Typography variant="heading_24" style={styles.hours}>{`${hours}h`}</Typography>
    </View>
  );
}

/**
 * An absolutely placed child still follows the centring of its parent, which puts the hours in the
 * middle of the dial without any offsets.
 */
const styles = StyleSheet.create({
  clock: { alignItems: 'center', justifyContent: 'center' },
  hours: { position: 'absolute', color: colors.mediumBlack },
});
