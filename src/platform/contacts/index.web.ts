/*
 * Reads contacts in the browser from its own picker where it has one, else from the local phone
 * book. A phone book without the permission fails the read before the picker is considered.
 */
import { readPhoneBook } from '../localService/phoneBook';
import { entriesOf } from './entries';
import type { Contacts } from './types';

type ContactPicker = {
  select(
    fields: ['name', 'tel'],
    options: { multiple: boolean },
  ): Promise<{ name: string[]; tel: string[] }[]>;
};

async function pickWith(picker: ContactPicker) {
  // The picker refuses to open without a fresh press, so such a read gives an empty list instead.
  if (!navigator.userActivation.isActive) return [];
  const picked = await picker.select(['name', 'tel'], { multiple: true });
  // Taken for an empty phone book, a cancel would wipe the contacts that were picked before.
  if (picked.length === 0) throw new Error('No contact was picked.');
  // The picker may give several names for one person: the first is kept, and each number becomes
  // an entry.
  return entriesOf(picked.map(({ name, tel }) => ({ name: name[0], numbers: tel })));
}

export const contacts: Contacts = {
  async read() {
    const phoneBook = await readPhoneBook();
    if (phoneBook && phoneBook.permission !== 'granted') throw new Error('Contacts are refused.');

    const { contacts: picker } = navigator as { contacts?: ContactPicker };
    if (picker) return pickWith(picker);
    if (!phoneBook) throw new Error('This browser has no contacts.');
    return entriesOf(phoneBook.contacts.map(({ name, phone }) => ({ name, numbers: [phone] })));
  },
};
