import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { firstTextsOf } from './firstTexts';
import { readModules } from './modules';
import { planChunks } from './plan';

const SCRIPTS = '_expo/static/js/web/';
const SCRIPT_TAGS = /<script src="[^"]*" defer><\/script>/g;
const COMMON_SCRIPT = /^__common-/;

const FINAL_CALLS = /(\n__r\(\d+\);)+\s*$/;
const COMMENTS = /^ *\/\/.*\n/gm;

/** A little less than half: the first file is to arrive before the second, but only just. */
const FIRST_SHARE = 0.45;

const BEHIND_SIGN_IN = ['screenEffectGroups', 'ScreenOverlays'];

/** The imports on everybody's way in, by the names of their files. */
const STEPS = {
  signIn: ['EnterPhone'],
  code: ['EnterOTP', ...BEHIND_SIGN_IN],
  home: ['HomeStack', 'Home', 'widgets', ...BEHIND_SIGN_IN],
};

/** Two files that only define modules, and the ids of those that start the app. */
function cutMainScript(script: string) {
  const middle = script.indexOf('\n__d(', FIRST_SHARE * script.length) + 1;
  const end = script.search(FINAL_CALLS);
  const starts = [...script.slice(end).matchAll(/\d+/g)].map(Number);
  return { halves: [script.slice(0, middle), script.slice(middle, end)], starts };
}

/**
 * Expo puts whatever two screens share into one script that every start loads, which would grow
 * with each screen. This cuts the lazy scripts anew, by who needs each module.
 */
export function resplit(output: string, basePath: string) {
  const folder = path.join(output, SCRIPTS);
  const pageFile = path.join(output, 'index.html');
  const page = readFileSync(pageFile, 'utf8');

  const scripts = readdirSync(folder).map((name) => {
    const code = readFileSync(path.join(folder, name), 'utf8');
    const isLazy = !page.includes(name) || COMMON_SCRIPT.test(name);
    return { code, isLazy, modules: readModules(code) };
  });
  const names = new Map(
    scripts.flatMap(({ modules }) => modules.flatMap(({ imports }) => [...imports])),
  );
  function idOf(name: string) {
    const found = [...names].find(([, known]) => known === name);
    if (!found) throw new Error(`The import "${name}" is not in the build.`);
    return found[0];
  }
  const lazyScripts = scripts.filter(({ isLazy }) => isLazy);
  const chunks = planChunks(
    lazyScripts.flatMap(({ modules }) => modules),
    [...names.keys()],
    Object.values(STEPS).map((step) => step.map(idOf)),
  );

  for (const name of readdirSync(folder)) rmSync(path.join(folder, name));
  function save(code: string, prefix = '') {
    const name = `${prefix}${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(path.join(folder, name), code);
    return name;
  }
  const files = chunks.map(({ modules }) => save(modules.map(({ code }) => code).join('')));

  const filesOf = (id: number) =>
    chunks.flatMap(({ importers }, index) => (importers.has(id) ? [index] : []));
  const filesNamed = (wanted: string[]) => wanted.map(idOf).flatMap(filesOf);
  const imports = Object.fromEntries([...names.keys()].map((id) => [id, filesOf(id)]));
  const first = {
    signedOut: filesNamed(STEPS.signIn),
    signedIn: filesNamed(STEPS.home),
    hi: filesNamed(['hi']),
    en: filesNamed(['en']),
  };
  const main = scripts.find(({ isLazy, modules }) => !isLazy && modules.length > 0);
  const runtime = scripts.find(({ isLazy, modules }) => !isLazy && modules.length === 0);
  if (!main || !runtime) throw new Error('The build has no main script, or no runtime.');
  const signInCode = [main, ...first.signedOut.map((index) => chunks[index]!)]
    .flatMap(({ modules }) => modules.map(({ code }) => code))
    .join('');
  const firstTexts = `window.firstTexts=${JSON.stringify(firstTextsOf(signInCode))};\n`;
  const { halves, starts } = cutMainScript(firstTexts + main.code);
  const mainFiles = halves.map((half) => save(half, 'main-'));

  const address = `${basePath}/${SCRIPTS}`;
  const list = JSON.stringify({ folder: address, main: mainFiles, starts, files, imports, first });
  const inPage = readFileSync(path.join(__dirname, 'inPage.js'), 'utf8').replace(COMMENTS, '');
  const tags = [
    ...mainFiles.map((name) => `<script src="${address}${name}" defer></script>`),
    // A lazy script may run before the main one.
    `<script>${runtime.code}</script>`,
    `<script>appChunks = ${list};\n${inPage}</script>`,
  ].join('');
  writeFileSync(
    pageFile,
    page.replace(SCRIPT_TAGS, '').replace('</body>', () => `${tags}</body>`),
  );
}
