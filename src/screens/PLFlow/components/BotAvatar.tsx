import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** A smiling helper with a headset. */
export function BotAvatar() {
  return (
    <Svg aria-hidden width={32} height={32} viewBox="0 0 32 32">
      <Circle cx={16} cy={16} r={16} fill={colors.primary} />
      <Circle cx={16} cy={16.5} r={7.5} fill={colors.white} />
      <Path
        d="M6.5 18v-2a9.5 9.5 0 0 1 19 0v2q0 7.5-8 8"
        fill="none"
        stroke={colors.lightOrange}
        strokeWidth={1.8}
        strokeLinecap="round"
      />
      <Path
        d="M13.2 14.5v.8M18.8 14.5v.8M13 18.8q3 2.6 6 0"
        fill="none"
        stroke={colors.primary}
        strokeWidth={1.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
