import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

/** Around its middle, 20 across. */
export const STAR = 'M0-10l2.9 6.2 6.6.8-4.9 4.6 1.3 6.6L0 4.9l-5.9 3.3 1.3-6.6L-9.5-3l6.6-.8z';

const GOLD = { light: colors.prizeGold, dark: colors.starGold };
const GREY = { light: colors.mercury, dark: colors.silver };

const CONFETTI = [
  [24, 34, 30, colors.primary],
  [150, 28, -25, colors.plain_green],
  [16, 92, -40, colors.orange],
  [156, 96, 50, colors.primary],
  [58, 14, 70, colors.shakespeare],
  [116, 12, -60, colors.orange],
  [36, 128, 20, colors.plain_green],
  [138, 130, -15, colors.shakespeare],
] as const;

/** 100 wide and 104 high. */
function Trophy({ light, dark, at }: Record<'light' | 'dark' | 'at', string>) {
  return (
    <G transform={at}>
      <Path
        d="M22 14H5q-1 30 25 33M78 14h17q1 30-25 33"
        fill="none"
        stroke={dark}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Path d="M44 60h12l3 26H41z" fill={dark} />
      <Path d="M20 4h60v28a30 34 0 0 1-60 0z" fill={light} />
      <Rect x={16} width={68} height={8} rx={4} fill={dark} />
      <Rect x={30} y={82} width={40} height={12} rx={3} fill={light} />
      <Rect x={22} y={92} width={56} height={12} rx={3} fill={dark} />
      <Path d={STAR} transform="translate(50 34) scale(1.4)" fill={colors.white} />
    </G>
  );
}

export function CelebrationPicture() {
  return (
    <Svg aria-hidden width={174} height={163} viewBox="0 0 174 163">
      <Circle cx={87} cy={82} r={62} fill={colors.storyTrack} />
      {CONFETTI.map(([x, y, turn, fill]) => (
        <Rect
          key={x}
          width={6}
          height={11}
          rx={3}
          fill={fill}
          transform={`translate(${x} ${y}) rotate(${turn})`}
        />
      ))}
      <Trophy {...GOLD} at="translate(37 34)" />
    </Svg>
  );
}

/** A trophy that nobody has won. */
export function NoPrizePicture() {
  return (
    <Svg aria-hidden width={normalize(267)} height={178} viewBox="0 0 267 178">
      <Circle cx={133} cy={86} r={78} fill={colors.darkBackground} />
      <Ellipse cx={133} cy={143} rx={48} ry={5} fill={colors.shadow} />
      <Trophy {...GREY} at="translate(83 38)" />
      <Path d={STAR} transform="translate(44 48)" fill={colors.lightOrange} />
      <Path d={STAR} transform="translate(224 112) scale(.8)" fill={colors.skyBlue} />
    </Svg>
  );
}
