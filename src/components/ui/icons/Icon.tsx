import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

import { type IconName, iconPaths } from './iconPaths';

export type IconProps = {
  size?: number;
  color?: string;
  /** Fills the outline too: a given star, a liked heart, the play triangle. */
  filled?: boolean;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
} & (
  | { name: IconName; path?: never }
  /** An outline on the same 24 × 24 grid, for an icon that one family alone draws. */
  | { path: string; name?: never }
);

export function Icon({
  name,
  path,
  size = 24,
  color = colors.mediumBlack,
  filled = false,
  strokeWidth = 1.8,
  style,
}: IconProps) {
  return (
    <Svg
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      style={[{ flexShrink: 0 }, style]}
    >
      <Path
        d={name ? iconPaths[name] : path}
        fill={filled ? color : 'none'}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
