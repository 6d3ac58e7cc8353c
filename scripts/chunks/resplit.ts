import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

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

/** By this, `inPage.js` tells a script from a page that came in its place. */
const LAST_LINE = '\ndocument.currentScript.hasRun = true;\n';

/** The imports on everybody's way in, by the names of their files. */
const STEPS = {
  signIn: ['EnterPhone'],
  code: ['EnterOTP', ...BEHIND_SIGN_IN],
  home: ['HomeStack', 'Home', 'widgets', ...BEHIND_SIGN_IN],
};

/** The bundler's small runtime, the main script, and the modules that only some screens need. */
function readScripts(folder: string, page: string) {
  const scripts = readdirSync(folder).map((name) => {
    const code = readFileSync(path.join(folder, name), 'utf8');
    const isLazy = !page.includes(name) || COMMON_SCRIPT.test(name);
    return { code, isLazy, modules: readModules(code) };
  });
  const [runtime, main, ...others] = scripts
    .filter(({ isLazy }) => !isLazy)
    .toSorted((one, other) => one.modules.length - other.modules.length);
  if (!runtime || !main || runtime.modules.length > 0 || others.length > 0) {
    throw new Error('The page is to start with a runtime and one main script.');
  }
  const lazyModules = scripts.flatMap(({ isLazy, modules }) => (isLazy ? modules : []));
  return { runtime, main, lazyModules };
}

/** Two files that only define modules, and the ids of those that start the app. */
function cutMainScript(script: string) {
  const middle = script.indexOf('\n__d(', FIRST_SHARE * script.length) + 1;
  const end = script.search(FINAL_CALLS);
  if (end < middle) throw new Error('The main script is to end with the calls that start the app.');
  const starts = [...script.slice(end).matchAll(/\d+/g)].map(Number);
  return { halves: [script.slice(0, middle), script.slice(middle, end)], starts };
}

/** The page with our scripts in place of the bundler's tags. */
function withScripts(page: string, runtime: string, list: object) {
  const inPage = readFileSync(path.join(__dirname, 'inPage.js'), 'utf8').replace(COMMENTS, '');
  const script = `<script>${runtime}\nappChunks = ${JSON.stringify(list)};\n${inPage}</script>`;
  return page.replace(SCRIPT_TAGS, '').replace('</body>', () => `${script}</body>`);
}

/**
 * Expo puts whatever two screens share into one script that every start loads, which would grow
 * with each screen. This cuts the scripts anew, the lazy ones by who needs each module, and has the
 * page load them by `inPage.js`. Gives the addresses of the main ones.
 */
export function resplit(output: string, basePath: string) {
  const folder = path.join(output, SCRIPTS);
  const pageFile = path.join(output, 'index.html');
  const page = readFileSync(pageFile, 'utf8');
  const { runtime, main, lazyModules } = readScripts(folder, page);

  const names = new Map([...main.modules, ...lazyModules].flatMap(({ imports }) => [...imports]));
  function idOf(name: string) {
    const found = [...names].find(([, known]) => known === name);
    if (!found) throw new Error(`The import "${name}" is not in the build.`);
    return found[0];
  }
  const steps = Object.values(STEPS).map((step) => step.map(idOf));
  const chunks = planChunks(lazyModules, [...names.keys()], steps);

  const filesOf = (id: number) =>
    chunks.flatMap(({ importers }, index) => (importers.has(id) ? [index] : []));
  const filesNamed = (wanted: string[]) => [...new Set(wanted.map(idOf).flatMap(filesOf))];
  const imports = Object.fromEntries([...names.keys()].map((id) => [id, filesOf(id)]));
  const first = {
    signedOut: filesNamed(STEPS.signIn),
    signedIn: filesNamed(STEPS.home),
  };
  const english = filesNamed(['en']);
  const { halves, starts } = cutMainScript(main.code);

  rmSync(folder, { recursive: true });
  mkdirSync(folder);
  function save(definitions: string, prefix = '') {
    const code = definitions + LAST_LINE;
    const name = `${prefix}${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(path.join(folder, name), code);
    return name;
  }
  const list = {
    folder: `${basePath}/${SCRIPTS}`,
    main: halves.map((half) => save(half, 'main-')),
    english,
    starts,
    files: chunks.map(({ modules }, index) =>
      save(modules.map(({ code }) => code).join(''), english.includes(index) ? 'main-' : ''),
    ),
    imports,
    first,
  };
  writeFileSync(pageFile, withScripts(page, runtime.code, list));
  return list.main.map((name) => list.folder + name);
}
