import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import type { PhotoEntry } from './usePhotoUploads';

type PhotoTileProps = { entry: PhotoEntry; side: number; onRemove: () => void };

export function PhotoTile({ entry: { source, url }, side, onRemove }: PhotoTileProps) {
  const t = useT();
  return (
    <View style={[styles.tile, styles.photo, { width: side, height: side }]}>
      <CachedImage source={url ?? source} resizeMode="cover" style={styles.picture} />
      {!url && (
        <View style={[StyleSheet.absoluteFill, styles.veil]}>
          <Spinner />
        </View>
      )}
      <Touchable
        aria-label={t('components/Photos/remove')}
        onPress={onRemove}
        style={styles.remove}
      >
        <View style={styles.disc}>
          <Icon name="close" size={16} color={colors.white} strokeWidth={2.4} />
        </View>
      </Touchable>
    </View>
  );
}

type AddPhotoTileProps = { label: string; side: number; onPress: () => unknown };

export function AddPhotoTile({ label, side, onPress }: AddPhotoTileProps) {
  return (
    <Touchable onPress={onPress} style={[styles.tile, styles.add, { width: side, height: side }]}>
      <Icon name="upload" size={28} color={colors.primary} />
      <Typography variant="body_text_4" style={styles.addLabel}>
        {label}
      </Typography>
    </Touchable>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  tile: { borderWidth: 1, borderRadius: 8, borderColor: colors.silver },
  photo: { overflow: 'hidden', backgroundColor: colors.placeholderBg },
  picture: { width: '100%', height: '100%' },
  veil: { ...centred, backgroundColor: colors.fadedWhite },
  remove: { ...centred, position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
  disc: { ...centred, width: 26, height: 26, borderRadius: 13, backgroundColor: colors.darkVeil },
  add: { ...centred, gap: 8, borderStyle: 'dashed' },
  addLabel: { color: colors.primary },
});
