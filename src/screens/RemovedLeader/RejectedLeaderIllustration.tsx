/*
 * Draws a static picture from vector shapes in a 180 by 180 coordinate space, with fills from the
 * theme. Later shapes cover earlier ones, so the order of the elements matters.
 */
import Svg, { Circle, G, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

/**
 * `x` is the middle of the plant, and its own zero height is the ground at 172. Heights are
 * therefore negative: the leaf tip at -48 lands at 172 - 48 = 124.
 */
function Plant({ x }: { x: number }) {
  return (
    <G transform={`translate(${x} 172)`}>
      <Path d="M0-16c-9-8-8-22 0-32 8 10 9 24 0 32z" fill={colors.mountainMeadow} />
      <Path
        d="M0-14c-10 0-16-8-17-19 10 1 16 8 17 19 1-11 7-18 17-19-1 11-7 19-17 19z"
        fill={colors.darkGreen}
      />
      <Path d="M-10-16h20L7 0H-7z" fill={colors.plain_amber} />
    </G>
  );
}

/**
 * The square view box is fitted whole into an area that is wider than high, so the height sets the
 * scale and the sides keep some room. It is hidden from screen readers.
 */
export function RejectedLeaderIllustration() {
  return (
    <Svg aria-hidden width={normalize(180)} height={normalize(160)} viewBox="0 0 180 180">
      <Circle cx={90} cy={96} r={76} fill={colors.askLocationBg} />
      <Path d="M48 172v-26c0-20 16-32 42-32s42 12 42 32v26z" fill={colors.profileBlue} />
      <Path d="M81 100h18v15l-9 12-9-12z" fill={colors.skin} />
      <Circle cx={90} cy={82} r={24} fill={colors.skin} />
      <Path
        d="M65 82c-4-20 8-29 25-29s29 9 25 29c-3-8-6-12-10-14-10 4-22 4-30 1-5 3-8 7-10 13z"
        fill={colors.hair}
      />
      <Path
        d="M81 82v2m18-2v2m-15 13q6-5 12 0"
        fill="none"
        stroke={colors.hair}
        strokeWidth={2.4}
        strokeLinecap="round"
      />
      <Circle cx={38} cy={46} r={19} fill={colors.plain_red} />
      <Path
        d="m31 39 14 14m0-14L31 53"
        stroke={colors.white}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path
        d="M130 20h32a10 10 0 0 1 10 10v12a10 10 0 0 1-10 10h-24l-12 10V51a10 10 0 0 1-6-9V30a10 10 0 0 1 10-10z"
        fill={colors.veryLightSkyBlue}
      />
      {[134, 146, 158].map((x) => (
        <Circle key={x} cx={x} cy={36} r={3.2} fill={colors.profileBlue} />
      ))}
      <Plant x={22} />
      <Plant x={158} />
      <Path d="M4 173h172" stroke={colors.silver} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}
