/*
 * Draws a fixed picture from SVG shapes in the theme's colours. It takes no props and is hidden
 * from screen readers, so the text around it has to carry the meaning.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

/**
 * For the open lines. Without "none" SVG would fill them, and the round caps turn dashes of 1 with
 * gaps of 9 into dots.
 */
const LINE = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A rupee on its way from a purse to a bank. */
export function TransferringMoney() {
  // Later shapes cover earlier ones, so the coin comes last. The dotted curve has its middle at
  // 130, 27, and the coin, centred at 130, 28, sits over it.
  return (
    <Svg aria-hidden width={260} height={150} viewBox="0 0 260 150">
      <Circle cx={52} cy={98} r={48} fill={colors.commissionTint} />
      <Circle cx={208} cy={98} r={48} fill={colors.starPill} />
      <Path
        {...LINE}
        d="M62 62Q130-6 198 58"
        stroke={colors.silver}
        strokeWidth={3}
        strokeDasharray="1 9"
      />

      <Rect x={30} y={70} width={40} height={22} rx={3} fill={colors.lima1} />
      <Rect x={22} y={80} width={60} height={44} rx={8} fill={colors.primary} />
      <Rect x={62} y={94} width={24} height={16} rx={6} fill={colors.cartStrip} />
      <Circle cx={71} cy={102} r={3} fill={colors.white} />

      <G fill={colors.profileBlue}>
        <Path d="m176 88 32-20 32 20Z" />
        {[183, 197, 211, 225].map((x) => (
          <Rect key={x} x={x} y={92} width={8} height={23} rx={1} />
        ))}
        <Rect x={177} y={118} width={62} height={7} rx={2} />
      </G>

      <Circle cx={130} cy={28} r={22} fill={colors.orange} />
      <Circle cx={130} cy={28} r={17} fill={colors.lightOrange} />
      <Path
        {...LINE}
        d="M123 19h14M123 24.5h14M126 19c8.5 0 8.5 11 0 11h-2l9 8"
        stroke={colors.light_text_yellow}
        strokeWidth={2.2}
      />
    </Svg>
  );
}
