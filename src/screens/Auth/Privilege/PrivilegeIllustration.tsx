import Svg, { Circle, Ellipse, Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** A full shopping bag with a valued customer's star. */
export function PrivilegeIllustration(props: SvgProps) {
  return (
    <Svg aria-hidden viewBox="0 0 162 134" {...props}>
      <Circle cx={81} cy={66} r={64} fill="#FFF0F4" />
      <Ellipse cx={81} cy={123} rx={48} ry={5} fill={colors.shadow} />
      <Path d="M52 58q-14-22-2-32q6 2 8 8q2-12 11-14q9 14 1 38z" fill="#6DBE82" />
      <Path d="m88 58 6-32 20 4-5 28z" fill="#BFE0F2" />
      <Path d="m94 26 1-6 20 4-1 6z" fill={colors.darkSkyBlue} />
      <Circle cx={80} cy={50} r={12} fill={colors.orange} />
      <Path d="M46 54h70l5 62q0 6-6 6H47q-6 0-6-6z" fill={colors.primary} />
      <Path
        d="M65 70v4a16 16 0 0 0 32 0v-4"
        fill="none"
        stroke={colors.white}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Circle cx={122} cy={102} r={19} fill={colors.orange} stroke={colors.white} strokeWidth={3} />
      <Path d="m122 90 3.5 7.5 8 1-6 5.5 1.5 8-7-4-7 4 1.5-8-6-5.5 8-1z" fill={colors.white} />
      <Path
        d="m28 52 2 6 6 2-6 2-2 6-2-6-6-2 6-2zm106-8 2 5 5 2-5 2-2 5-2-5-5-2 5-2z"
        fill={colors.orange}
      />
    </Svg>
  );
}
