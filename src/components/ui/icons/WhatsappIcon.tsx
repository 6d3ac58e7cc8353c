/*
 * Draws a speech bubble with a handset in it, as one shared drawing that two icons colour in
 * opposite ways.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { colors } from '@/theme/colors';

const BUBBLE = 'M.5 23.5l1.7-5.8a11.3 11.3 0 1 1 4.2 4.2z';
const HANDSET =
  'M8 6.3h1.1l1.4 3.3-1.1 1.4q1.3 2.5 3.9 3.6l1.3-1.5 3.2 1.6c0 2.2-1.9 3.1-3.7 2.6-3.5-1-6.2-3.5-7.4-6.6C6 8.8 6.7 7 8 6.3z';

/**
 * The bubble is painted first, as it would otherwise cover the handset.
 */
function Logo({ bubble, handset, ...props }: SvgProps & { bubble: string; handset: string }) {
  return (
    <Svg aria-hidden viewBox="0 0 24 24" style={{ flexShrink: 0 }} {...props}>
      <Path d={BUBBLE} fill={bubble} />
      <Path d={HANDSET} fill={handset} />
    </Svg>
  );
}

/** Green, for a light ground. */
export function WhatsappIcon(props: SvgProps) {
  return <Logo width={24} height={24} bubble={colors.lima} handset={colors.white} {...props} />;
}

/** White, for a green button. */
export function WhatsAppLogoIcon(props: SvgProps) {
  // The square grid is fitted to the shorter side, so the drawing is 15 by 15, with half a unit
  // spare above and below.
  return <Logo width={15} height={16} bubble={colors.white} handset={colors.lima} {...props} />;
}
