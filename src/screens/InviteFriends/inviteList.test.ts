/*
 * Pins down which phone numbers make it into the invite list, and the order in which the entries
 * are shown.
 */
import { cleanContacts, inOrder } from './inviteList';

// Only "+91" and one leading 0 are cut off. A bare 91 stays and makes twelve digits, brackets are
// not removed, 0987654321 shrinks to nine digits, and the last number becomes Asha's, who is a
// customer already.
test.each([
  ['+91 98765-43210', ['9876543210']],
  ['09876543210', ['9876543210']],
  ['919876543210', []],
  ['(98765) 43210', []],
  ['0987654321', []],
  ['+91 90000 00101', []],
])('%s is listed as %j', (number, listed) => {
  const customer = { key: '1', name: 'Asha', number: '9000000101' };
  const cleaned = cleanContacts([{ key: 'a', name: 'Ram', number }], [], [customer]);
  expect(cleaned.map((entry) => entry.number)).toEqual(listed);
});

test('the invited come first, and capitals before small letters', () => {
  const entries = ['anil', 'मीना', 'Zoya', 'zubin', 'Bina'].map((name) => ({
    key: name,
    name,
    number: '',
    isInvited: name === 'zubin',
  }));
  expect(inOrder(entries).map(({ name }) => name)).toEqual([
    'zubin',
    'Bina',
    'Zoya',
    'anil',
    'मीना',
  ]);
});
