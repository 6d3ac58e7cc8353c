/*
 * Pins down the address rules, the validators beneath them and the reading of coordinates, mostly
 * as tables of input and expected result. An address case changes one or two fields of a valid
 * address, and the keys of errorObj tell which fields failed.
 */
import { lengthValidator, numberValidator } from '@/behaviour/validators';

import {
  checkSpecialCharacters,
  faultsOf,
  normaliseAddressLine,
  validateAddress,
  validationJSON,
} from './addressRules';
import { readPoint } from './coordinates';

/**
 * The case without a change shows that this passes, and so that a landmark may be absent.
 */
const address = {
  address1: 'H. No. 12/3, D-2',
  address2: 'सदर बाज़ार',
  pincode: '122001',
  city: 'Gurugram',
};

// The lines fail for different reasons: digits alone, a barred sign, nothing but blanks. Where two
// fields fail, pincode stands before city because ADDRESS_FIELDS has them in that order.
test.each([
  [{}, []],
  [{ address1: '1234567' }, ['address1']],
  [{ address1: 'House #12' }, ['address1']],
  [{ address1: '       ' }, ['address1']],
  [{ address2: '' }, ['address2']],
  [{ landmark: '12' }, ['landmark']],
  [{ city: 'Mu', pincode: '1220.1' }, ['pincode', 'city']],
  [{ city: undefined, pincode: '12200a' }, ['pincode', 'city']],
])('an address with %j is wrong in %j', (change, wrong) => {
  const { isValid, errorObj } = validateAddress(validationJSON, { ...address, ...change });
  expect(Object.keys(errorObj)).toEqual(wrong);
  expect(isValid).toBe(wrong.length === 0);
});

test('a field without a rule is not checked', () => {
  expect(validateAddress({ city: validationJSON.city }, { city: 'Alwar' }).isValid).toBe(true);
});

test('the faults of a line come in order', () => {
  expect(faultsOf('address1', '123')).toEqual(['digitsOnly', 'length']);
});

test('a line may hold five kinds of punctuation, a pincode none', () => {
  // Each sign is put between two ones, since the check trims its value and would lose a blank at
  // the edge.
  const punctuation = [...'!"#$%&\'()*+,-./:;<=>?@[\\]^_`{|}~ ©π✓'];
  const allowed = (field?: 'pincode') =>
    punctuation.filter((sign) => !checkSpecialCharacters(`1${sign}1`, field)).join('');
  expect(allowed()).toBe(',-./\\ ');
  expect(allowed('pincode')).toBe('');
});

// Blanks shrink to one, the ends are trimmed, and then a single comma goes from each end. That is
// why the first result keeps the blank before its last comma, and the second keeps one comma on
// either side.
test.each([
  ['  ,Gali  4 ,', 'Gali 4 '],
  [',,a\n\tb,, ', ',a b,'],
])('the line %j is sent as %j', (typed, sent) => {
  expect(normaliseAddressLine(typed)).toBe(sent);
});

test('numbers are measured as text, and nothing never fits', () => {
  expect([lengthValidator(12345, 5, 5), numberValidator('0012', 4, 4)]).toEqual([true, true]);
  expect([lengthValidator('', 0, 10), numberValidator('1e10', 4, 4)]).toEqual([false, false]);
});

// Zero is a real coordinate, as a number and as text, while null and the empty text are absent
// ones. A latitude of 91 is past the pole.
test.each([
  ['28.4', 77, { latitude: 28.4, longitude: 77 }],
  [0, '0', { latitude: 0, longitude: 0 }],
  [null, null, undefined],
  ['', 77, undefined],
  [91, 77, undefined],
  [28, 'east', undefined],
])('the point at %j, %j is %j', (lat, lng, point) => {
  expect(readPoint(lat, lng)).toEqual(point);
});
