import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_KYC } from '@/analytics/eventGroups';
import { ApiFailure } from '@/api/failure';
import * as api from '@/api/kyc';
import { bodyOf, outcomeOf } from '@/api/outcome';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { sendOnce } from '@/behaviour/sendOnce';
import { uploadedAddress } from '@/components/photos/uploadedAddress';
import type { Photo } from '@/platform/photos/types';

import { fileNameOf } from './localCopies';
import { itemsToSend, type KycRecord, kycRecordOf, takesSubmit, type Values } from './papers';

export async function loadRecord(): Promise<KycRecord> {
  const list = bodyOf(await api.getLeaderKycInfo());
  if (!Array.isArray(list)) throw new ApiFailure('noValue');
  trackEvent(PL_KYC.KYC_LANDING);
  return kycRecordOf(list);
}

export const uploadKycPhoto = (photo: Photo) => uploadedAddress(photo, api.uploadPrivateImage);

/** No reply counts as gone: a file that the service no longer has could never be replaced. */
export const isPhotoDeleted = (source: string) =>
  api
    .deletePrivateImage(fileNameOf(source))
    .then((reply) => !reply || outcomeOf(reply).kind === 'accepted', tellIfUntold);

/** Papers whose answer was lost are in when the service takes no others. `show` gets that record. */
export function handIn(values: Values, show: (record: KycRecord) => void) {
  const kyc_items = itemsToSend(values);
  return sendOnce(
    'papers',
    () => api.submitLeaderKyc({ kyc_items }),
    async () => {
      const record = await loadRecord();
      if (takesSubmit(record)) return false;
      show(record);
      return record;
    },
    { input: kyc_items, standsAlone: true },
  );
}
