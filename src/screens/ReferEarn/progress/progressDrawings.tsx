/*
 * Holds the drawings of the progress card as SVG components. The two reward tiles share one shape,
 * as do the two step rings, and differ only in their props, so a change to a shape reaches both of
 * its variants.
 */
import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { iconPaths } from '@/components/ui/icons/iconPaths';
import { colors } from '@/theme/colors';

/**
 * One path draws four separate figures, a zigzag, a cross, a circle and a triangle, near the
 * corners of the 100 by 100 tile and clear of the white disc.
 */
const DOODLES =
  'M7 15l4-5 4 5 4-5M84 8l8 8M92 8l-8 8M7 86a5 5 0 1 0 10 0 5 5 0 1 0-10 0M82 92l5-9 5 9z';
// prettier-ignore
const DOTS = [[30, 7], [66, 6], [6, 38], [94, 34], [7, 60], [34, 93], [70, 92]];

/**
 * `ink` is the opacity of the doodles and the dots alike.
 */
type Tile = { from: string; to: string; band: string; ink: number };

/**
 * Later shapes cover earlier ones, so the white disc comes last. The band starts at y 67, and its
 * lower corners have the same radius of 10 as the tile.
 */
function RewardTile({ from, to, band, ink }: Tile) {
  // Several tiles can be on the page at once, so each needs an id of its own for `url(#…)` to find
  // the right gradient.
  const id = useId();
  return (
    <Svg aria-hidden width={100} height={100} viewBox="0 0 100 100">
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={1} y2={1}>
          <Stop offset={0} stopColor={from} />
          <Stop offset={1} stopColor={to} />
        </LinearGradient>
      </Defs>
      <Rect width={100} height={100} rx={10} fill={`url(#${id})`} />
      <Path d="M0 67h100v23a10 10 0 0 1-10 10H10A10 10 0 0 1 0 90z" fill={band} />
      <Path d={DOODLES} fill="none" stroke={colors.black} strokeWidth={1.5} opacity={ink} />
      {DOTS.map(([x, y]) => (
        <Circle key={`${x} ${y}`} cx={x} cy={y} r={1.2} fill={colors.black} opacity={ink} />
      ))}
      <Circle cx={50} cy={50} r={36} fill={colors.white} />
    </Svg>
  );
}

export const RewardIllustration = () => (
  <RewardTile from="#24A778" to="#28D883" band="#18975D" ink={0.2} />
);

export const RewardIllustrationGrey = () => (
  <RewardTile from="#F7F5F5" to="#EAEAEA" band="#E1E0E0" ink={0.08} />
);

/** The padlock on a reward that is not yet earned. */
export function ReferralRowIcon() {
  // The shackle ends at y 15, just inside the body that starts at y 14, so no gap shows between
  // them.
  return (
    <Svg aria-hidden width={34} height={34} viewBox="0 0 34 34">
      <Path d="M11 15v-4a6 6 0 0 1 12 0v4" fill="none" stroke="#686868" strokeWidth={3} />
      <Rect x={6} y={14} width={22} height={17} rx={3} fill="#686868" />
      <Circle cx={17} cy={21} r={2.4} fill={colors.white} />
      <Rect x={16} y={22} width={2} height={5} rx={1} fill={colors.white} />
    </Svg>
  );
}

/**
 * The box runs from -10 to 34, which puts its centre at 12, so the disc of radius 22 touches all
 * four edges. The default colour also applies when `color` is passed as undefined, as the enabled
 * reminder button does.
 */
export function ReferralPhoneIcon({ color = '#2195F2' }: { color?: string }) {
  return (
    <Svg aria-hidden width={24} height={24} viewBox="-10 -10 44 44">
      <Circle cx={12} cy={12} r={22} fill={color} />
      <Path d={iconPaths.phone} fill={colors.white} />
    </Svg>
  );
}

/**
 * A radius of 11 and half the stroke width make 12, so the ring just fits its box. The white fill
 * hides the connecting line that runs behind it.
 */
function StepRing({ color, hasDot }: { color: string; hasDot?: boolean }) {
  return (
    <Svg aria-hidden width={24} height={24} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={11} fill={colors.white} stroke={color} strokeWidth={2} />
      {hasDot && <Circle cx={12} cy={12} r={4} fill={color} />}
    </Svg>
  );
}

export const StepPendingIcon = () => <StepRing color="#AEAEAE" hasDot />;

export const StepEmptyIcon = () => <StepRing color="#E6E6E6" />;
