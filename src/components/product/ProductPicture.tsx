/*
 * Shows a product's picture from its address, or a drawn bag of the same size when there is none,
 * so a card keeps its layout either way.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { colors } from '@/theme/colors';

type Props = { address?: string | null; size?: number; faded?: boolean };

/** A shopping bag stands in for a product without a picture. */
export function ProductPicture({ address, size = 100, faded = false }: Props) {
  // Both branches take this box, and the bag's 64-unit drawing is scaled to `size`.
  const box = { width: size, height: size, opacity: faded ? 0.2 : 1 };
  // An empty address counts as none, like null and undefined.
  if (address) return <CachedImage source={address} resizeMode="contain" style={box} />;
  return (
    <View testID="default-product-picture" style={box}>
      <Svg aria-hidden width={size} height={size} viewBox="0 0 64 64">
        <Path d="M14 20h36l3 32q0 5-5 5H16q-5 0-5-5z" fill={colors.mercury} />
        <Path
          d="M23 27V16a9 9 0 0 1 18 0v11M24 41q8 8 16 0"
          fill="none"
          stroke={colors.silver}
          strokeWidth={3}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}
