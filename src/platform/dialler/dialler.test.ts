/*
 * Checks dial while every attempt to open a link fails: blank or missing numbers open nothing, and
 * no failure reaches the caller.
 */
import { links } from '../links';
import { dial } from '.';

test.each([
  ['9876543210', ['tel:9876543210']],
  ['+919876543210', ['tel:+919876543210']],
  [' ', []],
  [null, []],
  [undefined, []],
])('dialling %p opens %p, also on a tablet without a dialler', (number, opened) => {
  const openURL = jest.spyOn(links, 'openURL').mockRejectedValue(new Error('No dialler'));
  dial(number);
  expect(openURL.mock.calls.flat()).toEqual(opened);
});
