import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** The pin that marks the leader's place. Its tip is the middle of its bottom edge. */
export function YouAreHere({ size = 32 }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 32 32" style={{ flexShrink: 0 }}>
      <Path
        d="M16 32C9 24.5 4.5 18.5 4.5 12.5a11.5 11.5 0 0 1 23 0c0 6-4.5 12-11.5 19.5z"
        fill={colors.primary}
      />
      <Path
        d="M16 32V1a11.5 11.5 0 0 1 11.5 11.5c0 6-4.5 12-11.5 19.5z"
        fill={colors.black}
        opacity={0.12}
      />
      <Circle cx={16} cy={12.5} r={4.5} fill={colors.white} />
    </Svg>
  );
}
