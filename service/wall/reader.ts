/*
 * Gathers what the wall's code needs about one call: the wall, the signed-in leader, her language,
 * and lookups bound to this ledger and origin.
 */
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import type { Call } from '../router';
import { wallBook } from './book';
import { memberIdOf, memberOf } from './members';

/** The wall as the leader who asks meets it. */
export function wallReader(call: Call<unknown>) {
  const { ledger, origin } = call;
  const leader = signedInLeader(call);
  return {
    wall: ledger.open(wallBook),
    me: memberIdOf(leader),
    record: leader.record,
    say: sayTo(leader.record),
    member: (id: number) => memberOf(ledger, origin, id),
    // '/a.png' gets the origin of this call in front; a full address stays as it is.
    address: (url: string) => (url.startsWith('/') ? origin + url : url),
  };
}

export type WallReader = ReturnType<typeof wallReader>;
