import { Circle, G, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

type Props = { x: number; y: number; height: number; color?: string };

/** A map pin inside a larger drawing, with its tip at `x` and `y`. */
export function DrawnPin({ x, y, height, color = colors.primary }: Props) {
  return (
    <G transform={`translate(${x} ${y}) scale(${height / 31})`}>
      <Path
        d="M0 0c-7-7.5-11.5-13.5-11.5-19.5a11.5 11.5 0 0 1 23 0C11.5-13.5 7-7.5 0 0z"
        fill={color}
      />
      <Path
        d="M0 0v-31a11.5 11.5 0 0 1 11.5 11.5C11.5-13.5 7-7.5 0 0z"
        fill={colors.black}
        opacity={0.12}
      />
      <Circle cy={-19.5} r={4.5} fill={colors.white} />
    </G>
  );
}
