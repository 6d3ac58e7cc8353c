export type Reply<Body> = { status: number; data: Body };

/** An operation completes with no value when the service refused it and the leader was told. */
export type Answer<Body> = Promise<Reply<Body> | undefined>;

/** The service sends an id now as a number, now as text: compare them as text. */
export type Id = string | number;

/** A record of the service that may carry more than the app reads. */
export type OpenRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is OpenRecord =>
  typeof value === 'object' && value !== null;

export type Page = { limit?: number; offset?: number };

/** The reply to a write that brings a line for the leader. */
export type Notice = { toastMessage?: string };
