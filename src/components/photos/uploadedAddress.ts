import { ifAccepted } from '@/behaviour/ifAccepted';
import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { uploadFormOf } from '@/platform/uploadForm';
import type { FileToUpload } from '@/platform/uploadForm/types';

import type { Upload } from './usePhotoUploads';

/** Where the service keeps the file. Nothing when that failed: the leader has then been told. */
export async function uploadedAddress(file: FileToUpload, upload: Upload) {
  // The phone can lose a file between its choice and the upload.
  const form = await uploadFormOf('image', file).catch(() => undefined);
  const accepted = form && (await ifAccepted(upload(form)));
  const url = accepted?.body?.url;
  if (typeof url === 'string' && url) return url;
  if (accepted || !form) showShortToast(t('common/tryLater'));
  return undefined;
}
