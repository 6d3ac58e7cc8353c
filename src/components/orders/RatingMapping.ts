import { textIn } from '@/i18n';

/** The label of each number of stars. Hindi in both languages: review options are filed under it. */
export const RatingMapping: Readonly<Record<number, string>> = Object.fromEntries(
  [1, 2, 3, 4, 5].map((stars) => [stars, textIn('hi', `components/RateOrderScreen/${stars}`)]),
);
