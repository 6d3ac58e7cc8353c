import { post, upload } from './client';

/** The form's one part is "image", also when it holds a video. */
export const uploadImage = (form: FormData) => upload<{ url?: string }>('media/upload-image', form);

/** `filename` is the whole address that the upload gave. */
export const deleteImage = (filename: string) => post('media/delete-image', { filename });
