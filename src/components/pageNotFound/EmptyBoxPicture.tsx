import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

import { colors } from '@/theme/colors';

/** An open, empty carton under a magnifying glass. */
export function EmptyBoxPicture() {
  return (
    <Svg aria-hidden width={180} height={140} viewBox="0 0 180 140">
      <Circle cx={90} cy={68} r={64} fill="#FFF0F4" />
      <Ellipse cx={86} cy={127} rx={54} ry={6} fill="#000" opacity={0.07} />
      <Path d="M46 68 86 54l40 14-40 15z" fill="#B9803F" />
      <Path d="m46 68 40 15v44l-40-16z" fill="#EDB873" />
      <Path d="m126 68-40 15v44l40-16z" fill="#DCA158" />
      <Path d="M46 68 31 84l40 16 15-17zm80 0 15 16-40 16-15-17z" fill="#F8D39C" />
      <Path d="M46 68 33 55l39-13 14 12z" fill="#F3C687" />
      <G stroke={colors.primary} strokeLinecap="round" fill="none">
        <Circle cx={118} cy={37} r={21} fill={colors.white} strokeWidth={5} />
        <Path d="m134 53 14 14" strokeWidth={7} />
        <Path d="M111.5 32a6.5 6.5 0 1 1 9.5 5.8c-2 1-3 2-3 4m0 6.2v.1" strokeWidth={3.5} />
      </G>
    </Svg>
  );
}
