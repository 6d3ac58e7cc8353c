import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

const STRIPES = [0, 1, 2, 3, 4, 5];
const MARIGOLDS = [
  [62, 76],
  [68, 83],
  [76, 87],
  [85, 88],
  [94, 87],
  [102, 83],
  [108, 76],
];

/** A shop on its opening day, with a garland in the window. */
export function NewShopPicture() {
  return (
    <Svg aria-hidden width={220} height={160} viewBox="0 0 220 160">
      <Circle cx={110} cy={82} r={76} fill={colors.veryLightOrange} />
      <Rect x={50} y={52} width={120} height={92} fill={colors.white} stroke={colors.mercury} />
      <Rect x={60} y={74} width={50} height={46} rx={3} fill={colors.veryLightSkyBlue} />
      <Rect x={65} y={104} width={12} height={16} rx={2} fill={colors.plain_green} />
      <Rect x={79} y={98} width={12} height={22} rx={2} fill={colors.primaryv2} />
      <Rect x={93} y={107} width={12} height={13} rx={2} fill={colors.ceruleanBlue} />
      <Rect x={122} y={80} width={36} height={64} rx={3} fill={colors.blueText} />
      <Circle cx={129} cy={114} r={2.5} fill={colors.yellow} />
      {MARIGOLDS.map(([x, y], index) => (
        <Circle
          key={x}
          cx={x}
          cy={y}
          r={4.5}
          fill={index % 2 ? colors.yellow : colors.plain_amber}
        />
      ))}
      {STRIPES.map((stripe) => (
        <Path
          key={stripe}
          d={`M${53 + 19 * stripe} 32h19L${64 + 23 * stripe} 58a11.5 11.5 0 0 1-23 0z`}
          fill={stripe % 2 ? colors.accountIcon : colors.primary}
        />
      ))}
      <Rect x={48} y={26} width={124} height={8} rx={4} fill={colors.primary} />
      <Rect x={24} y={143} width={172} height={6} rx={3} fill={colors.color_D9D9D9} />
      <Path
        d="M22 34l3 8l8 3l-8 3l-3 8l-3-8l-8-3l8-3zM198 84l3 7l7 3l-7 3l-3 7l-3-7l-7-3l7-3z"
        fill={colors.orange}
      />
      <Circle cx={194} cy={30} r={4} fill={colors.plain_green} />
      <Circle cx={18} cy={104} r={3} fill={colors.primaryv2} />
    </Svg>
  );
}
