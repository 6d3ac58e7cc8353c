/*
 * Asks the phone's contacts for names and numbers only and flattens them with entriesOf; a failed
 * read goes on to the caller.
 */
import { Contact, ContactField } from 'expo-contacts';

import { entriesOf } from './entries';
import type { Contacts } from './types';

export const contacts: Contacts = {
  async read() {
    const people = await Contact.getAllDetails([ContactField.FULL_NAME, ContactField.PHONES]);
    return entriesOf(
      people.map(({ fullName, phones }) => ({
        name: fullName,
        numbers: (phones ?? []).map(({ number }) => number),
      })),
    );
  },
};
