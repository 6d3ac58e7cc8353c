/*
 * Draws the face of one rating level, either as a picture from a configured address or, where that
 * address is empty, as a vector drawing of its own. The `look` chooses the address, the size and
 * the fill, and whether the drawing grows in.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { FadeIn } from '@/components/ui/motion/FadeIn';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { ratingFaceURLs } from '@/platform/settings';
import { colors } from '@/theme/colors';

import type { TicketRatingLevel } from './levels';

const EYES = 'M11 12v1.5M21 12v1.5';

/**
 * `word` takes the place of `{face}` in a picture's address; `features` is the path of eyes and
 * mouth within the 32 by 32 view box.
 */
const FACES: Record<TicketRatingLevel, { word: string; features: string }> = {
  1: { word: 'terrible', features: 'm8.5 9.5 5 2.5m10-2.5-5 2.5M11 14v.5m10-.5v.5M10 24q6-8 12 0' },
  2: { word: 'bad', features: `${EYES}M11 22.5q5-4.5 10 0` },
  3: { word: 'okay', features: `${EYES}M11 21h10` },
  4: { word: 'good', features: `${EYES}M10.5 19.5q5.5 5.5 11 0` },
  5: { word: 'great', features: 'M8.5 13q2.5-4 5 0m5 0q2.5-4 5 0M9.5 18h13a6.5 6.5 0 0 1-13 0z' },
};

type Props = { level: TicketRatingLevel; look: keyof typeof ratingFaceURLs };

export function RatingFace({ level, look }: Props) {
  const { word, features } = FACES[level];
  // The view box stays at 32, so an animated drawing is scaled by 48 / 32 = 1.5, and its outline
  // of 1.5 comes out 2.25 wide.
  const size = look === 'animated' ? 48 : 32;
  const address = ratingFaceURLs[look].replaceAll('{face}', word);
  if (address) return <CachedImage source={address} style={{ width: size, height: size }} />;

  const drawing = (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 32 32">
      <Circle
        cx={16}
        cy={16}
        r={15}
        fill={look === 'plain' ? colors.veryLightOrange : colors.yellow}
        stroke={colors.starGold}
        strokeWidth={1.5}
      />
      <Path
        d={features}
        fill="none"
        stroke={colors.light_text_yellow}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
  // Only the drawing gets `FadeIn`; a picture has been returned above without it.
  return look === 'animated' ? <FadeIn growFrom={0.6}>{drawing}</FadeIn> : drawing;
}
