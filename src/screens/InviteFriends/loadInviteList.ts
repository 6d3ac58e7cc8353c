/*
 * Builds the invite list from three sources: the customers from the service, the numbers invited
 * so far, and the contacts, either stored or read afresh. The customers are needed before the
 * contacts can be cleaned, because their numbers are left out.
 */
import { getAllTeamLeaderUsers } from '@/api/customers';
import { bodyOf } from '@/api/outcome';
import { recordsIn } from '@/api/reply';
import { DAY_MS } from '@/i18n/dates';
import { contacts } from '@/platform/contacts';
import { getData, setData } from '@/platform/storage';

import { readInvitedNumbers } from './invitedNumbers';
import { cleanContacts, customerEntry, inOrder, type InviteListEntry } from './inviteList';

const KEY = 'INVITE_FRIENDS_CONTACTS_DATA';

type StoredContacts = { reStructuredUsers?: InviteListEntry[]; lastSyncedDate?: string };

async function freshStoredContacts(daysKept: number) {
  const stored = await getData<StoredContacts>(KEY);
  const entries = recordsIn(stored?.reStructuredUsers);
  // Whole days are counted: with 7 days kept, a sync 6 days and 23 hours old gives 6 and still
  // serves, one of exactly 7 days does not. A date that cannot be parsed gives NaN, which fails
  // the comparison and leads to a new reading.
  const days = Math.floor((Date.now() - Date.parse(stored?.lastSyncedDate ?? '')) / DAY_MS);
  return entries.length > 0 && days < daysKept ? entries : undefined;
}

/** Customers and contacts in one list. The phone book is read at most once in `daysKept`. */
export async function loadInviteList(daysKept: number): Promise<InviteListEntry[]> {
  const customers = recordsIn(bodyOf(await getAllTeamLeaderUsers())).map(customerEntry);
  const invited = await readInvitedNumbers();
  const stored = await freshStoredContacts(daysKept);
  // Stored contacts are cleaned again too, since people may have been invited or become customers
  // after they were stored.
  const cleaned = cleanContacts(stored ?? (await contacts.read()), invited, customers);
  // Saved only after a real reading; renewing the date on each visit would keep the stored
  // contacts from ever expiring.
  if (!stored) {
    await setData(KEY, { reStructuredUsers: cleaned, lastSyncedDate: new Date().toISOString() });
  }
  return inOrder([...cleaned, ...customers]);
}
