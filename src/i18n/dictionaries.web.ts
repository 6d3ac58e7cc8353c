import type { Dictionaries } from './dictionaries.types';
import { hi } from './hi';

/** Nobody pays for English before reading it. */
export const dictionaries: Dictionaries = {
  hi,
  fetchEnglish: async () => (await import('./en')).en,
};
