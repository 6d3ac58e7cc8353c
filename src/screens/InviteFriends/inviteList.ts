/*
 * Holds the shape of an invite entry and the pure steps that clean, sort, mark and search such
 * entries. None of them changes its input; each gives new arrays, which loadInviteList and
 * InviteView pass on.
 */
import type { Contact } from '@/api/records/contact';
import { isMobileNumber } from '@/behaviour/phoneNumber';

export type InviteListEntry = {
  key: string;
  name: string;
  number: string;
  isAlreadyCustomer?: boolean;
  isInvited?: boolean;
};

export const customerEntry = ({ user_id, user_name, user_phone }: Contact): InviteListEntry => ({
  key: String(user_id),
  name: String(user_name ?? ''),
  number: String(user_phone ?? ''),
  isAlreadyCustomer: true,
});

/**
 * Separators go first, so that the prefixes are found at the very start: "+91 98765-43210" becomes
 * "+919876543210" and then "9876543210".
 */
const cleanNumber = (number: string) =>
  number.replace(/[\s-]/g, '').replace(/^\+91/, '').replace(/^0/, '');

/** Those with a ten-digit number that is no customer's. */
export function cleanContacts(
  contacts: readonly InviteListEntry[],
  invited: readonly string[],
  customers: readonly InviteListEntry[],
): InviteListEntry[] {
  // These are compared as they stand, while contact numbers are cleaned first, so a match needs
  // the customer's number in its bare ten-digit form.
  const taken = new Set(customers.map(({ number }) => number));
  return contacts
    .map((contact) => {
      const number = cleanNumber(contact.number);
      return { ...contact, number, isInvited: invited.includes(number) };
    })
    .filter(({ number }) => isMobileNumber(number) && !taken.has(number));
}

/**
 * Compares by character code and not by locale: "Zoya" comes before "anil", because capitals have
 * lower codes.
 */
const byCharacterCode = (one: string, other: string) => Number(one > other) - Number(one < other);

/** The invited first, and each group by name. */
export const inOrder = (entries: readonly InviteListEntry[]) =>
  [...entries].sort(
    (one, other) =>
      Number(!one.isInvited) - Number(!other.isInvited) || byCharacterCode(one.name, other.name),
  );

/**
 * Sorting again moves the newly marked entry up among the invited.
 */
export const withInvited = (entries: readonly InviteListEntry[], key: string) =>
  inOrder(entries.map((entry) => (entry.key === key ? { ...entry, isInvited: true } : entry)));

export function searchEntries(entries: readonly InviteListEntry[], query: string) {
  const wanted = query.toLowerCase();
  return entries.filter(
    ({ name, number }) => name.toLowerCase().includes(wanted) || number.includes(wanted),
  );
}
