/*
 * Checks both ways to read contacts: the phone's through a mocked expo-contacts, the browser's
 * through a replaced navigator and a mocked phone book. Where a test sets no phone book, the
 * browser's read depends on the picker alone.
 */
import { Contact } from 'expo-contacts';

import { readPhoneBook } from '../localService/phoneBook';
import { contacts } from '.';
import { contacts as browserContacts } from './index.web';

jest.mock('../localService/phoneBook');

test('every number is an entry of its own, also when two people share it', async () => {
  // Ram has two numbers and a phone without one, the second person has none, the third has no
  // name: three entries remain, two of them with the same number.
  jest.mocked(Contact.getAllDetails).mockResolvedValueOnce([
    { fullName: 'Ram', phones: [{ number: '+91 98765-43210' }, { number: '0124 2345678' }, {}] },
    { fullName: 'No number', phones: [] },
    { fullName: null, phones: [{ number: '+91 98765-43210' }] },
  ] as never);

  const entries = await contacts.read();

  expect(entries.map(({ name, number }) => [name, number])).toEqual([
    ['Ram', '+91 98765-43210'],
    ['Ram', '0124 2345678'],
    ['', '+91 98765-43210'],
  ]);
  expect(new Set(entries.map(({ key }) => key)).size).toBe(3);
});

describe('in a browser', () => {
  const select = jest.fn();
  // Configurable, so that a later call can define navigator again.
  const inBrowser = (navigator: object) =>
    Object.defineProperty(globalThis, 'navigator', { value: navigator, configurable: true });
  const withPicker = (isActive: boolean) =>
    inBrowser({ contacts: { select }, userActivation: { isActive } });

  test('the picker opens only on a press, and cancelling it is a failure', async () => {
    withPicker(false);
    expect(await browserContacts.read()).toEqual([]);
    expect(select).not.toHaveBeenCalled();

    withPicker(true);
    select.mockResolvedValueOnce([{ name: ['Ram'], tel: ['9876543210'] }]);
    expect(await browserContacts.read()).toMatchObject([{ name: 'Ram', number: '9876543210' }]);
    // A cancelled picker answers with an empty list, which must not pass for an empty phone book.
    select.mockResolvedValueOnce([]);
    await expect(browserContacts.read()).rejects.toThrow();
  });

  test('a read fails with no phone book to read, and without the permission', async () => {
    inBrowser({});
    await expect(browserContacts.read()).rejects.toThrow();
    // Here a phone book exists, so it is the refused permission that fails the read.
    jest.mocked(readPhoneBook).mockResolvedValueOnce({ contacts: [], permission: 'denied' });
    await expect(browserContacts.read()).rejects.toThrow();
  });
});
