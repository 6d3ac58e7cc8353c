import { localOrigin } from '@/platform/settings';
import { toQueryString } from '@/routes/query';

/** A picture that the local service draws. */
export const samplePicture = (picture: Record<string, string>) =>
  `${localOrigin}/media/picture.webp${toQueryString(picture)}`;
