import { refuse } from '../router';

/** A field of a request as trimmed text: empty unless it came as text or as a number. */
export const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

export const requiredText = (value: unknown, complaint: string) =>
  textOf(value) || refuse(400, complaint);

export const isLatinName = (name: string) => /^[a-z][a-z\s]+$/i.test(name);

/** The rows that a request's `offset` and `limit` ask for: the first ten, without them. */
export function pageOf<Row>(rows: Row[], { offset, limit }: Record<string, unknown>) {
  const start = Number(offset) || 0;
  return rows.slice(start, start + (Number(limit) || 10));
}

/** A list of a request as its texts: empty unless it came as a list. */
export const textsOf = (value: unknown) =>
  Array.isArray(value) ? value.map(textOf).filter(Boolean) : [];
