import type { OfferRecord } from '@/api/records/boot';

const audiences = new Map<string, (offer: OfferRecord) => unknown>([
  ['tl', ({ promotion_type }) => promotion_type === 'tl'],
  ['customer', ({ promotion_type: type }) => type === 'customer' || type === 'Customer'],
  ['home-offers', ({ is_shown_on_homepage }) => is_shown_on_homepage],
]);

/** The offers for one audience; all of them for a kind that names none. */
export function filterOffers(offers: OfferRecord[] | null = [], kind = '') {
  const isForThem = audiences.get(kind);
  return offers && isForThem ? offers.filter(isForThem) : offers;
}
