/*
 * Draws a white tick on a solid green disc. To enlarge it, give both `width` and `height`: with a
 * width of 40 alone, the height of 20 still limits the drawing.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme/colors';

export function GreenTickIcon(props: SvgProps) {
  return (
    <Svg
      aria-hidden
      width={20}
      height={20}
      viewBox="0 0 20 20"
      style={{ flexShrink: 0 }}
      {...props}
    >
      <Circle cx={10} cy={10} r={10} fill={colors.plain_green} />
      <Path
        d="m5.5 10.3 3 3 6-6.3"
        fill="none"
        stroke={colors.white}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
