/*
 * Chooses an address, tries to show it in a round disc, and draws a figure in SVG when there is no
 * address or loading it failed. The choice is made again at each render from the given address and
 * the one remembered failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { defaultAvatarURL, defaultLeaderImageURL } from '@/platform/settings';
import { colors } from '@/theme/colors';

/** A round picture of a person. A drawn figure stands in where there is none, or it fails. */
export function Avatar({ address, size }: { address?: string | null; size: number }) {
  // Remembers which address failed, not merely that one did, so a new address is tried without any
  // reset.
  const [failedUri, setFailedUri] = useState('');
  // The default leader image counts as no picture of one's own and gives way to the default
  // avatar, as null does. An own picture that fails leads straight to the drawn figure, not to the
  // default avatar.
  const uri = (address !== defaultLeaderImageURL && address) || defaultAvatarURL;
  const box = { width: size, height: size };

  return (
    <View style={[styles.disc, box, { borderRadius: size / 2 }]}>
      {uri && uri !== failedUri ? (
        <CachedImage source={{ uri }} style={box} onError={() => setFailedUri(uri)} />
      ) : (
        <Svg aria-hidden {...box} viewBox="0 0 66 66">
          <Path d="M9 66c0-15 10-21 24-21s24 6 24 21z" fill={colors.darkGreen} />
          <Path d="M26 45.5l7 11 7-11z" fill={colors.white} />
          <Rect x={28} y={36} width={10} height={14} rx={5} fill={colors.skin} />
          <Circle cx={33} cy={26} r={14.5} fill={colors.hair} />
          <Path d="M21.5 27q9-1 15-8q3 6 8 8v3a11.5 12 0 0 1-23 0z" fill={colors.skin} />
          <Circle cx={28.5} cy={30} r={1.2} fill={colors.hair} />
          <Circle cx={37.5} cy={30} r={1.2} fill={colors.hair} />
          <Path
            d="M29.5 35q3.5 3 7 0"
            fill="none"
            stroke={colors.hair}
            strokeWidth={1.2}
            strokeLinecap="round"
          />
        </Svg>
      )}
    </View>
  );
}

/**
 * The clipping is what cuts the square picture to the disc's round edge.
 */
const styles = StyleSheet.create({
  disc: { overflow: 'hidden', backgroundColor: colors.veryLightOrange },
});
