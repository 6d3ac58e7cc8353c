import type { Dictionaries } from './dictionaries.types';
import { en } from './en';
import { hi } from './hi';

/** Android's bundle lies on the phone: both are there from the start. */
export const dictionaries: Dictionaries = { hi, en, fetchEnglish: async () => en };
