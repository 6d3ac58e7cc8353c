/*
 * Shows the profile photo with a pencil that opens a sheet of ways to change it. `PhotoEditor`
 * owns only whether the sheet is open; picking, uploading, cancelling and removing belong to the
 * `choice` it is given. While a photo uploads, its local file is shown under a veil with a
 * spinner, and a cancel button takes the pencil's place, so the sheet cannot be opened again until
 * the upload has settled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { useUnlessSending } from '@/components/ui/forms/Form';
import { BottomSheet } from '@/components/ui/modals/BottomSheet';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors, designColors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { PHOTO_SIZE, PhotoPencil } from '../PencilButton';
import type { PhotoChoice } from './usePhotoChoice';

type SheetProps = { choice: PhotoChoice; visible: boolean; onClose: () => void };

function PhotoSheet({ choice: { pick, remove }, visible, onClose }: SheetProps) {
  const t = useT();
  // `text` serves both as the React key and as the end of the translation key. The removal entry
  // must hold `remove` itself: the button colour is chosen by comparing `act` with it, and a
  // wrapping arrow function would no longer match.
  const ways = [
    { text: 'takePhoto', testID: TestIds.take_photo, act: () => pick('camera') },
    { text: 'chooseFromLibrary', testID: TestIds.choose_From_Library, act: () => pick('gallery') },
    { text: 'removeProfilePhoto', testID: TestIds.delete_Photo, act: remove },
  ] as const;

  return (
    <BottomSheet
      closeOnDrag
      visible={visible}
      onClose={onClose}
      scrolls={false}
      testID={TestIds.image_Modal}
      contentStyle={styles.sheet}
    >
      <View style={styles.grabBar} />
      <Typography role="heading" variant="title_18" testID={TestIds.change_profile_photo}>
        {t('components/Profile/ImageModal/changeProfilePhoto')}
      </Typography>
      {ways.map(({ text, testID, act }) => (
        <Button
          key={text}
          testID={testID}
          btnText={t(`components/Profile/ImageModal/${text}`)}
          buttonWidth="100%"
          height={normalize(50)}
          borderRadius={10}
          buttonColor={colors.white}
          borderColor={designColors.gray4}
          textColor={act === remove ? colors.primary : colors.mediumBlack}
          onPress={() => {
            // Closes first, because `pick` goes on until the upload has ended and waiting for it
            // would keep the sheet over the spinner and its cancel button.
            onClose();
            void act();
          }}
        />
      ))}
    </BottomSheet>
  );
}

export function PhotoEditor({ choice, stored }: { choice: PhotoChoice; stored: string }) {
  const t = useT();
  // Wraps the pencil's handler below, so opening the sheet is subject to the form's sending state.
  const unlessSending = useUnlessSending();
  const [showsSheet, setShowsSheet] = useState(false);
  // The default applies to undefined only. A removed photo has an empty address, which is kept, so
  // the stored photo does not come back into view.
  const { uploading, address = stored } = choice;

  return (
    <View style={styles.box}>
      <CachedImage
        testID="chosen-photo"
        source={{ uri: uploading?.uri ?? address }}
        style={styles.photo}
      />
      {uploading ? (
        <View style={styles.veil}>
          <Spinner size="large" color={colors.primary} />
          <IconButton
            name="close"
            size={16}
            label={t('common/cancel')}
            onPress={choice.cancel}
            style={styles.cancel}
          />
        </View>
      ) : (
        <PhotoPencil testID={TestIds.edit_Pic} onPress={unlessSending(() => setShowsSheet(true))} />
      )}
      <PhotoSheet choice={choice} visible={showsSheet} onClose={() => setShowsSheet(false)} />
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * `disc(52)` is 52 by 52 with radius 26, a full circle. The veil uses it at that size and, having
 * no offsets, is centred over the photo by `box`.
 */
const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  box: { ...centred, alignSelf: 'center', marginBottom: 12 },
  photo: { ...disc(PHOTO_SIZE), backgroundColor: colors.searchBg },
  veil: { ...centred, ...disc(52), position: 'absolute', backgroundColor: colors.fadedWhite },
  cancel: { position: 'absolute' },
  sheet: { gap: 12, paddingTop: 10 },
  grabBar: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.silver,
  },
});
