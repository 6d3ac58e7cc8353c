import type { Uploaded } from '../../src/api/media';
import { dropUpload, keepUpload } from '../media/uploads';
import { leaderIfSignedIn, signedInLeader } from '../neighbourhood/sessions';
import { post, type Route } from '../router';
import { textOf } from './input';

export const uploadRoutes: Route[] = [
  // The support forms upload without a token.
  post('/media/upload-image', (call): Uploaded => {
    leaderIfSignedIn(call);
    return { url: keepUpload(call) };
  }),
  post('/media/delete-image', (call) => {
    signedInLeader(call);
    dropUpload(call.ledger, textOf(call.body.filename));
  }),
];
