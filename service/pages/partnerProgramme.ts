/*
 * Offers delivery work on Home, but only while partnerOffersOf finds something for this leader's
 * phone.
 */
import type { Reader } from '../neighbourhood/reader';
import { PARTNER_FEE, partnerOffersOf } from '../trade/partnerOffers';
import { type Content, type Entry, linkTo } from './entry';
import { IN_LINE, poster } from './fields';

function banner(reader: Reader): Content | undefined {
  // With no offers the content is undefined, and Home leaves the banner out.
  if (partnerOffersOf(reader.ledger, reader.leader.phone).length === 0) return undefined;
  // The subtitle takes its amount from PARTNER_FEE, so a change of fee shows here too.
  return {
    ...poster(reader, {
      ...IN_LINE,
      title: ['पड़ोस में डिलीवरी करें', 'Deliver next door'],
      subtitle: [`हर ऑर्डर पर ₹${PARTNER_FEE} कमाएं`, `Earn ₹${PARTNER_FEE} on every order`],
      motif: 'rupee',
      colours: 'cream',
      height: 220,
    }),
    ...linkTo('BrownLogistics'),
  };
}

/** Only links lead to the partner programme. */
export const partnerProgrammeEntries: Entry[] = [{ id: 3900, home: 42, content: banner }];
