import type { Dictionaries } from './dictionaries.types';

/** A leader reads one language, and the sign-in a few dozen texts, which the build puts in front. */
export const dictionaries: Dictionaries = {
  whole: {},
  first: (globalThis as { firstTexts?: Dictionaries['first'] }).firstTexts,
  fetch: async (language) =>
    language === 'en' ? (await import('./en')).en : (await import('./hi')).hi,
};
