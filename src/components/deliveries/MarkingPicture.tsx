/*
 * Shows a square picture for a marking: the image at the address in the settings if there is one,
 * otherwise a coloured disc with an icon drawn in the app. The settings' keys define the names,
 * and the drawings must cover each of them, so no name is left without a fallback.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import type { IconName } from '@/components/ui/icons/iconPaths';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { markingPictureURLs } from '@/platform/settings';
import { colors, designColors } from '@/theme/colors';

export type MarkingPictureName = keyof typeof markingPictureURLs;

const DRAWINGS: Record<MarkingPictureName, [icon: IconName, disc: string]> = {
  refund: ['rupee', colors.plain_green],
  pickup: ['parcel', colors.plain_amber],
  delivery: ['truck', designColors.skyBlue1],
  pickedUp: ['parcel', colors.plain_red],
  returned: ['back', designColors.skyBlue1],
  delivered: ['check', colors.plain_green],
  refundStrip: ['rupee', colors.plain_green],
};

/** Stands for a kind of work at the door, or for how it ended. */
export function MarkingPicture({ name, size }: { name: MarkingPictureName; size: number }) {
  const box = { width: size, height: size };
  const uri = markingPictureURLs[name];
  if (uri) return <CachedImage source={{ uri }} resizeMode="contain" style={box} />;

  // The icon scales with the disc: a size of 50 gives an icon of 33.
  const [icon, backgroundColor] = DRAWINGS[name];
  return (
    <View style={[styles.disc, box, { backgroundColor }]}>
      <Icon name={icon} size={size * 0.66} strokeWidth={2.2} color={colors.white} />
    </View>
  );
}

/**
 * The radius gives a full circle up to a size of 200; a larger disc would get straight edges.
 */
const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
});
