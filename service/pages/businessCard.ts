import { pictureAddress } from '../media/addresses';
import type { Reader } from './entry';

export const businessCardAddress = ({ leader, say, origin }: Reader) =>
  pictureAddress(origin, {
    title: leader.record.name ?? say('आपकी दुकान', 'Your shop'),
    subtitle: leader.phone,
    motif: 'shop',
  });
