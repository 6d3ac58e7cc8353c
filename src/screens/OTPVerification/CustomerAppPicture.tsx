/*
 * Draws a simplified phone screen in which the code strip stands out. The page chooses between two
 * layouts, a list or a details page, and the code's name is written into the strip. Card and Code
 * take only a vertical position, since their horizontal place and width are fixed. The strip is
 * drawn last so that it lies over the cards.
 */
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';

import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import type { WalkthroughCard } from './hindi';

type Props = Pick<WalkthroughCard, 'page'> & { codeName: string };

/**
 * The default height of 58 just holds the 38-unit thumbnail with 10 above and below; a greater
 * height adds blank space underneath.
 */
function Card({ y, height = 58 }: { y: number; height?: number }) {
  return (
    <G transform={`translate(42 ${y})`}>
      <Rect width={176} height={height} rx={8} fill={colors.white} />
      <Rect x={10} y={10} width={38} height={38} rx={6} fill={colors.veryLightOrange} />
      <Path d="M29 19l10 5v11l-10 5-10-5V24z" fill={colors.orange} />
      <Rect x={58} y={15} width={96} height={8} rx={4} fill={colors.silver} />
      <Rect x={58} y={33} width={60} height={7} rx={3.5} fill={colors.mercury} />
    </G>
  );
}

/**
 * The strip spans x 18 to 242 and the phone 26 to 234, so it juts out by 8 on both sides.
 */
function Code({ y, name }: { y: number; name: string }) {
  // Both texts share the baseline and font; the name starts at the left, and the placeholder ends
  // at x 210.
  const type = { y: 26, fontFamily: fontFamily.bold };
  return (
    <G transform={`translate(18 ${y})`}>
      <Rect
        width={224}
        height={40}
        rx={10}
        fill={colors.white}
        stroke={colors.primary}
        strokeWidth={2.5}
      />
      <Text {...type} x={14} fontSize={15} fill={colors.mediumBlack}>
        {name}
      </Text>
      <Text {...type} x={210} fontSize={18} textAnchor="end" fill={colors.primary}>
        X X X X
      </Text>
    </G>
  );
}

/** The customer's phone, with the place of the code standing out. */
export function CustomerAppPicture({ page, codeName }: Props) {
  // On the list page the strip lies inside the first card: the card covers y 74 to 184, the strip
  // 134 to 174. On the details page the strip comes first, at 74 to 114, above the card that
  // starts at 126.
  const isList = page === 'list';
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 260 380">
      <Circle cx={130} cy={190} r={130} fill={colors.commissionTint} />
      <Rect x={26} y={4} width={208} height={372} rx={26} fill={colors.hair} />
      <Rect x={32} y={10} width={196} height={360} rx={20} fill={colors.searchBg} />
      <Path d="M32 62V30q0-20 20-20h156q20 0 20 20v32z" fill={colors.primary} />
      <Path d="M60 42H46m6-6-6 6 6 6" fill="none" stroke={colors.white} strokeWidth={2} />
      <Rect x={72} y={38} width={80} height={8} rx={4} fill={colors.fadedWhite} />
      {isList ? <Card y={74} height={110} /> : <Card y={126} height={150} />}
      {isList ? (
        <Card y={194} />
      ) : (
        <G fill={colors.plain_green}>
          <Rect x={59} y={200} width={2} height={52} />
          {[200, 226, 252].map((y) => (
            <G key={y}>
              <Circle cx={60} cy={y} r={5} />
              <Rect x={76} y={y - 4} width={90} height={7} rx={3.5} fill={colors.mercury} />
            </G>
          ))}
        </G>
      )}
      <Card y={isList ? 262 : 286} />
      <Code y={isList ? 134 : 74} name={codeName} />
    </Svg>
  );
}
