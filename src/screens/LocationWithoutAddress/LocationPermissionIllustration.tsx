/*
 * Draws a decorative picture of fixed size, with no props or state.
 */
import Svg, { Ellipse, Path } from 'react-native-svg';

import { DrawnPin } from '@/components/ui/map/DrawnPin';
import { colors } from '@/theme/colors';

/** Two pins joined by a dashed path. */
export function LocationPermissionIllustration() {
  // The shadows come first, so that the path and the pins are painted over them. Each pin stands
  // at its shadow's centre, and the path runs between the same two points, 24, 77 and 99, 38.
  return (
    <Svg aria-hidden width={120} height={83} viewBox="0 0 120 83">
      <Ellipse cx={24} cy={77} rx={14} ry={4} fill={colors.shadow} />
      <Ellipse cx={99} cy={38} rx={10} ry={3} fill={colors.shadow} />
      <Path
        d="M24 77h58c16 0 16-19 0-19H66c-15 0-15-20 0-20h33"
        fill="none"
        stroke={colors.silver}
        strokeWidth={2.5}
        strokeDasharray="4 6"
        strokeLinecap="round"
      />
      <DrawnPin x={24} y={77} height={50} />
      <DrawnPin x={99} y={38} height={35} color={colors.orange} />
    </Svg>
  );
}
