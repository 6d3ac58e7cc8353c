import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { PagedList } from '@/components/ui/lists/PagedList';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { photos } from '@/platform/photos';
import type { AlbumEntry } from '@/platform/photos/types';
import { NavigationService } from '@/routes/NavigationService';
import { unlessText } from '@/routes/params';
import type { TakePhotos } from '@/routes/params/wall';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { TitleBar } from '../components/TitleBar';
import { wallStyles } from '../components/wallStyles';
import { useLibrary } from './useLibrary';

async function readAlbums(): Promise<AlbumEntry[]> {
  const albums = await photos.albums();
  if (!albums[0]) return [];
  const count = albums.reduce((sum, { info }) => sum + info.count, 0);
  return [{ info: { title: 'All', count }, thumbnailUri: albums[0].thumbnailUri }, ...albums];
}

function AlbumTile({ album, onPress }: { album: AlbumEntry; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <Icon name="image" size={48} color={colors.silver} />
      <CachedImage source={album.thumbnailUri} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.caption}>
        <Typography variant="body_text_4" numberOfLines={1} style={[styles.white, styles.title]}>
          {album.info.title}
        </Typography>
        <Typography variant="body_text_3" style={styles.white}>
          {album.info.count}
        </Typography>
      </View>
    </Touchable>
  );
}

export function SelectAlbumScreen() {
  const t = useT();
  const { onGoBack } = useRouteParams<'SelectAlbumScreen'>();
  const { navigate } = useAppNavigation();
  const albums = useLibrary(readAlbums);

  const relay: TakePhotos = (choice) => {
    unlessText(onGoBack)?.(choice);
    NavigationService.goBack();
  };

  return (
    <View style={wallStyles.screen}>
      <TitleBar title={t('screens/Wall/MultiImagePickerScreen/SelectAlbumScreen/gallery')} />
      <PagedList
        paging={albums}
        pullsToRefresh
        numColumns={2}
        keyExtractor={({ info }) => info.id ?? ''}
        renderItem={({ item }) => (
          <AlbumTile
            album={item}
            onPress={() =>
              navigate('MultiImagePickerScreen', { album: item.info, onGoBack: relay })
            }
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    aspectRatio: 1,
    margin: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.placeholderBg,
  },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 8,
    padding: 8,
    backgroundColor: colors.modalBackground,
  },
  title: { flex: 1 },
  white: { color: colors.white },
});
