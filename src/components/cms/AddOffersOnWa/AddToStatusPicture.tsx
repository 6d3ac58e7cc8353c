/*
 * Draws a fixed illustration of a phone whose list has its first row picked out, without props or
 * state. Everything is placed in a 330 by 225 space, which the Svg fits to the room it gets. Later
 * shapes paint over earlier ones, so the order runs from the backdrop through the phone and the
 * grey rows to the outlined row, its tick and the round button with an arrow.
 */
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';

import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

/** WhatsApp's list of recipients, with "My status" chosen. */
export function AddToStatusPicture() {
  // The width follows the parent while the height stays 225, so a wider parent leaves the drawing
  // centred at its own proportions rather than stretched.
  return (
    <Svg aria-hidden width="100%" height={225} viewBox="0 0 330 225">
      <Rect width={330} height={225} rx={12} fill={colors.veryLightGreen} />
      <Path d="M65 225V38a20 20 0 0 1 20-20h160a20 20 0 0 1 20 20v187z" fill={colors.hair} />
      <Path d="M72 225V66h186v159z" fill={colors.white} />
      <Path d="M72 66V39a14 14 0 0 1 14-14h158a14 14 0 0 1 14 14v27z" fill={colors.whatsAppGreen} />
      <Text x={88} y={51} fill={colors.white} fontSize={13} fontFamily={fontFamily.bold}>
        Send to…
      </Text>
      {[156, 196].map((y) => (
        <G key={y} fill={colors.mercury}>
          <Circle cx={98} cy={y} r={14} />
          <Rect x={122} y={y - 9} width={70} height={7} rx={3.5} />
          <Rect x={122} y={y + 3} width={44} height={6} rx={3} />
        </G>
      ))}
      <Rect
        x={44}
        y={76}
        width={242}
        height={54}
        rx={10}
        fill={colors.white}
        stroke={colors.primary}
        strokeWidth={2}
      />
      <Circle cx={76} cy={103} r={19} fill={colors.storeGreen} />
      <Circle
        cx={76}
        cy={103}
        r={10}
        fill="none"
        stroke={colors.white}
        strokeWidth={2.5}
        strokeDasharray="16 5"
      />
      <Text x={106} y={109} fill={colors.mediumBlack} fontSize={17} fontFamily={fontFamily.bold}>
        My status
      </Text>
      <Circle cx={258} cy={103} r={12} fill={colors.plain_green} />
      <Circle cx={232} cy={198} r={17} fill={colors.plain_green} />
      <Path
        d="M252 103l4 4 8-8M225 198h14m-6-6l6 6-6 6"
        fill="none"
        stroke={colors.white}
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
