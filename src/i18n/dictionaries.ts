import type { Dictionaries } from './dictionaries.types';
import { en } from './en';
import { hi } from './hi';

const whole = { hi, en };

/** Android's bundle lies on the phone: both are there from the start. */
export const dictionaries: Dictionaries = { whole, fetch: async (language) => whole[language] };
