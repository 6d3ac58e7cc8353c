import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** A shop with its shutter down and a padlock on it. */
export function ClosedShopPicture() {
  return (
    <Svg aria-hidden width={180} height={140} viewBox="0 0 180 140">
      <Circle cx={90} cy={70} r={70} fill={colors.askLocationBg} />
      <Rect x={40} y={46} width={100} height={74} fill={colors.white} />
      <Rect x={49} y={62} width={82} height={58} fill={colors.mercury} />
      <G fill="none" stroke={colors.silver} strokeLinecap="round">
        <Path d="M49 72h82M49 82h82M49 92h82M49 102h82M49 112h82" strokeWidth={1.5} />
        <Path d="M24 121h132" strokeWidth={4} />
      </G>
      <Path
        d="M42 24h96l12 24a12 10 0 0 1-24 0 12 10 0 0 1-24 0 12 10 0 0 1-24 0 12 10 0 0 1-24 0 12 10 0 0 1-24 0z"
        fill={colors.primary}
      />
      <Path
        d="M61 24h19l-2 24a12 10 0 0 1-24 0zM100 24h19l7 24a12 10 0 0 1-24 0z"
        fill={colors.accountIcon}
      />
      <Path
        d="M81 94v-7a9 9 0 0 1 18 0v7"
        fill="none"
        stroke={colors.color_808080}
        strokeWidth={4}
      />
      <Rect x={74} y={92} width={32} height={24} rx={5} fill={colors.orange} />
      <Path d="M90 101v6" stroke={colors.light_text_yellow} strokeWidth={4} strokeLinecap="round" />
    </Svg>
  );
}
