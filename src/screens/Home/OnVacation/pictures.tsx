/*
 * Draws the two pictures of the leave cards as vectors in the theme's colours. Each viewBox has
 * the size of its picture, so one unit of a path is one layout unit. Both are hidden from screen
 * readers, as the cards' texts carry the meaning.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

/**
 * Later shapes cover earlier ones: the pole starts at y 30 and the canopy, which ends at y 34, is
 * painted over its top.
 */
export function SunshadePicture() {
  return (
    <Svg aria-hidden width={120} height={80} viewBox="0 0 120 80">
      <Circle cx={100} cy={16} r={11} fill={colors.orange} />
      <Ellipse cx={60} cy={72} rx={56} ry={7} fill={colors.veryLightOrange} />
      <Path d="M44 30v42" stroke={colors.hair} strokeWidth={2.5} strokeLinecap="round" />
      <Path d="M10 34a35 32 0 0 1 68 0z" fill={colors.primary} />
      <Path d="M31 34q1-20 13-24q12 4 13 24z" fill={colors.accountIcon} />
      <Path
        d="M58 60h28l16-18M64 60l-4 11M84 60l6 11"
        fill="none"
        stroke={colors.plain_green}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * The days are strokes only 0.1 long; their round caps at width 8 turn each into a dot. The green
 * circle with the tick takes the place after the second dot of the lower row.
 */
export function CalendarPicture() {
  return (
    <Svg aria-hidden width={110} height={80} viewBox="0 0 110 80">
      <Rect x={17} y={8} width={76} height={68} rx={8} fill={colors.searchBg} />
      <Path d="M17 28V16a8 8 0 0 1 8-8h60a8 8 0 0 1 8 8v12z" fill={colors.primary} />
      <Path d="M36 3v11M74 3v11" stroke={colors.hair} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M31 41h.1M47 41h.1M63 41h.1M79 41h.1M31 60h.1M47 60h.1"
        stroke={colors.silver}
        strokeWidth={8}
        strokeLinecap="round"
      />
      <Circle cx={71} cy={60} r={11} fill={colors.plain_green} />
      <Path
        d="M66 60l4 4l7-8"
        fill="none"
        stroke={colors.white}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
    </Svg>
  );
}
