import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { Button } from '@/components/ui/buttons/Button';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { PagedList } from '@/components/ui/lists/PagedList';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { photos } from '@/platform/photos';
import type { PickedFile } from '@/platform/photos/types';
import { NavigationService } from '@/routes/NavigationService';
import { unlessText } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { wallStyles } from '../components/wallStyles';
import { WallTexts } from '../hindi';
import { MOST_PHOTOS, sayTooManyPhotos } from './photoLimit';
import { PhotoTile } from './PhotoTile';
import { useLibrary } from './useLibrary';

const FROM_HERE = { screen: 'MultiImagePickerScreen' };

export function MultiImagePickerScreen() {
  const t = useT();
  const params = useRouteParams<'MultiImagePickerScreen'>();
  const { isFocused } = useAppNavigation();
  const album = unlessText(params.album);
  const grid = useLibrary(async () => (album?.count ? photos.photosOf(album) : []), [album]);
  // A long press begins the choice of several; it lasts until none is chosen.
  const [chosen, setChosen] = useState<PickedFile[]>([]);
  const isHandedBack = useRef(false);
  const choosesSeveral = chosen.length > 0;
  const placeOf = (photo: PickedFile) => chosen.findIndex(({ uri }) => uri === photo.uri) + 1;

  function handBack(images: PickedFile[]) {
    if (isHandedBack.current || !isFocused()) return;
    isHandedBack.current = true;
    trackEvent(TIMELINE_EVENTS.NEW_POST_MULTIPLE_IMAGES_SELECTED, FROM_HERE);
    // The album screen's relay closes one screen, and this the other.
    unlessText(params.onGoBack)?.({ images });
    NavigationService.goBack();
  }

  function toggle(photo: PickedFile) {
    if (placeOf(photo)) setChosen(chosen.filter(({ uri }) => uri !== photo.uri));
    else if (chosen.length < MOST_PHOTOS) setChosen([...chosen, photo]);
    else sayTooManyPhotos();
  }

  const goAhead = (
    <Button
      btnText={WallTexts.goOn}
      buttonWidth={100}
      height={40}
      onPress={() => handBack(chosen)}
    />
  );

  return (
    <View style={wallStyles.screen}>
      <ScreenHeader
        headertitle={
          album?.title || t('screens/Wall/MultiImagePickerScreen/SelectAlbumScreen/gallery')
        }
        numberOfLines={1}
        rightComponent={choosesSeveral && goAhead}
      />
      <Typography variant="body_text_2" style={styles.tip}>
        {t('screens/Wall/MultiImagePickerScreen/ImagePickerScreen/multipleSelectTutorial')}
      </Typography>
      <PagedList
        paging={grid}
        pullsToRefresh
        numColumns={3}
        extraData={chosen}
        keyExtractor={({ uri }) => uri}
        renderItem={({ item, index }) => (
          <PhotoTile
            uri={item.uri}
            label={t('screens/Wall/labels/photo', { number: index + 1 })}
            place={placeOf(item)}
            onPress={() => (choosesSeveral ? toggle(item) : handBack([item]))}
            onLongPress={() => {
              trackEvent(TIMELINE_EVENTS.NEW_POST_IMAGE_LONG_PRESSED, FROM_HERE);
              toggle(item);
            }}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { padding: 12, textAlign: 'center', backgroundColor: colors.commissionTint },
});
