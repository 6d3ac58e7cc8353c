import { useState } from 'react';

import { uploadMediaImage } from '@/api/media';
import { requestCameraStoragePermissions } from '@/components/photos/requestCameraStoragePermissions';
import { usePhotoUploads } from '@/components/photos/usePhotoUploads';
import { t } from '@/i18n';
import { photos } from '@/platform/photos';
import type { PhotoSource } from '@/platform/photos/types';
import { showShortToast } from '@/platform/toast';

const MOST_PHOTOS = 3;
const TEXTS = 'screens/SupportTree/SupportTickets/SupportTicket';

/** The photos of the reply that is being written, and their chooser. */
export function useReplyPhotos() {
  const [isChoosing, setChoosing] = useState(false);
  const closeChooser = () => setChoosing(false);

  function fail() {
    closeChooser();
    showShortToast(t(`${TEXTS}/imageUploadError`), 'center');
  }

  const { entries, count, add, remove, restore } = usePhotoUploads({
    upload: uploadMediaImage,
    onChange: closeChooser,
    onFailure: fail,
  });

  function hasRoom() {
    if (count() < MOST_PHOTOS) return true;
    showShortToast(t(`${TEXTS}/canOnlySend3Images`), 'center');
    return false;
  }

  const toggleChooser = () =>
    requestCameraStoragePermissions().then(
      () => hasRoom() && setChoosing((isOpen) => !isOpen),
      () => {},
    );

  async function pick(source: PhotoSource) {
    if (!hasRoom()) return;
    const result = await photos.pick({ source, maxHeight: 2048, quality: 0.4 });
    if (result.kind === 'failed') fail();
    if (result.kind !== 'photo') return;
    // The upload isn't waited for: the next photo may be picked meanwhile.
    if (hasRoom()) void add(result.photo);
    else photos.discard(result.photo);
  }

  return { entries, remove, restore, isChoosing, toggleChooser, closeChooser, pick };
}
