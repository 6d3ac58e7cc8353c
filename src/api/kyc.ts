import { get, post, upload } from './client';

export type KycItem = {
  kyc_item_name: string;
  kyc_item_value?: string | boolean | null;
  /** "REJECTED" marks an item to redo. */
  kyc_item_status?: string;
};

export const getLeaderKycInfo = () => get<KycItem[]>('/leader/get-kyc');

/** The form's one part is "image". The last segment of `url` is the file's name. */
export const uploadPrivateImage = (form: FormData) =>
  upload<{ url?: string }>('/leader/upload-private-image', form);

export const deletePrivateImage = (filename: string) =>
  post('/leader/delete-private-image', { filename });

export const submitLeaderKyc = (body: { kyc_items: KycItem[] }) => post('/leader/submit-kyc', body);
