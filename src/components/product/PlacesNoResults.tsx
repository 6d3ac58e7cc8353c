import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** A magnifying glass over an empty bag. */
export function PlacesNoResults() {
  return (
    <Svg aria-hidden width={120} height={120} viewBox="0 0 120 120" fill="none">
      <Circle cx={60} cy={60} r={54} fill={colors.darkBackground} />
      <Path d="M30 42h44l4 40q0 6-6 6H32q-6 0-6-6z" fill={colors.lightOrange} />
      <Path
        d="M41 50V37a11 11 0 0 1 22 0v13"
        stroke={colors.plain_amber}
        strokeWidth={3.5}
        strokeLinecap="round"
      />
      <Circle cx={74} cy={70} r={17} fill={colors.white} stroke={colors.primary} strokeWidth={4} />
      <Path
        d="M87 83l11 11M68 64l12 12M80 64 68 76"
        stroke={colors.primary}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
