import Svg, { Circle, Path } from 'react-native-svg';

import type { JourneyStep } from '@/store/slices/contestViews';
import { colors } from '@/theme/colors';

import { STAR } from '../../contestDrawings';
import { LeaderPhoto } from '../LeaderPhoto';

/** The shapes are drawn around the middle of their disc. */
const MARKS = {
  startProgressIcon: {
    size: 32,
    radius: 14,
    shape:
      'M0-9q5 4 3.5 11L6 6.5 2.5 5h-5L-6 6.5-3.5 2Q-5-5 0-9zM-1.5 6h3L0 9.5zM0-4a1.5 1.5 0 1 0 .1 0z',
  },
  trophyProgressIcon: {
    size: 28,
    radius: 14,
    shape: 'M-4.5-7h9v1.5h3q0 5-4 5.5Q2.5 2 1 2.3V5h3v2h-8V5h3V2.3Q-2.5 2-3.5 0q-4-.5-4-5.5h3z',
  },
  lockProgressIcon: {
    size: 28,
    radius: 14,
    shape: 'M-5.5-1.5H-4V-4a4 4 0 0 1 8 0v2.5h1.5v8h-11zM-2.3-1.5h4.6V-4a2.3 2.3 0 0 0-4.6 0z',
  },
  finalProgressIcon: { size: 40, radius: 20, shape: STAR },
};

export function StepMark({ icon, isLit }: { icon: JourneyStep['icon']; isLit: boolean }) {
  if (icon === 'profileIcon') {
    return <LeaderPhoto size={32} frameSize={40} frameColor={colors.modalBg} />;
  }
  const { size, radius, shape } = MARKS[icon];
  return (
    <Svg
      aria-hidden
      width={size}
      height={size}
      viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}
    >
      <Circle r={radius} fill={isLit ? colors.darkSkyBlue : colors.color_D9D9D9} />
      <Path d={shape} fillRule="evenodd" fill={isLit ? colors.white : colors.color_808080} />
    </Svg>
  );
}
