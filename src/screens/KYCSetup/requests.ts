import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_KYC } from '@/analytics/eventGroups';
import { ApiFailure, isNoAnswer } from '@/api/failure';
import * as api from '@/api/kyc';
import { bodyOf, outcomeOf } from '@/api/outcome';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { uploadedAddress } from '@/components/photos/uploadedAddress';
import type { Photo } from '@/platform/photos/types';

import { fileNameOf } from './localCopies';
import { itemsToSend, type KycRecord, kycRecordOf, type Values } from './papers';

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

/** Nothing unless the papers are in. With the record, where it took one to learn that. */
export async function handIn(
  values: Values,
  before: KycRecord,
): Promise<{ record?: KycRecord } | undefined> {
  try {
    bodyOf(await api.submitLeaderKyc({ kyc_items: itemsToSend(values) }));
    return {};
  } catch (error) {
    const record = isNoAnswer(error) ? await loadRecord().catch(() => undefined) : undefined;
    return record && record.status !== before.status ? { record } : tellIfUntold(error);
  }
}
