/*
 * Edits the phone's contacts and the permission to read them. Each change is sent to the service,
 * and the page redraws from what it answers to the next poll.
 */
import { actionButton, element, follow, local, onSubmit } from './shared.js';

const change = (fields) => local('PUT', 'phone-book', fields);

export function followPhoneBook() {
  const refusal = document.getElementById('refusesContacts');
  let contacts = [];

  const row = (contact) => {
    // Compares objects, not numbers, so of two equal contacts only the chosen one goes.
    const remove = () => change({ contacts: contacts.filter((one) => one !== contact) });
    return element(
      'tr',
      element('td', contact.phone),
      element('td', contact.name),
      element('td', actionButton('Delete', remove)),
    );
  };

  refusal.onchange = () => change({ permission: refusal.checked ? 'never_ask_again' : 'granted' });
  onSubmit('contact', (contact) => change({ contacts: [contact, ...contacts] }));
  follow('phone-book', (phoneBook) => {
    // Kept for the next change, since adding or deleting sends the whole list.
    contacts = phoneBook.contacts;
    // Any permission other than `granted` ticks the box.
    refusal.checked = phoneBook.permission !== 'granted';
    document.getElementById('contacts').replaceChildren(...contacts.map(row));
  });
}
