import type { Group } from '../../src/i18n/dictionaries.types';
import { en } from '../../src/i18n/en';
import { hi } from '../../src/i18n/hi';
import { IN_BOTH_LANGUAGES } from '../../src/i18n/inBothLanguages';

/** A text's path, or its beginning where the rest is put in at run time. */
const NAMED_PATH = /["'`](\w+\/[\w/]*)(?=["'`]|\$\{)/g;

const textsOf = (group: Group, above = ''): [string, string][] =>
  Object.entries(group).flatMap(([name, entry]) =>
    typeof entry === 'string' ? [[above + name, entry]] : textsOf(entry, `${above}${name}/`),
  );

/** The texts that this code names, in both languages: it runs before any dictionary has arrived. */
export function firstTextsOf(code: string) {
  const named = [
    ...IN_BOTH_LANGUAGES,
    ...[...code.matchAll(NAMED_PATH)].map(([, path = '']) => path),
  ];
  const pick = (dictionary: Group) =>
    Object.fromEntries(
      textsOf(dictionary).filter(([path]) => named.some((start) => path.startsWith(start))),
    );
  return { hi: pick(hi), en: pick(en) };
}
