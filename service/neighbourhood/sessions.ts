import { randomUUID } from 'node:crypto';

import { defineBook, type Ledger } from '../ledger';
import { type Call, refuse } from '../router';
import { sayTo } from './language';
import { type Leader, leaderByPhone } from './leaders';

/** Phone numbers by token. */
const sessions = defineBook<Record<string, string>>('sessions', () => ({}));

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

/** Words an answer in the signed-in leader's language. */
export const sayIn = (call: Call<unknown>) => sayTo(signedInLeader(call).record);

/** For what is open to everyone: no token is fine, an unknown one is refused. */
export const leaderIfSignedIn = (call: Call<unknown>) =>
  call.headers.authorization ? signedInLeader(call) : undefined;

export function closeSession(call: Call<unknown>) {
  signedInLeader(call);
  delete call.ledger.open(sessions)[String(call.headers.authorization)];
}
