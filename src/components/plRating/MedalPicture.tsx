import Svg, { Circle, G, Path } from 'react-native-svg';

import { iconPaths } from '@/components/ui/icons/iconPaths';
import { colors } from '@/theme/colors';

export const MEDAL_HEIGHT = 140;

/** A gold medal on its ribbon, among sparks. */
export function MedalPicture() {
  return (
    <Svg aria-hidden width={200} height={MEDAL_HEIGHT} viewBox="0 0 200 140">
      <Path d="M74 84L58 128l18-4 10 15 15-42z" fill={colors.primary} />
      <Path d="M126 84l16 44-18-4-10 15-15-42z" fill={colors.cartStrip} />
      <Circle cx={100} cy={60} r={50} fill={colors.yellow} />
      <Circle
        cx={100}
        cy={60}
        r={40}
        fill={colors.starGold}
        stroke={colors.lightOrange}
        strokeWidth={3}
      />
      <G transform="translate(68.8 28.5) scale(2.6)">
        <Path d={iconPaths.star} fill={colors.white} stroke={colors.white} strokeLinejoin="round" />
      </G>
      <Path
        d="M24 30l4 10 10 4-10 4-4 10-4-10-10-4 10-4zM174 14l3 8 8 3-8 3-3 8-3-8-8-3 8-3zM178 66l2 6 6 2-6 2-2 6-2-6-6-2 6-2z"
        fill={colors.lightOrange}
      />
      <Circle cx={46} cy={12} r={3} fill={colors.white} />
      <Circle cx={30} cy={80} r={3} fill={colors.white} />
    </Svg>
  );
}
