/*
 * Draws a triangle with an exclamation mark cut out of it: under `evenodd` the two inner
 * rectangles are holes, so the ground shows through them.
 */
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

export function WarningTriangleIcon({ fill = colors.plain_red }: { fill?: string }) {
  return (
    <Svg aria-hidden width={19} height={18} viewBox="0 0 19 18" style={{ flexShrink: 0 }}>
      <Path
        d="M7.9 1.6q1.6-2 3.2 0l7.5 13Q19.5 17 17 17.2H2Q-.5 17 .4 14.6zM8.6 5.8v5.4h1.8V5.8zm0 6.8v1.9h1.8v-1.9z"
        fill={fill}
        fillRule="evenodd"
      />
    </Svg>
  );
}
