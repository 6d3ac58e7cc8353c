import type { Language } from '@/api/records/leader';

export type Group = { [name: string]: Group | string };

export type Dictionaries = {
  /** Those that have arrived. */
  whole: Partial<Record<Language, Group>>;
  /** What is there from the start, in both languages: the texts by their paths. */
  first?: Record<Language, Record<string, string>>;
  /** Fails like any `import()`. */
  fetch(language: Language): Promise<Group>;
};
