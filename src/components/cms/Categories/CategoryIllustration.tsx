/*
 * Draws a grey basket with a ticked badge, at 50 by 50 unless told otherwise.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** Stands in for a category without a picture. */
export function CategoryIllustration({ width = 50, height = 50 }) {
  // The paths are in the units of the 50 by 50 `viewBox`, so another size scales them. The white
  // tick comes last, since the badge would cover it.
  return (
    <Svg
      aria-hidden
      testID="category-illustration"
      width={width}
      height={height}
      viewBox="0 0 50 50"
    >
      <Path
        d="M5 19h38M8 19l4 22h16M40 19l-1 7M15 19l6-12m12 12L27 7M17 26l1 9m6-9v9"
        fill="none"
        stroke={colors.lighterBlack}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={38} cy={37} r={9} fill={colors.lighterBlack} />
      <Path d="M34 37l3 3 5-6" fill="none" stroke={colors.white} strokeWidth={2} />
    </Svg>
  );
}
