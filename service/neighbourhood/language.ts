import type { LeaderUser } from '../../src/api/records/leader';

/** A text in Hindi and in English. */
export type Words = readonly [hindi: string, english: string];

/** Picks the wording that the reader understands. */
export type Say = (hindi: string, english: string) => string;

export const sayTo =
  (reader?: LeaderUser): Say =>
  (hindi, english) =>
    reader?.language === 'en' ? english : hindi;
