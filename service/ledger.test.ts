/*
 * Checks how the ledger saves to its file and reads it back, with a small book of notes on real
 * files in the temporary folder. The cases cover a save with nothing to write, changes of several
 * kinds, and a file that can't be used.
 */
import { mkdtempSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { defineBook, Ledger } from './ledger';

type Notes = { rows: { text?: string }[] };

const notes = defineBook<Notes>('notes', () => ({ rows: [{ text: 'first' }] }));
/**
 * A new folder for each call keeps the cases apart and lets the last test look for the kept file
 * by listing the folder.
 */
const newFile = () => path.join(mkdtempSync(path.join(tmpdir(), 'ledger-')), 'ledger.json');

/**
 * The first save happens here, so a test that goes on with this ledger sees only what its own
 * changes cause.
 */
function savedLedger(file: string) {
  const ledger = new Ledger(file);
  ledger.open(notes);
  ledger.save();
  return ledger;
}

test('what only reads, or writes what stands there, turns nothing into text', () => {
  const ledger = savedLedger(newFile());
  // The spy starts after the first save, which would otherwise be counted. Writing 'first' over
  // 'first' must not mark the book as changed.
  const stringify = jest.spyOn(JSON, 'stringify');
  for (const row of ledger.open(notes).rows) row.text = 'first';
  ledger.save();
  expect(stringify).not.toHaveBeenCalled();
});

test.each<[string, (pages: Notes) => unknown, Notes['rows']]>([
  ['a field deep inside', ({ rows }) => rows.map((row) => (row.text = 'new')), [{ text: 'new' }]],
  ['a deleted field', ({ rows }) => delete rows[0]?.text, [{}]],
  ['a new row', ({ rows }) => rows.push({}), [{ text: 'first' }, {}]],
  ['a row taken out', ({ rows }) => rows.pop(), []],
])('%s is saved', (_what, change, rows) => {
  const file = newFile();
  const ledger = savedLedger(file);
  change(ledger.open(notes));
  ledger.save();
  // A second ledger reads the file afresh, so this compares what reached the disk and not what the
  // first one holds in memory.
  expect(new Ledger(file).open(notes)).toEqual({ rows });
});

test.each([
  ['of an older build', '{"notes":["old"]}'],
  ['of another edition', '{"edition":1,"books":{"notes":["old"]}}'],
  ['that is cut off', '{"edition":'],
])('a file %s is set aside with one line, and the first day begins', (_what, text) => {
  const file = newFile();
  writeFileSync(file, text);
  // Keeps the expected warning out of the test output while still recording it.
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});

  expect(new Ledger(file).open(notes)).toEqual({ rows: [{ text: 'first' }] });
  const [kept = ''] = readdirSync(path.dirname(file));
  expect(readFileSync(path.join(path.dirname(file), kept), 'utf8')).toBe(text);
  // Demands exactly one warning, and a kept name that begins with the file's own path and a dot.
  expect(warn.mock.calls).toEqual([[expect.stringContaining(`kept as ${file}.`)]]);
});
