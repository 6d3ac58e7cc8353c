/*
 * Draws an information sign as one path, where the even-odd rule cuts the dot and bar out of the
 * disc.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme/colors';

const DISC = 'M9 .67a8.33 8.33 0 1 0 0 16.66A8.33 8.33 0 0 0 9 .67z';
const DOT = 'M9 4.83a.83.83 0 1 1 0 1.67.83.83 0 0 1 0-1.67z';
const BAR = 'M8.17 9a.83.83 0 0 1 1.66 0v3.33a.83.83 0 0 1-1.66 0z';

/**
 * Size and viewBox follow the spread, so callers cannot change them.
 */
export function InfoIcon({ fill = colors.black, ...props }: SvgProps) {
  return (
    <Svg
      aria-hidden
      style={{ flexShrink: 0 }}
      {...props}
      width={18}
      height={18}
      viewBox="0 0 18 18"
    >
      <Path d={DISC + DOT + BAR} fillRule="evenodd" fill={fill} opacity={0.56} />
    </Svg>
  );
}
