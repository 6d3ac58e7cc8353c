import axios from 'axios';

import { mediaUploadURL } from '@/platform/settings';

import { post, upload, UPLOAD_TIME_OUT_MS } from './client';
import type { Answer } from './reply';

export type Uploaded = { url?: string };

/** The form's one part is "image", also when it holds a video. */
export const uploadImage = (form: FormData) => upload<Uploaded>('media/upload-image', form);

/** Goes past the client, to an address of its own: no token, no repeats, no messages. */
export const uploadMediaImage = (form: FormData): Answer<Uploaded> =>
  axios.post(mediaUploadURL, form, { timeout: UPLOAD_TIME_OUT_MS });

/** `filename` is the whole address that the upload gave. */
export const deleteImage = (filename: string) =>
  post('media/delete-image', { body: { filename }, touches: [] });
