import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { firstTextsOf } from './firstTexts';
import { readModules } from './modules';
import { planChunks } from './plan';

const SCRIPTS = '_expo/static/js/web/';
const COMMON_SCRIPT_TAG = /<script src="[^"]*\/__common-\w+\.js" defer><\/script>/;

const BEHIND_SIGN_IN = ['screenEffectGroups', 'ScreenOverlays'];

/** The imports on everybody's way in, by the names of their files. */
const STEPS = {
  signIn: ['EnterPhone'],
  code: ['EnterOTP', ...BEHIND_SIGN_IN],
  home: ['HomeStack', 'Home', 'widgets', ...BEHIND_SIGN_IN],
};

/**
 * Expo puts whatever two screens share into one script that every start loads, which would grow
 * with each screen. This cuts the lazy scripts anew, by who needs each module.
 */
export function resplit(output: string, basePath: string) {
  const folder = path.join(output, SCRIPTS);
  const pageFile = path.join(output, 'index.html');
  const page = readFileSync(pageFile, 'utf8').replace(COMMON_SCRIPT_TAG, '');

  const scripts = readdirSync(folder).map((name) => ({
    file: path.join(folder, name),
    isLazy: !page.includes(name),
    modules: readModules(readFileSync(path.join(folder, name), 'utf8')),
  }));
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

  for (const { file } of lazyScripts) rmSync(file);
  const files = chunks.map(({ modules }) => {
    const code = modules.map((module) => module.code).join('');
    const name = `${createHash('md5').update(code).digest('hex')}.js`;
    writeFileSync(path.join(folder, name), code);
    return name;
  });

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
  const [main] = scripts.filter(({ isLazy, modules }) => !isLazy && modules.length > 0);
  if (!main) throw new Error('The build has no main script.');
  const signInCode = [main, ...first.signedOut.map((index) => chunks[index]!)]
    .flatMap(({ modules }) => modules.map(({ code }) => code))
    .join('');
  const firstTexts = `window.firstTexts=${JSON.stringify(firstTextsOf(signInCode))};\n`;
  writeFileSync(main.file, firstTexts + readFileSync(main.file, 'utf8'));

  const list = JSON.stringify({ folder: `${basePath}/${SCRIPTS}`, files, imports, first });
  writeFileSync(pageFile, page.replace('</body>', `<script>appChunks = ${list}</script></body>`));
}
