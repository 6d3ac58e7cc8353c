/*
 * Checks how phone book entries become contact records, and which contacts give way to customers.
 */
import { removeDuplicates, transformContactsArray } from './phoneContacts';

// '98765 4321' is listed with nine digits because the length is checked with the space still in
// it, which makes ten.
test.each([
  ['Ram', '+91 98765 43210', ['9876543210']],
  ['Ram', '098765 43210', ['9876543210']],
  ['Ram', '(0) 22-4567-8901', ['2245678901']],
  ['Ram', '98765 4321', ['987654321']],
  ['Ram', '12345', []],
  ['', '9876543210', []],
])('"%s" at %s is listed as %j', (name, number, phones) => {
  const records = transformContactsArray([{ key: 'a', name, number }]);
  expect(records.map(({ user_phone }) => user_phone)).toEqual(phones);
});

// '+919000000002' is compared as it stands, so both contacts with 9000000002 stay.
test('a customer takes the place of a contact by the phone alone, be it text or a number', () => {
  const person = (user_phone: unknown) => ({ user_id: 1, user_phone: user_phone as string });
  const contacts = ['9000000001', '9000000002', '9000000002'].map(person);
  const customers = [9000000001, '+919000000002'].map(person);
  expect(removeDuplicates(contacts, customers)).toEqual(contacts.slice(1));
});
