/*
 * Tries `planChunks` on a small app of three screens, written as the bundler would write it and
 * read by `readModules`.
 */
import { readModules } from './modules';
import { planChunks } from './plan';

/**
 * Far above the cost of a request, so joining never pays where a screen would load this in vain.
 */
const heavy = 'x'.repeat(100_000);
const define = (id: number, dependencies: string, body = '') =>
  `__d(function(){${body}},${id},${dependencies});\n`;

const SIGN_IN = 1;
const HOME = 2;
const STORY = 3;

/**
 * Modules 12 and 13 need each other, so the walk must stop at what it has seen. Number 99 isn't
 * defined here and is passed over. The body of 10 holds a line that looks like a definition's end.
 */
const modules = readModules(
  define(SIGN_IN, '[10,99]') +
    define(
      HOME,
      '{"0":10,"1":11,"2":3,"paths":{"3":"/app/Story-ab12.js"}}',
      'r(d[9])(d[2],d.paths)',
    ) +
    define(STORY, '[11,12,null]') +
    define(10, '[]', 'f(1,2,[3]);\nbutton') +
    define(11, '[]', heavy) +
    define(12, '[13]', heavy) +
    define(13, '[12]'),
);

test.each([
  ['sign-in', SIGN_IN, [SIGN_IN, 10], [11, 12]],
  ['Home', HOME, [HOME, 10, 11], [12]],
  ['a story', STORY, [STORY, 11, 12, 13], []],
])('%s loads all it needs, and no heavy module of another', (_name, entry, needed, foreign) => {
  const loaded = planChunks(modules, [SIGN_IN, HOME, STORY])
    .filter((chunk) => chunk.importers.has(entry))
    .flatMap((chunk) => chunk.modules.map(({ id }) => id));

  expect(loaded).toEqual(expect.arrayContaining(needed));
  expect(loaded.filter((id) => (foreign as number[]).includes(id))).toEqual([]);
});

test('what lies on the way in is not cut up for the screens behind it', () => {
  const atHome = planChunks(modules, [SIGN_IN, HOME, STORY], [[SIGN_IN], [HOME]])
    .filter((chunk) => chunk.importers.has(HOME))
    .map((chunk) => chunk.modules.map(({ id }) => id));

  // Module 11 stays with Home though the story needs it too, as only the steps cut here. Both
  // steps need 10, so it stands apart.
  expect(atHome).toEqual([[HOME, 11], [10]]);
});
