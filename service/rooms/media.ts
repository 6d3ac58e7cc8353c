/*
 * Takes in pictures and drops them again. Uploading works without signing in, while deleting needs
 * a signed-in leader.
 */
import type { deleteImage, uploadImage } from '../../src/api/media';
import { dropUpload, keepUpload } from '../media/uploads';
import { leaderIfSignedIn, signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, post } from '../operation';
import { textOf } from './input';

export const uploadRoutes: ApiRoute[] = [
  // The support forms upload without a token.
  post<typeof uploadImage>('/media/upload-image').answer((call) => {
    leaderIfSignedIn(call);
    return { url: keepUpload(call) };
  }),
  post<typeof deleteImage>('/media/delete-image').answer((call) => {
    signedInLeader(call);
    // The name may be the whole address that the upload returned. Nothing is returned, and a file
    // already gone is no error.
    dropUpload(call.ledger, textOf(call.body.filename));
  }),
];
