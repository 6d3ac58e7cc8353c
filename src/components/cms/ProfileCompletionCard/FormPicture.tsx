/*
 * Draws the picture of the profile card: the one from the settings if an address is configured,
 * otherwise a vector drawing.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { profileCardPictureURL } from '@/platform/settings';
import { colors } from '@/theme/colors';

/**
 * Used as a style for the configured picture and as width and height for the drawing, so switching
 * between them doesn't move the layout.
 */
const BOX = { width: 92, height: 92 };

/** A form on a clipboard, with its last line still open. */
export function FormPicture() {
  if (profileCardPictureURL)
    return <CachedImage source={profileCardPictureURL} resizeMode="contain" style={BOX} />;
  // Shapes are painted in order, so the sheet must precede its lines and ticks. Lines stand at 49,
  // 59 and 69, but ticks only at 49 and 59, and the last line is shorter, 16 against 26.
  return (
    <Svg aria-hidden {...BOX} viewBox="0 0 92 92">
      <Circle cx={46} cy={46} r={46} fill={colors.faintWhite} />
      <Rect x={19} y={10} width={54} height={72} rx={6} fill={colors.white} />
      <Rect x={35} y={5} width={22} height={10} rx={4} fill={colors.yellow} />
      <Circle cx={46} cy={26} r={5} fill={colors.profileBlue} />
      <Path d="M37 40c0-10 18-10 18 0z" fill={colors.profileBlue} />
      <Path
        d="M39 49h26M39 59h26M39 69h16"
        stroke={colors.color_D9D9D9}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path
        d="M26 49l3 3 5-6M26 59l3 3 5-6"
        fill="none"
        stroke={colors.progressGreen}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M82 26l6 4-16 26-6-4z" fill={colors.orange} />
      <Path d="M66 52l6 4-8 5z" fill={colors.hair} />
    </Svg>
  );
}
