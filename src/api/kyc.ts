import { get, post, upload } from './client';

export type KycStatus = 'NONE' | 'PROCESSING' | 'VERIFIED' | 'PARTIALLY_VERIFIED' | 'REJECTED';

export type KycItem = {
  kyc_item_name: string;
  /** A number, the address of a photo, or "yes" and "no". */
  kyc_item_value?: string | null;
  /** "VERIFIED", or "REJECTED" for an item to redo. */
  kyc_item_status?: string;
  kyc_item_rejection_comment?: string | null;
  /** These two speak of all the papers, and count on the item `user_photo` only. */
  kyc_status?: KycStatus;
  kyc_comment?: string | null;
};

export const getLeaderKycInfo = () => get<KycItem[]>('/leader/get-kyc');

/** The form's one part is "image". The last segment of `url` is the file's name. */
export const uploadPrivateImage = (form: FormData) =>
  upload<{ url?: string }>('/leader/upload-private-image', form);

export const deletePrivateImage = (filename: string) =>
  post('/leader/delete-private-image', { body: { filename }, touches: [] });

export const submitLeaderKyc = (body: { kyc_items: KycItem[] }) =>
  post('/leader/submit-kyc', { body, touches: [] });
