import type { Language } from '@/api/records/leader';

import { dictionaries } from './dictionaries';
import type { Group } from './dictionaries.types';
import type { en } from './en';

type PathsOf<Tree> = {
  [Name in keyof Tree & (string | number)]: Tree[Name] extends string
    ? `${Name}`
    : `${Name}/${PathsOf<Tree[Name]>}`;
}[keyof Tree & (string | number)];

export type TextPath = PathsOf<typeof en>;

/** A literal path has to exist; one that is only known at run time passes. */
export type CheckedPath<Path extends string> = Path extends TextPath
  ? Path
  : Record<never, never> extends Record<Path, true>
    ? Path
    : TextPath;

export type TextParams = Record<string, string | number | null | undefined>;

/** A miss gives the empty text. */
export function findText(language: Language, path: string): string {
  let node: Group | string | undefined = dictionaries[language] ?? dictionaries.hi;
  for (const segment of path.split('/')) {
    if (typeof node !== 'object') break;
    node = Object.hasOwn(node, segment) ? node[segment] : undefined;
  }
  return typeof node === 'string' ? node : '';
}

export function fillPlaceholders(text: string, params: TextParams, prefix: string): string {
  // Split and join, because `replace` gives "$$" and "$&" in a value a meaning.
  return Object.entries(params).reduce(
    (filled, [name, value]) => filled.split(prefix + prefix + name).join(String(value ?? '')),
    text,
  );
}
