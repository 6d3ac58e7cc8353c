import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';

export const MOST_PHOTOS = 5;

export const sayTooManyPhotos = () =>
  showShortToast(
    t('screens/Wall/MultiImagePickerScreen/ImagePickerScreen/maxImagesSelected'),
    'bottom',
  );
