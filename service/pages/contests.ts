/*
 * Explains the contest rules in a carousel of two banners. withChildren numbers the banners from
 * the carousel's id, 4201 and 4202, and lists them as its children, so a banner put in front
 * shifts the ids of those behind it.
 */
import type { Entry } from './entry';
import { IN_LINE, poster, withChildren } from './fields';

export const CONTEST_RULES = 4200;

export const contestEntries: Entry[] = withChildren(
  { id: CONTEST_RULES, content: () => ({ type: 'BANNER_CAROUSEL' }) },
  [
    (reader) =>
      poster(reader, {
        ...IN_LINE,
        title: ['हर कस्टमर एक बार गिना जाएगा', 'Each customer counts once'],
        subtitle: ['कैंसल ऑर्डर नहीं गिने जाते', 'Cancelled orders don’t count'],
        motif: 'people',
        colours: 'ice',
      }),
    (reader) =>
      poster(reader, {
        ...IN_LINE,
        title: ['इनाम सीधे वॉलेट में', 'The reward goes to your wallet'],
        subtitle: ['कांटेस्ट ख़त्म होने के बाद', 'After the contest has ended'],
        motif: 'wallet',
        colours: 'mint',
      }),
  ],
);
