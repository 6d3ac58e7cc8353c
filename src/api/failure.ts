import type { Change } from './changes';
import { isRecord, type OpenRecord, type Reply } from './reply';

const descriptions = {
  timeOut: 'The service did not answer in time.',
  noConnection: 'The service could not be reached.',
  refused: 'The service refused the request.',
  noValue: 'The request ended without a reply.',
  formerSession: 'The reply belongs to a former session.',
};

/** What an operation fails with. It holds no address and no header: it may reach a crash report. */
export class ApiFailure extends Error {
  readonly reason: keyof typeof descriptions;
  readonly response?: Reply<unknown>;
  /** What the write may have changed all the same. */
  touches: readonly Change[] = [];

  constructor(reason: keyof typeof descriptions, response?: Reply<unknown>) {
    super(response ? `The service answered ${response.status}.` : descriptions[reason]);
    this.name = 'ApiFailure';
    this.reason = reason;
    this.response = response;
  }
}

const asFailure = (error: unknown) => (error instanceof ApiFailure ? error : undefined);

export const touchedBy = (error: unknown) => asFailure(error)?.touches ?? [];

export const failureStatus = (error: unknown) => asFailure(error)?.response?.status;

/** The body of the reply that a call failed with, when that is a record. */
export function failureBody(error: unknown): OpenRecord | undefined {
  const body = asFailure(error)?.response?.data;
  return isRecord(body) ? body : undefined;
}

/** The service's own words for a failure, when it gave some. */
export function failureMessage(error: unknown): string | undefined {
  const message = failureBody(error)?.message;
  return typeof message === 'string' && message ? message : undefined;
}

export const isTimeOut = (error: unknown) => asFailure(error)?.reason === 'timeOut';

export const isLineBroken = (error: unknown) => asFailure(error)?.reason === 'noConnection';

export const isFormerSession = (error: unknown) => asFailure(error)?.reason === 'formerSession';

/** The service said neither yes nor no: a write that failed like this may have gone through. */
export function isNoAnswer(error: unknown): boolean {
  const status = failureStatus(error) ?? 0;
  const isCutOff = isTimeOut(error) || isLineBroken(error);
  return isCutOff || (status >= 502 && status <= 504);
}

/** A failure that needs no message of the caller's: it has had its own, or its leader has left. */
export function needsNoMessage(error: unknown): boolean {
  const reason = asFailure(error)?.reason;
  return reason === 'noValue' || reason === 'formerSession';
}
