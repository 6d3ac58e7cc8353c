/*
 * Checks how the ladder's texts become dates, bold words and term lines, and how a target's
 * percentage is worked out.
 */
import { percentageOf } from '@/api/records/ladder';

import {
  formatLadderDate,
  termLines,
  withBoldNumbers,
  withMarkedWords,
  type Word,
} from './wording';

const boldIn = (words: Word[]) => words.filter(({ isBold }) => isBold).map(({ text }) => text);

test.each([
  ['2024-03-31', 'मार्च 31'],
  ['2024-09-01', 'सितंबर 1'],
  ['next month', ''],
  [null, ''],
])('%s is written "%s"', (day, written) => expect(formatLadderDate(day)).toBe(written));

// The double space makes an empty word, which Number() would read as 0, so it must be kept from
// counting as bold.
test('numbers stand out in the header, amounts do not', () => {
  expect(boldIn(withBoldNumbers('Earn  500 or ₹500 more'))).toEqual(['500']);
});

test.each([
  ['Sold **12 orders** last', ['12', 'orders']],
  ['**One** and **never closed', ['One', 'never', 'closed']],
  [null, []],
])('the bold words of "%s"', (point, bold) => expect(boldIn(withMarkedWords(point))).toEqual(bold));

// A real line break stays inside its line, while a backslash followed by an "n" splits. The last
// one leaves an empty line.
test.each([
  ['a\nb \\n * c\\n', ['a\nb', '• c', '']],
  [7, ['']],
])('the terms %j', (tnc, lines) => {
  const written = termLines(tnc).map(({ text, isBullet }) => (isBullet ? `• ${text}` : text));
  expect(written).toEqual(lines);
});

// A target of 0 counts as reached, but a missing number on either side gives 0.
test.each([
  [3, 12, 25],
  [0, 0, 100],
  [null, 12, 0],
  [3, null, 0],
])('%s of %s is %d per cent', (current_state, target, percentage) => {
  expect(percentageOf({ current_state, target })).toBe(percentage);
});
