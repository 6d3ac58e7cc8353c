import { pictureAddress } from '../media/addresses';
import type { Reader } from '../neighbourhood/reader';

const shopNameOf = ({ leader: { record }, say }: Reader) =>
  record.name ? say(`${record.name} की दुकान`, `${record.name}'s shop`) : say('मेरी दुकान', 'My shop');

/** The card that goes out with the invitation to the leader's shop. */
export const shopCardAddress = (reader: Reader) =>
  pictureAddress(reader.origin, {
    badge: 'Pelorin',
    title: shopNameOf(reader),
    subtitle: reader.leader.phone,
    motif: 'shop',
  });

/** To lay over a picture of that size: the leader's name and number at its foot, or its head. */
export function businessCardAddress(
  reader: Reader,
  { width = 720, height = 360, edge = 'foot' } = {},
) {
  const card = {
    name: shopNameOf(reader),
    phone: reader.leader.phone,
    width: `${width}`,
    height: `${height}`,
    edge,
  };
  return `${reader.origin}/media/card.webp?${new URLSearchParams(card)}`;
}
