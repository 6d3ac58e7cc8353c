export type Reply<Body> = {
  status: number;
  data: Body;
  /** For a write: the count of changes up to which this answer is current. */
  knowsUpTo?: number;
};

/** An operation completes with no value when the service refused it and the leader was told. */
export type Answer<Body> = Promise<Reply<Body> | undefined>;

/** The service sends an id now as a number, now as text: compare them as text. */
export type Id = string | number;

/** A record of the service that may carry more than the app reads. */
export type OpenRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is OpenRecord =>
  typeof value === 'object' && value !== null;

/** A list of the service's: what is no list counts as an empty one. */
export const listOf = <Row>(list: readonly Row[] | null | undefined): readonly Row[] =>
  Array.isArray(list) ? list : [];

/** The same without the nulls that stand for what was withdrawn. */
export const recordsIn = <Row>(list: readonly Row[] | null | undefined) =>
  listOf(list).filter((row): row is NonNullable<Row> => isRecord(row));

export type Page = { limit?: number; offset?: number };

/** The reply to a write that brings a line for the leader. */
export type Notice = { toastMessage?: string };
