/*
 * Draws a cross on a round ground, both in the one `color`, thinned by opacity to 0.56 and 0.1.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme/colors';

export function CloseCrossIcon({ color = colors.black, ...props }: SvgProps) {
  // The caller's props come last, so a given `style` replaces this one whole, `flexShrink`
  // included.
  return (
    <Svg
      aria-hidden
      width={24}
      height={24}
      viewBox="0 0 24 24"
      style={{ flexShrink: 0 }}
      {...props}
    >
      <Circle cx={12} cy={12} r={12} fill={color} opacity={0.1} />
      <Path
        d="m8 8 8 8m0-8-8 8"
        stroke={color}
        strokeWidth={1.8}
        strokeLinecap="round"
        opacity={0.56}
      />
    </Svg>
  );
}
