/*
 * Draws a fixed scene as an SVG on a grid of 100 by 100 units, scaled to a square of `size`. Later
 * shapes cover earlier ones, so the awning must follow the wall, and its stripes the awning.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

/**
 * The lower edge runs back from x = 94 to 6 in five scallops: 5 × 17.6 = 88.
 */
const AWNING =
  'M16 16h68l10 26a8.8 8.8 0 0 1-17.6 0a8.8 8.8 0 0 1-17.6 0a8.8 8.8 0 0 1-17.6 0a8.8 8.8 0 0 1-17.6 0a8.8 8.8 0 0 1-17.6 0z';
/**
 * They end in the second and fourth scallops, 23.6 to 41.2 and 58.8 to 76.4, so they must change
 * with the awning.
 */
const STRIPES = 'M29.6 16h13.6l-2 26a8.8 8.8 0 0 1-17.6 0zM56.8 16h13.6l6 26a8.8 8.8 0 0 1-17.6 0z';

/** A small shop under a striped awning. */
export function ShopPicture({ size }: { size: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 100 100">
      <Rect x={14} y={40} width={72} height={48} fill={colors.lightOrange} />
      <Rect x={21} y={57} width={32} height={20} rx={2} fill={colors.veryLightSkyBlue} />
      <Circle cx={29} cy={72} r={5} fill={colors.plain_amber} />
      <Circle cx={38} cy={73} r={4} fill={colors.plain_green} />
      <Rect x={43} y={65} width={7} height={12} rx={1.5} fill={colors.primary} />
      <Rect x={60} y={57} width={19} height={31} rx={2} fill={colors.blueText} />
      <Circle cx={64} cy={73} r={1.5} fill={colors.white} />
      <Path d={AWNING} fill={colors.primary} />
      <Path d={STRIPES} fill={colors.veryLightOrange} />
      <Rect x={13} y={11} width={74} height={7} rx={3.5} fill={colors.blueText} />
      <Rect x={7} y={86} width={86} height={5} rx={2.5} fill={colors.blueText} />
    </Svg>
  );
}
