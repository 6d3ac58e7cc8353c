import type { ReviewOption } from '../../src/api/records/rating';
import type { Say, Words } from '../neighbourhood/language';

/** From one star to five. The app files the options under the Hindi ones. */
export const STAR_LABELS: Words[] = [
  ['बहुत ख़राब', 'Very bad'],
  ['ख़राब', 'Bad'],
  ['ठीक ठाक', 'Alright'],
  ['अच्छा', 'Good'],
  ['बहुत अच्छा', 'Very good'],
];

export const FAULTS: Record<string, Words> = {
  LATE: ['डिलीवरी देर से आई', 'Late delivery'],
  PACKING: ['पैकिंग ख़राब थी', 'Poor packing'],
  MISSING: ['सामान कम निकला', 'Products missing'],
  DRIVER: ['ड्राइवर का बर्ताव', 'Driver’s manners'],
};

const MERITS: Words[] = [
  ['समय पर डिलीवरी', 'On time'],
  ['अच्छी पैकिंग', 'Good packing'],
  ['बढ़िया सामान', 'Good products'],
  ['सही दाम', 'Fair prices'],
];

/** An option's id begins with its number of stars. */
export const reviewOptions = (say: Say): ReviewOption[] =>
  STAR_LABELS.flatMap(([type], index) => {
    const stars = index + 1;
    const offered = stars > 3 ? MERITS : Object.values(FAULTS);
    return offered.map((words, place) => ({ id: stars * 10 + place, type, value: say(...words) }));
  });
