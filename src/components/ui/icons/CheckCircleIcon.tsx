/*
 * Draws a white tick on a green disc with two paler rings around it. The circles are painted from
 * the largest down, or the outer ones would tint the inner. `size` scales the whole grid of 80: at
 * 40, the inner radius of 24 becomes 12.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

export function CheckCircleIcon({ size = 80 }: { size?: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 80 80">
      <Circle cx={40} cy={40} r={40} fill={colors.plain_green} opacity={0.1} />
      <Circle cx={40} cy={40} r={32} fill={colors.plain_green} opacity={0.5} />
      <Circle cx={40} cy={40} r={24} fill={colors.plain_green} />
      <Path
        d="m29.5 40.5 7 7 14-14.5"
        fill="none"
        stroke={colors.white}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
