import { requestCameraStoragePermissions } from '@/components/photos/requestCameraStoragePermissions';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import type { Photo, PhotoSource, PickResult } from '@/platform/photos/types';

import { type PhotoName, PHOTOS } from './papers';

const TEXTS = 'screens/KYCSetup/index';
const TAKEN_TYPES = /\/(jpg|jpeg|png|bmp)$/;

const SIZE = { maxHeight: 2048 };

type OnPhoto = (photo: Photo) => void;

function takeIn(picked: PickResult, onPhoto: OnPhoto) {
  if (picked.kind === 'cancelled') return;
  const photo = picked.kind === 'photo' ? picked.photo : undefined;
  // Also of a file that the phone could not even read, such as heic in a browser.
  const { pickedType } = picked.kind === 'photo' ? picked.photo : picked;

  if (pickedType !== undefined && !TAKEN_TYPES.test(pickedType)) {
    if (photo) photos.discard(photo);
    showAlert('', t(`${TEXTS}/unsupportedFileFormat`), [{ text: t('common/ok') }]);
  } else if (photo) onPhoto(photo);
}

/** The photo that was taken for this form when the phone ended the app behind the camera. */
export async function takePhotoLeftBehind(onPhoto: (slot: PhotoName, photo: Photo) => void) {
  const left = await photos.takeLeftBehind?.(SIZE);
  const slot = PHOTOS.find((name) => name === left?.slot);
  if (left && slot) takeIn(left.picked, (photo) => onPhoto(slot, photo));
}

/** The permissions, camera or gallery, the picker. `onPhoto` hears only of a photo that we take. */
export async function pickPaperPhoto(slot: PhotoName, onPhoto: OnPhoto) {
  try {
    await requestCameraStoragePermissions();
  } catch {
    const ways = [
      { text: t(`${TEXTS}/tryAgain`), onPress: () => void pickPaperPhoto(slot, onPhoto) },
      {
        text: t(`${TEXTS}/goToSettings`),
        onPress: () => void permissions.openSettings().catch(() => {}),
      },
    ];
    showAlert(t(`${TEXTS}/permissionsDenied`), t(`${TEXTS}/askForPermissionMsg`), ways, {
      cancelable: true,
    });
    return;
  }
  const pickFrom = (source: PhotoSource) =>
    void photos.pick({ ...SIZE, source, slot }).then((picked) => takeIn(picked, onPhoto));
  const sources = [
    { text: t(`${TEXTS}/fromCamera`), onPress: () => pickFrom('camera') },
    { text: t(`${TEXTS}/fromGallery`), onPress: () => pickFrom('gallery') },
  ];
  showAlert(t(`${TEXTS}/uploadPhoto`), t(`${TEXTS}/youWantToPickPhotoFrom`), sources, {
    cancelable: true,
  });
}
