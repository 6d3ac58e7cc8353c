import { hi } from '@/i18n/hi';

/** The label of each number of stars. Hindi in both languages: review options are filed under it. */
export const RatingMapping: Readonly<Record<number, string>> = hi.components.RateOrderScreen;
