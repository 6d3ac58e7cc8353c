import { trackEvent } from '@/analytics/AnalyticsTracker';
import { TIMELINE_EVENTS } from '@/analytics/eventGroups';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import { photos } from '@/platform/photos';
import type { PhotoSource } from '@/platform/photos/types';
import { NavigationService } from '@/routes/NavigationService';
import type { TakePhotos } from '@/routes/params/wall';

import { MOST_PHOTOS, sayTooManyPhotos } from '../MultiImagePickerScreen/photoLimit';
import type { Choice } from './media';

const CAMERA_QUALITY = 0.4;

const SOURCES = {
  camera: { name: 'Camera', event: TIMELINE_EVENTS.NEW_POST_CAMERA },
  gallery: { name: 'Gallery', event: TIMELINE_EVENTS.NEW_POST_GALLERY },
} as const;

async function mayUseCamera() {
  const answer = await permissions.request('camera', {
    title: t('screens/Wall/NayaPost/appCamPermission'),
    message: t('screens/Wall/NayaPost/appNeedsCamAccess'),
    buttonNeutral: t('screens/Wall/NayaPost/askMeLater'),
    buttonNegative: t('screens/Wall/NayaPost/cancel'),
    buttonPositive: t('screens/Wall/NayaPost/okay'),
  });
  return answer === 'granted';
}

async function pickPhotos(source: PhotoSource, take: TakePhotos) {
  if (source === 'camera') {
    const picked = await photos.pick({ source, quality: CAMERA_QUALITY });
    if (picked.kind === 'photo') take({ images: [picked.photo] });
  } else if (photos.pickSeveral) {
    const images = await photos.pickSeveral();
    if (images.length > MOST_PHOTOS) sayTooManyPhotos();
    if (images.length > 0) take({ images: images.slice(0, MOST_PHOTOS) });
  } else {
    NavigationService.navigate('SelectAlbumScreen', { onGoBack: take });
  }
}

/** Asks "photo or video?", and opens that picker. A cancel or an error ends it without a choice. */
export function pickMedia(from: PhotoSource, onChoice: (choice: Choice) => void) {
  const { name: source, event } = SOURCES[from];

  async function pick(type: 'image' | 'video') {
    if (from === 'camera' && !(await mayUseCamera())) return;
    if (type === 'image')
      return pickPhotos(from, ({ images }) => onChoice({ type, source, files: images }));
    const video = await photos.pickVideo(from);
    if (video) onChoice({ type, source, files: [{ ...video, type: 'video/mp4' }] });
  }

  trackEvent(event, {});
  showAlert(
    t('screens/Wall/NayaPost/upload'),
    t('screens/Wall/NayaPost/whatDoYouWantToUpload'),
    [
      { text: t('screens/Wall/NayaPost/photo'), onPress: () => void pick('image') },
      { text: t('screens/Wall/NayaPost/video'), onPress: () => void pick('video') },
    ],
    { cancelable: true },
  );
}
