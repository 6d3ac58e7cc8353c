/*
 * Checks what address and what ratio come out of loose input, and the fallback for input that
 * holds none.
 */
import { readPictureAddress, safeRatio } from './pictures';

test.each([
  ['https://img.example/a.png', 'https://img.example/a.png'],
  ['{"file":{"response":{"url":"https://img.example/b.png"}}}', 'https://img.example/b.png'],
  ['{"file":{"response":{"url":7}}}', ''],
  ['{"file":null}', ''],
  ['{broken', ''],
  [null, ''],
])('the picture of %s is "%s"', (link, address) => {
  expect(readPictureAddress(link)).toBe(address);
});

// -720 / -360 is 2, so only the check of the width itself brings the fallback there.
test.each([
  [720, 360, 2],
  ['400', '100', 4],
  [0, 360, 1.5],
  [720, 0, 1.5],
  [-720, -360, 1.5],
  [undefined, 'tall', 1.5],
])('%p by %p has the ratio %p in a widget whose own is 1.5', (width, height, ratio) => {
  expect(safeRatio(width, height, 1.5)).toBe(ratio);
});
