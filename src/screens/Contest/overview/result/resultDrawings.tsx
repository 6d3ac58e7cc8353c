import Svg, { Circle, Line, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

import { STAR } from '../../contestDrawings';

const PETALS = Array.from({ length: 16 }, (_, index) => index * 22.5);
const RAYS = Array.from({ length: 12 }, (_, index) => index * 30);

export function DottedDivider() {
  return (
    <Svg aria-hidden width="100%" height={2}>
      <Line x2="100%" y1={1} y2={1} stroke={colors.darkGold} strokeDasharray="4 5" />
    </Svg>
  );
}

/** The reward is written over its middle. */
export function Rosette({ size }: { size: number }) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="-70 -70 140 140">
      <Path
        d="M-34 24l-14 38 18-4 10 11 16-36zM34 24l14 38-18-4-10 11-16-36z"
        fill={colors.cartStrip}
      />
      {PETALS.map((turn) => (
        <Circle
          key={turn}
          cy={-45}
          r={10}
          transform={`rotate(${turn})`}
          fill={colors.plain_amber}
        />
      ))}
      <Circle r={46} fill={colors.primary} />
      <Circle r={41} fill="none" stroke={colors.lightOrange} strokeWidth={1.5} />
    </Svg>
  );
}

export function Rays() {
  return (
    <Svg aria-hidden width="100%" height={130} viewBox="-180 -65 360 130">
      {RAYS.map((turn) => (
        <Path
          key={turn}
          d="M0 0l-9-64h18z"
          transform={`scale(2.6 1) rotate(${turn})`}
          fill={colors.storyTrack}
        />
      ))}
    </Svg>
  );
}

export function Crown() {
  return (
    <Svg aria-hidden width={56} height={34} viewBox="0 0 56 34">
      <Path
        d="M8 32L3 8l15 11L28 2l10 17L53 8l-5 24z"
        fill={colors.orange}
        stroke={colors.darkGold}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      <Circle cx={28} cy={23} r={3.5} fill={colors.primary} />
    </Svg>
  );
}

export function Ribbon() {
  return (
    <Svg aria-hidden width={200} height={48} viewBox="0 0 200 48">
      <Path d="M0 14h40v32H0l12-16zM200 14h-40v32h40l-12-16z" fill={colors.cartStrip} />
      <Path d="M26 2h148v36H26z" fill={colors.primary} />
      {[68, 100, 132].map((x) => (
        <Path
          key={x}
          d={STAR}
          transform={`translate(${x} 21) scale(1.15)`}
          fill={colors.lightOrange}
        />
      ))}
    </Svg>
  );
}

/** An arrow that has come close. */
export function NearMiss() {
  return (
    <Svg aria-hidden width={120} height={110} viewBox="-60 -55 120 110">
      {[50, 38, 26, 14].map((r, ring) => (
        <Circle key={r} r={r} fill={ring % 2 ? colors.primaryv2 : colors.white} />
      ))}
      <Path
        d="M24-20l28-26M44-39v-11M44-39h11"
        stroke={colors.hair}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
