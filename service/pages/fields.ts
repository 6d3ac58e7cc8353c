import { pictureAddress } from '../media/addresses';
import type { Picture } from '../media/picture';
import type { Reader } from './entry';

/** The fields of a drawn picture, with its size. */
export function pictured({ origin }: Reader, picture: Picture) {
  const { width = 720, height = 360 } = picture;
  return {
    image_link: pictureAddress(origin, { ...picture, width, height }),
    image_dimension_width: width,
    image_dimension_height: height,
  };
}

/** The fields of a share that leads to the leader's own shop. */
export const shared = ({ leader }: Reader, template: string, image_link?: string) => ({
  sharingTemplate: { template, image_link },
  sharingLink: String(leader.record.app_share_app_link ?? ''),
});
