import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { colors } from '@/theme/colors';

const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

type Placed = { transform: string };

/** 32 across, around the origin. */
function Coin({ transform }: Placed) {
  return (
    <G transform={transform}>
      <Circle r={16} fill={colors.orange} />
      <Circle r={12.5} fill={colors.yellow_back} />
      <Path
        {...line}
        d="M-5-7H5M-5-3H5M-3-7c7 0 7 8-2 8l7.5 7"
        stroke={colors.light_text_yellow}
        strokeWidth={1.8}
      />
    </G>
  );
}

/** 20 × 27, with its tip at the origin. */
function Pin({ transform }: Placed) {
  return (
    <G transform={transform}>
      <Path d="M0 0C-4-6-10-10-10-17a10 10 0 0 1 20 0C10-10 4-6 0 0Z" fill={colors.primary} />
      <Circle cy={-17} r={4} fill={colors.white} />
    </G>
  );
}

/** 48 × 40, standing on the origin. */
function House({ transform }: Placed) {
  return (
    <G transform={transform}>
      <Path d="M-19 0v-23L0-37l19 14V0Z" fill={colors.lightOrange} />
      <Path {...line} d="M-22-21 0-38l22 17" stroke={colors.blueText} strokeWidth={4} />
      <Path d="M-13 0v-13a5 5 0 0 1 10 0V0Z" fill={colors.blueText} />
      <Rect x={3} y={-18} width={10} height={10} rx={1.5} fill={colors.white} />
    </G>
  );
}

export function RegistrationFeeIllustration() {
  return (
    <Svg aria-hidden width={100} height={98} viewBox="0 0 100 98">
      <Circle cx={50} cy={49} r={48} fill={colors.askLocationBg} />
      <Rect x={22} y={16} width={50} height={66} rx={6} fill={colors.blueText} />
      <Rect x={26} y={21} width={42} height={57} rx={3} fill={colors.white} />
      <Rect x={37} y={12} width={20} height={11} rx={4} fill={colors.darkSkyBlue} />
      <Circle cx={47} cy={36} r={6} fill={colors.primary} />
      <Path d="M36 53a11 9.5 0 0 1 22 0Z" fill={colors.primary} />
      <Path {...line} d="M33 61h22M33 69h16" stroke={colors.color_D9D9D9} strokeWidth={3} />
      <Coin transform="translate(73 69) scale(1.15)" />
    </Svg>
  );
}

export function PaymentReceivedIllustration() {
  return (
    <Svg aria-hidden width={78} height={53} viewBox="0 0 78 53">
      <Circle cx={9} cy={44} r={7} fill={colors.lightGreen} />
      <House transform="translate(32 51)" />
      <Pin transform="translate(66 47)" />
      <Path {...line} d="M2 51.5h74" stroke={colors.color_D9D9D9} strokeWidth={2} />
    </Svg>
  );
}

export function AskAddressIllustration() {
  return (
    <Svg aria-hidden width={140} height={140} viewBox="0 0 140 140">
      <Circle cx={70} cy={70} r={70} fill={colors.veryLightSkyBlue} />
      <Path d="M12.6 110h114.8a70 70 0 0 1-114.8 0Z" fill={colors.mediumGreen} />
      <Circle cx={30} cy={99} r={12} fill={colors.lightDarkGreen} />
      <House transform="translate(68 111) scale(1.6)" />
      <Pin transform="translate(68 44) scale(1.3)" />
      <Rect x={94} y={95} width={24} height={20} rx={2} fill={colors.plain_amber} />
      <Rect x={103} y={95} width={6} height={8} fill={colors.veryLightOrange} />
    </Svg>
  );
}

export function PaymentRefundIllustration() {
  return (
    <Svg aria-hidden width={44} height={44} viewBox="0 0 44 44">
      <Coin transform="translate(22 22) scale(0.85)" />
      <Path
        {...line}
        d="M3 24A19 19 0 1 0 7.5 9.5M7 3v7h7"
        stroke={colors.plain_green}
        strokeWidth={2.5}
      />
    </Svg>
  );
}
