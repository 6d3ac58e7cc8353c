import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Spinner } from '@/components/ui/feedback/Spinner';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { ControlledVideoPlayer } from '@/components/video/ControlledVideoPlayer';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { PostImageGrid, RemoveButton } from '../components/PostImageGrid';
import type { Media } from './media';

export function UploadNotice() {
  const t = useT();
  return (
    <View style={[styles.square, styles.waiting]}>
      <Spinner size="large" color={colors.primary} />
      <Typography variant="body_text_1" aria-live="polite" style={styles.waitingText}>
        {t('screens/Wall/NayaPost/waitMediaUploading')}
      </Typography>
    </View>
  );
}

type Props = { media: Media; onRemove?: (place: number) => void };

export function MediaPreview({ media: { type, files }, onRemove }: Props) {
  const t = useT();
  const { width } = useWindowDimensions();
  const uri = files[0]?.uri;

  if (type === 'image')
    return (
      <PostImageGrid
        screenWidth={width}
        imageList={files}
        is_remote={false}
        deleteImage={onRemove}
      />
    );
  return (
    <View style={styles.square}>
      {type === 'video' ? (
        <ControlledVideoPlayer key={uri} videoLink={uri} dragAlwaysPauses />
      ) : (
        <CachedImage source={uri} resizeMode="contain" style={styles.picture} />
      )}
      {onRemove && (
        <RemoveButton
          label={t(`screens/Wall/labels/${type === 'video' ? 'removeVideo' : 'removeGif'}`)}
          onPress={() => onRemove(0)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: '100%', aspectRatio: 1, backgroundColor: colors.black },
  picture: { flex: 1 },
  waiting: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  waitingText: { color: colors.white },
});
