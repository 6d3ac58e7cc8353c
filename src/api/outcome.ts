import { ApiFailure } from './failure';
import { isRecord, type Reply } from './reply';

/** The body of a 412 reply: the service wants the customer's one-time code first. */
type OtpRequiredResponse = { error?: string; otpLength?: number; otpText?: string };

export type CodeRequest = { otpLength: number; otpText: string };

export type Outcome<Body> =
  { kind: 'accepted'; body: Body } | ({ kind: 'needsCode' } & CodeRequest) | { kind: 'refused' };

/** What became of a write that completed. Only "accepted" means that it happened. */
export function outcomeOf<Body>(reply: Reply<Body> | undefined): Outcome<Body> {
  if (!reply) return { kind: 'refused' };
  if (reply.status >= 200 && reply.status < 300) return { kind: 'accepted', body: reply.data };

  const body = reply.data as OtpRequiredResponse | null;
  return reply.status === 412 && body?.error === 'OTP_VERIFICATION_FAILED'
    ? { kind: 'needsCode', otpLength: Number(body.otpLength) || 4, otpText: body.otpText ?? '' }
    : { kind: 'refused' };
}

/** The body of an accepted call. Anything else throws, into the caller's one failure branch. */
export function bodyOf<Body>(reply: Reply<Body> | undefined): Body {
  const outcome = outcomeOf(reply);
  if (outcome.kind === 'accepted') return outcome.body;
  throw reply ? new ApiFailure('refused', reply) : new ApiFailure('noValue');
}

/** `bodyOf` for a reply that must hold a record: JSON that was cut short arrives as a text. */
export function recordOf<Body>(reply: Reply<Body> | undefined): NonNullable<Body> {
  const body = bodyOf(reply);
  if (isRecord(body)) return body;
  throw new ApiFailure('noValue');
}
