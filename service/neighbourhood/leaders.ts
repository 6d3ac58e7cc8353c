import { randomUUID } from 'node:crypto';

import type { LeaderUser } from '../../src/api/records/leader';
import { defineBook, type Ledger } from '../ledger';
import { refuse, type Call } from '../router';

export const NEWCOMER_PHONE = '9000000001';

/** `story` tells the phone page where this leader stands. */
export type Leader = { story?: string; record: LeaderUser };

const newRecord = (id: number, phone_number: string): LeaderUser => ({
  id,
  user_id: 5000 + id,
  phone_number,
  language: 'hi',
});

export const leaders = defineBook<Record<string, Leader>>('leaders', () => ({
  [NEWCOMER_PHONE]: { story: 'New', record: newRecord(1, NEWCOMER_PHONE) },
}));

const sessions = defineBook<Record<string, string>>('sessions', () => ({}));

/** Makes the leader if need be. */
export function leaderByPhone(ledger: Ledger, phone: string): Leader {
  const all = ledger.open(leaders);
  return (all[phone] ??= { record: newRecord(Object.keys(all).length + 1, phone) });
}

export function openSession(ledger: Ledger, phone: string): string {
  const token = randomUUID();
  ledger.open(sessions)[token] = phone;
  return token;
}

/** The leader whose token the call carries. Any other call is refused. */
export function signedInLeader({ ledger, headers }: Call<unknown>): Leader {
  const phone = ledger.open(sessions)[headers.authorization ?? ''];
  return typeof phone === 'string' ? leaderByPhone(ledger, phone) : refuse(401, 'Unauthorized');
}
