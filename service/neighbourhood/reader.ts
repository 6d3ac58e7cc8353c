/*
 * Gathers what an answer needs from a call; since signedInLeader refuses a call without a known
 * token, a reader is built only for a signed-in leader.
 */
import type { Ledger } from '../ledger';
import type { Call } from '../router';
import { type Say, sayTo } from './language';
import { type Leader } from './leaders';
import { signedInLeader } from './sessions';

/** Who asks, and what an answer is written from. */
export type Reader = { leader: Leader; say: Say; origin: string; ledger: Ledger };

export function readerOf(call: Call<unknown>): Reader {
  const leader = signedInLeader(call);
  return { leader, say: sayTo(leader.record), origin: call.origin, ledger: call.ledger };
}
