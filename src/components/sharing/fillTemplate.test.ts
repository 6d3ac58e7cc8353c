/*
 * Checks the filling of templates against a table of inputs and results, with "$" as the prefix
 * unless a row names another.
 */
import { fillTemplate } from './fillTemplate';

// The order of the keys matters: `user` before `userPhone` turns "$$userPhone" into "AshaPhone",
// the other order gives "98". Characters that are special in a replacement or a pattern count as
// plain text.
test.each<[template: unknown, values: object, filled: string, prefix?: string]>([
  ['$$name, $$name! $$Name $$other', { name: 'Asha' }, 'Asha, Asha! $$Name $$other'],
  ['$$a', { a: "$& $$ $` $'" }, "$& $$ $` $'"],
  ['$$greeting', { greeting: 'Hi $$name', name: 'Asha' }, 'Hi Asha'],
  ['$$userPhone', { user: 'Asha', userPhone: '98' }, 'AshaPhone'],
  ['$$userPhone', { userPhone: '98', user: 'Asha' }, '98'],
  ['$$a.b $$axb', { 'a.b': 1 }, '1 $$axb'],
  ['$$a $$b $$c', { a: 0, b: false, c: null }, '0 false null'],
  ['$$name:$$left', { name: 'Asha', ' ': ' ', '': ' ' }, 'Asha: left'],
  ['__mrp $$mrp', { mrp: 120 }, '120 $$mrp', '_'],
  [undefined, { a: 1 }, ''],
  [{ template: 'x' }, {}, ''],
])('%p with %p gives %p', (template, values, filled, prefix = '$') => {
  expect(fillTemplate(template, values, prefix)).toBe(filled);
});
