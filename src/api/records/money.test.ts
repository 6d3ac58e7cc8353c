/*
 * Checks that amounts sent as numbers or text become rupee strings without binary noise, with
 * unreadable input counting as 0.
 */
import { formatMoney, rupees, wholeRupees } from './money';

test.each([
  [199, '199'],
  ['199.00', '199'],
  ['99.50', '99.5'],
  [0.1 + 0.2, '0.3'],
  [149 - 99.9, '49.1'],
  [1.005, '1.01'],
  [-1.005, '-1.01'],
  [-0.001, '0'],
  ['free', '0'],
  [undefined, '0'],
])('%p is written %p', (amount, written) => {
  expect(formatMoney(amount)).toBe(written);
});

test('the minus stands before the rupee sign', () => {
  expect([rupees('12.50'), rupees(-40)]).toEqual(['₹12.5', '-₹40']);
});

test('whole rupees are cut off, but lose none to binary sums', () => {
  // 4.35 * 100 is 434.99999999999994 in binary, so cutting before rounding to paise would give
  // ₹434.
  expect([wholeRupees('199.90'), wholeRupees(4.35 * 100)]).toEqual(['₹199', '₹435']);
});
