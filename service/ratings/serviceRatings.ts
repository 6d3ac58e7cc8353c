import { defineBook } from '../ledger';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import type { Reader } from '../neighbourhood/reader';
import type { Rating } from '../trade/orders';

/** By phone: what each leader last thought of the service as a whole. */
export const serviceRatings = defineBook(
  'serviceRatings',
  (): Record<string, Rating & { at: string }> => ({}),
);

const givenBy = ({ ledger, leader }: Reader) => ledger.open(serviceRatings)[leader.phone];

/** The question can't be closed without an answer, so only one leader is asked. */
export const isAskedToRateService = (reader: Reader) =>
  reader.leader.phone === leaderPhones.askedToRate && !givenBy(reader);

/** Whoever is content is asked to say so in the app store. */
export const isAskedToReviewApp = (reader: Reader) => (givenBy(reader)?.stars ?? 0) >= 4;
