import { requestCameraStoragePermissions } from '@/components/photos/requestCameraStoragePermissions';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import type { Photo, PhotoSource } from '@/platform/photos/types';

const TEXTS = 'screens/KYCSetup/index';
const TAKEN_TYPES = /\/(jpg|jpeg|png|bmp)$/;

type OnPhoto = (photo: Photo) => void;

async function pickFrom(source: PhotoSource, onPhoto: OnPhoto) {
  const picked = await photos.pick({ source, maxHeight: 2048 });
  if (picked.kind === 'cancelled') return;
  const photo = picked.kind === 'photo' ? picked.photo : undefined;
  // Also of a file that the phone could not even read, such as heic in a browser.
  const { pickedType } = picked.kind === 'photo' ? picked.photo : picked;

  if (pickedType !== undefined && !TAKEN_TYPES.test(pickedType)) {
    if (photo) photos.discard(photo);
    showAlert('', t(`${TEXTS}/unsupportedFileFormat`), [{ text: t('common/ok') }]);
  } else if (photo) onPhoto(photo);
}

/** The permissions, camera or gallery, the picker. `onPhoto` hears only of a photo that we take. */
export async function pickPaperPhoto(onPhoto: OnPhoto) {
  try {
    await requestCameraStoragePermissions();
  } catch {
    const ways = [
      { text: t(`${TEXTS}/tryAgain`), onPress: () => void pickPaperPhoto(onPhoto) },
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
  const sources = [
    { text: t(`${TEXTS}/fromCamera`), onPress: () => void pickFrom('camera', onPhoto) },
    { text: t(`${TEXTS}/fromGallery`), onPress: () => void pickFrom('gallery', onPhoto) },
  ];
  showAlert(t(`${TEXTS}/uploadPhoto`), t(`${TEXTS}/youWantToPickPhotoFrom`), sources, {
    cancelable: true,
  });
}
