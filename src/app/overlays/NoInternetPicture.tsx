import Svg, { Circle, G, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** Radio waves that have faded, and a cross beside them. */
export function NoInternetPicture() {
  return (
    <Svg aria-hidden width={240} height={190} viewBox="0 0 240 190">
      <Circle cx={120} cy={95} r={88} fill={colors.askLocationBg} />
      <Path
        d="M14 58a9 9 0 0 1 3-17 14 14 0 0 1 27-3 10 10 0 0 1 4 20zM192 158a8 8 0 0 1 2-15 12 12 0 0 1 23-3 9 9 0 0 1 4 18z"
        fill={colors.veryLightSkyBlue}
      />
      <G fill="none" strokeLinecap="round" strokeWidth={11}>
        <Path d="M62 76a82 82 0 0 1 116 0" stroke={colors.color_D9D9D9} />
        <Path d="M80 95a57 57 0 0 1 80 0" stroke={colors.silver} />
        <Path d="M98 114a31 31 0 0 1 44 0" stroke={colors.color_808080} />
      </G>
      <Circle cx={120} cy={135} r={10} fill={colors.color_808080} />
      <G stroke={colors.white} strokeLinecap="round" strokeWidth={4}>
        <Circle cx={172} cy={52} r={22} fill={colors.primary} />
        <Path d="m165 45 14 14m0-14-14 14" />
      </G>
    </Svg>
  );
}
