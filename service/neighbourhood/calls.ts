/*
 * Keeps the calls that check a sign-in in one ledger book and moves each from PENDING to a final
 * state. placeCall either adds a pending call and returns its id or returns a lockout. findCall
 * needs that id together with the phone. answerCall settles the call and, if it was accepted,
 * leaves a session token on it.
 */
import { randomUUID } from 'node:crypto';

import { defineBook, type Ledger } from '../ledger';
import { DAY_MS, HOUR_MS } from './days';
import { leaderByPhone } from './leaders';
import { openSession } from './sessions';

/** A call that asks a leader whether a sign-in on a strange device is their own. */
type VerificationCall = {
  id: string;
  phone: string;
  device: string;
  placedAt: number;
  status: 'PENDING' | 'MISSED' | 'ACCEPTED' | 'REJECTED';
  token?: string;
};

const LIMITS = [
  { within: DAY_MS, calls: 6, lockout: 'wait_for_24_hour' },
  { within: HOUR_MS, calls: 3, lockout: 'wait_for_1_hour' },
];

const calls = defineBook<VerificationCall[]>('calls', () => []);

export const ringingCalls = (ledger: Ledger) =>
  ledger.open(calls).filter(({ status }) => status === 'PENDING');

export const findCall = (ledger: Ledger, id: unknown, phone: unknown) =>
  ledger.open(calls).find((call) => call.id === id && call.phone === phone);

/** Rings the leader, unless too many calls have come to nothing. */
export function placeCall(ledger: Ledger, phone: string, device: string) {
  const inVain = ledger
    .open(calls)
    .filter((call) => call.phone === phone && call.status !== 'ACCEPTED');
  // A new attempt ends the older ringing ones, even if it is then locked out, so a phone has at
  // most one PENDING call.
  for (const call of inVain) if (call.status === 'PENDING') call.status = 'MISSED';

  const now = Date.now();
  // The day's limit is tested first so that the longer lockout wins: six unaccepted calls within
  // the last hour give wait_for_24_hour, three give wait_for_1_hour.
  const reached = LIMITS.find(
    (limit) => inVain.filter(({ placedAt }) => now - placedAt < limit.within).length >= limit.calls,
  );
  if (reached) return { callingLimitExceed: reached.lockout };

  const id = randomUUID();
  ledger.open(calls).push({ id, phone, device, placedAt: now, status: 'PENDING' });
  return { ivrSessionId: id };
}

export function answerCall(ledger: Ledger, call: VerificationCall, isAccepted: boolean) {
  call.status = isAccepted ? 'ACCEPTED' : 'REJECTED';
  if (!isAccepted) return;
  leaderByPhone(ledger, call.phone).devices.push(call.device);
  call.token = openSession(ledger, call.phone);
}
