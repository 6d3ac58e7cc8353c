import type { Contact } from '@/api/records/contact';
import type { PhoneContact } from '@/platform/contacts/types';
import { permissions } from '@/platform/permissions';

/** Someone in the phone book, with the number as id. `saved` once they were made a customer. */
export type ContactRecord = {
  user_id: string;
  user_phone: string;
  user_name: string;
  saved: boolean;
};

const NUMBER_LENGTH = 10;

export function transformContactsArray(entries: readonly PhoneContact[]): ContactRecord[] {
  return entries
    .filter(({ name, number }) => name && number.length >= NUMBER_LENGTH)
    .map(({ name, number }) => {
      const phone = number.replace(/[^a-z\d]/gi, '').slice(-NUMBER_LENGTH);
      return { user_id: phone, user_phone: phone, user_name: name, saved: false };
    });
}

/** The candidates whose phone nobody of `existing` has. */
export function removeDuplicates(candidates: readonly Contact[], existing: readonly Contact[]) {
  const taken = new Set(existing.map(({ user_phone }) => String(user_phone)));
  return candidates.filter(({ user_phone }) => !taken.has(String(user_phone)));
}

/** Never asks the leader, and never fails. */
export const checkConatctPermission = () => permissions.check('contacts').catch(() => false);
