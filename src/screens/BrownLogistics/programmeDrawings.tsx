import Svg, { Circle, Path, Rect, Text } from 'react-native-svg';

import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { BROWN } from './programme';

const CARDBOARD = '#C98A4B';
const TAPE = '#F1DFD1';

export function ProgrammeLogo() {
  return (
    <Svg aria-hidden width={112} height={46} viewBox="0 0 112 46">
      <Rect y={6} width={34} height={34} rx={6} fill={BROWN} />
      <Path d="M13 6h8v14l-4-3-4 3z" fill={TAPE} />
      <Text x={41} y={22} fontSize={17} fontFamily={fontFamily.bold} fill={BROWN}>
        Brown
      </Text>
      <Text x={41} y={38} fontSize={13} fontFamily={fontFamily.regular} fill={BROWN}>
        Logistics
      </Text>
    </Svg>
  );
}

/** Somebody who carries a parcel. */
export function PartnerFigure() {
  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 164 162">
      <Path d="M68 162c0-44 10-62 42-62s42 18 42 62z" fill={colors.primary} />
      <Circle cx={110} cy={74} r={23} fill={colors.hair} />
      <Circle cx={133} cy={66} r={9} fill={colors.hair} />
      <Path d="M91 78q17-2 24-14 5 10 14 14a19 21 0 0 1-38 0z" fill={colors.skin} />
      <Path d="M104 88q6 5 12 0" fill="none" stroke={BROWN} strokeWidth={2} strokeLinecap="round" />
      <Rect x={82} y={118} width={56} height={40} rx={4} fill={CARDBOARD} />
      <Path d="M104 118h12v16l-6-4-6 4z" fill={TAPE} />
      <Circle cx={81} cy={144} r={7} fill={colors.skin} />
      <Circle cx={139} cy={144} r={7} fill={colors.skin} />
    </Svg>
  );
}

export function AcceptedParcel() {
  return (
    <Svg aria-hidden width={72} height={72} viewBox="0 0 72 72">
      <Circle cx={36} cy={36} r={36} fill={TAPE} />
      <Rect x={17} y={20} width={36} height={32} rx={4} fill={CARDBOARD} />
      <Path d="M30 20h10v14l-5-3-5 3z" fill={BROWN} />
      <Circle cx={52} cy={50} r={10} fill={colors.plain_green} />
      <Path d="M47 50l4 4 6-7" fill="none" stroke={colors.white} strokeWidth={2} />
    </Svg>
  );
}
