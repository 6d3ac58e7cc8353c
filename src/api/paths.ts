import type { Id } from './reply';

/** Built only when the request is sent, so that a refused value fails the call like any failure. */
export type Path = string | (() => string);

/** Every key is written, in this order; a missing value goes as empty text. */
export type Query = Record<string, string | number | boolean | null | undefined>;

const refused = () => new Error('This value cannot stand in a path.');

function segment(value: Id | null | undefined): string {
  const text = String(value ?? '');
  if (['', '.', '..'].includes(text)) throw refused();
  return encodeURIComponent(text);
}

/** For a value that is itself a path: it keeps its slashes, but can't leave its place. */
export function subPath(address: string): string {
  // Address parsers read "%2e" as a dot and a backslash as a slash, and drop tabs and line ends.
  const climbs = /(^|\/)(\.|%2e){1,2}(\/|\s*$)/i.test(address);
  if (!address || climbs || /[?#\\\t\r\n]/.test(address)) throw refused();
  return address;
}

/** path`/leader/users-new/${id}`: each value becomes exactly one segment. */
export function path(fixed: TemplateStringsArray, ...values: (Id | null | undefined)[]): Path {
  return () => fixed.reduce((joined, text, index) => joined + segment(values[index - 1]) + text);
}

export function addressOf(target: Path, query: Query = {}): string {
  const address = typeof target === 'string' ? target : target();
  const pairs = Object.entries(query).map(
    ([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`,
  );
  return pairs.length > 0 ? `${address}?${pairs.join('&')}` : address;
}
