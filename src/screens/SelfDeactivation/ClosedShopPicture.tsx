/*
 * Draws a fixed picture of a closed shop, hidden from screen readers. Later shapes cover earlier
 * ones, so the order matters.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

/**
 * One awning stripe each, in alternating colours. Stripes are 20 wide at the top and 24 at the
 * bottom: the first runs from 50–70 to 40–64, the last from 130–150 to 136–160.
 */
const STRIPES = [0, 1, 2, 3, 4];

/** A shop with its shutter down. */
export function ClosedShopPicture() {
  return (
    <Svg aria-hidden width={200} height={180} viewBox="0 0 200 180">
      <Circle cx={100} cy={90} r={88} fill={colors.askLocationBg} />
      <Rect x={46} y={62} width={108} height={80} fill={colors.white} />
      <Rect x={56} y={72} width={88} height={70} fill={colors.color_D9D9D9} />
      <Path d="M56 92h88M56 104h88M56 116h88M56 128h88" stroke={colors.silver} strokeWidth={2} />
      {STRIPES.map((place) => (
        <Path
          key={place}
          d={`M${50 + 20 * place} 42h20L${64 + 24 * place} 68a12 11 0 0 1-24 0z`}
          fill={place % 2 ? colors.white : colors.primary}
        />
      ))}
      <Path d="M94 119v-5a6 6 0 0 1 12 0v5" fill="none" stroke={colors.hair} strokeWidth={3} />
      <Rect x={89} y={118} width={22} height={17} rx={3} fill={colors.orange} />
      <Circle cx={100} cy={126} r={2.5} fill={colors.hair} />
      <Rect x={34} y={141} width={132} height={5} rx={2.5} fill={colors.hair} />
    </Svg>
  );
}
