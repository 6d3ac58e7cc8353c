import type { Decision } from '../../src/api/records/brownLogistics';
import { allSkus } from '../catalogue/shelves';
import { defineBook, type Ledger } from '../ledger';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { places } from '../neighbourhood/town';
import { type LineTerms, lineTermsOf, type OrderTerms } from './orders';

/** Rupees for each order that is delivered. */
export const PARTNER_FEE = 10;

/** An order of somebody else's customer, paid online. Its id is that of the order. */
export type PartnerOffer = OrderTerms & {
  lines: LineTerms[];
  isNew: boolean;
  decision?: Decision;
  /** Another leader was quicker, and this one is told only when she answers. */
  isTaken?: boolean;
};

/** The approved leader's. */
export const offerIds = { fresh: 490_001, alsoFresh: 490_002, older: 490_003, taken: 490_004 };

const STRANGERS = [
  [offerIds.fresh, 'Farida Ansari', 'House 9, Gali 7'],
  [offerIds.alsoFresh, 'दिनेश चौहान', 'Flat 12, Krishna Residency, near the water tank'],
  [offerIds.older, 'Harpreet Kaur', 'House 118, Gurudwara Road'],
  [offerIds.taken, 'मनीष तिवारी', 'Shop 2, Subzi Mandi Road'],
] as const;

const linesFor = (place: number) =>
  allSkus
    .slice(place * 11, place * 11 + 3)
    .map((sku, line) => ({ ...lineTermsOf(sku, 1), commission: line === 0 ? PARTNER_FEE : 0 }));

const partnerOffers = defineBook<PartnerOffer[]>('partnerOffers', () =>
  STRANGERS.map(([id, name, house], place) => ({
    id,
    leaderPhone: leaderPhones.approved,
    buyer: {
      id: 69_001 + place,
      name,
      phone: `900003910${place}`,
      address: `${house}, ${places.jacobpura.name}`,
      lat: places.jacobpura.lat + (place + 1) / 1000,
      lng: places.jacobpura.lng,
    },
    payment: 'online',
    cashbackUsed: 0,
    lines: linesFor(place),
    isNew: id <= offerIds.alsoFresh,
    isTaken: id === offerIds.taken,
  })),
);

export const partnerOffersOf = (ledger: Ledger, phone: string) =>
  ledger.open(partnerOffers).filter(({ leaderPhone }) => leaderPhone === phone);
