/*
 * Holds the reasons for returning a line and decides which of them go with a refund and which with
 * a replacement. `reasonsFor` makes that choice, and `complaintReasons` turns its result into
 * values and labels, so both forms offer the same reasons in the same order.
 */
import type { LabelledReason } from '../../src/api/records/rating';
import type { Say, Words } from '../neighbourhood/language';
import type { LineReturnRequest } from '../trade/returns';

export type Kind = LineReturnRequest['kind'];

/**
 * A kind added to `Kind` won't compile until it has its name here.
 */
export const REQUEST_TYPES: Record<Kind, string> = { refund: 'REFUND', replacement: 'REPLACE' };

export type Reason = {
  key: string;
  words: Words;
  /**
   * The three flags may be left out, which counts as no.
   */
  needsPhoto?: boolean;
  needsComment?: boolean;
  isForRefundOnly?: boolean;
};

/** The one reason for which nothing is picked up. */
export const ITEM_MISSING = 'ITEM_MISSING';
export const OTHER = 'OTHER';

const REASONS: Reason[] = [
  { key: 'DAMAGED', words: ['सामान टूटा या ख़राब है', 'It is damaged'], needsPhoto: true },
  { key: 'EXPIRED', words: ['एक्सपायरी निकल चुकी है', 'It has expired'], needsPhoto: true },
  {
    key: 'WRONG_ITEM',
    words: ['ग़लत सामान आया', 'A wrong product came'],
    needsPhoto: true,
    needsComment: true,
  },
  { key: ITEM_MISSING, words: ['सामान पैकेट में नहीं था', 'It was not in the packet'] },
  {
    key: 'NOT_WANTED',
    words: ['ग्राहक को पसंद नहीं आया', 'The customer doesn’t like it'],
    isForRefundOnly: true,
  },
  { key: OTHER, words: ['कोई और कारण', 'Another reason'], needsComment: true },
];

/**
 * A refund gets all six reasons. A replacement gets five, without NOT_WANTED, as a second piece
 * doesn't help a customer who dislikes the product.
 */
export const reasonsFor = (kind: Kind) =>
  REASONS.filter(({ isForRefundOnly }) => kind === 'refund' || !isForRefundOnly);

/** For the plain form, which has them from the boot parameters. */
export const complaintReasons = (kind: Kind, say: Say): LabelledReason[] =>
  reasonsFor(kind).map(({ key, words }) => ({ value: key, label: say(...words) }));
