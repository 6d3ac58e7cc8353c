import { isLocalBuild, localOrigin } from '../settings';
import type { PhoneBook } from './types';

/** The phone page's phone book. A real build has none. */
export async function readPhoneBook(): Promise<PhoneBook | undefined> {
  if (!isLocalBuild) return undefined;
  const reply = await fetch(`${localOrigin}/_local/phone-book`);
  if (!reply.ok) throw new Error(`The phone book answered ${reply.status}.`);
  return reply.json();
}
