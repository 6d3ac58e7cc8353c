/*
 * Draws a fixed vector picture from theme colours, hidden from screen readers because it is only
 * decoration.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** A present with a rupee coin rising from it, for the corner of a card. */
export function GiftPicture() {
  // Later shapes paint over earlier ones, so their order matters. The large disc is at the back
  // and is cut off by the view box, the lid overhangs the box by 4 on both sides, and the ribbon
  // crosses both at their shared centre, x = 67, where the bow is also drawn.
  return (
    <Svg aria-hidden width={104} height={96} viewBox="0 0 104 96">
      <Circle cx={76} cy={84} r={66} fill={colors.veryLightOrange} />
      <Rect x={44} y={60} width={46} height={30} rx={3} fill={colors.primary} />
      <Rect x={40} y={50} width={54} height={12} rx={3} fill={colors.primaryv2} />
      <Rect x={63} y={50} width={8} height={40} fill={colors.yellow} />
      <Path
        d="M67 49C58 32 46 48 67 49C88 48 76 32 67 49"
        fill="none"
        stroke={colors.orange}
        strokeWidth={3.5}
      />
      <Circle
        cx={86}
        cy={22}
        r={12}
        fill={colors.yellow}
        stroke={colors.starGold}
        strokeWidth={2}
      />
      <Path
        d="M82 16h9m-9 4h9m-8-4c7 0 7 8-1 8l6 5"
        fill="none"
        stroke={colors.light_text_yellow}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M30 56l2 5 5 2-5 2-2 5-2-5-5-2 5-2z" fill={colors.orange} />
      <Circle cx={46} cy={34} r={2.5} fill={colors.plain_green} />
    </Svg>
  );
}
