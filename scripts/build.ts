/*
 * Exports the browser app with Expo, has its scripts cut anew, and puts compressed copies beside
 * the text files. A fingerprint of the settings and sources decides whether any of this is needed:
 * it is compared with the one that the last whole build left in `version.json`. The steps depend
 * on their order, since `resplit` replaces the scripts and rewrites the page, the build's tag then
 * goes into that page, and only finished files may be compressed.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

import { readSettings } from '../src/platform/settings/readSettings';
import { linkedVendors } from './android/vendors';
import { resplit } from './chunks/resplit';
import { run } from './shell';

const OUTPUT = 'dist';
const VERSION_FILE = path.join(OUTPUT, 'version.json');
/**
 * Whatever can change the built app has to be under one of these, or the old build is kept. Each
 * must exist, as `statSync` throws otherwise. The lock file stands for the installed packages.
 */
const SOURCES = [
  'src',
  'public',
  'scripts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];
const AS_TEXT = {
  params: {
    [constants.BROTLI_PARAM_MODE]: constants.BROTLI_MODE_TEXT,
    [constants.BROTLI_PARAM_LGBLOCK]: 24,
  },
};

function filesUnder(place: string): string[] {
  if (!statSync(place).isDirectory()) return [place];
  // Sorted, because the fingerprint depends on the order in which files are read.
  return readdirSync(place)
    .sort()
    .flatMap((name) => filesUnder(path.join(place, name)));
}

function fingerprint(settings: object): string {
  const hash = createHash('sha1').update(JSON.stringify(settings));
  // Tests are not part of the app, so changing one causes no new build.
  const files = SOURCES.flatMap(filesUnder).filter((file) => !file.includes('.test.'));
  // The path is hashed along with the content, so a renamed file counts as a change.
  for (const file of files) hash.update(file).update(readFileSync(file));
  return hash.digest('hex').slice(0, 12);
}

/**
 * Without a version file this is undefined, which equals no fingerprint, and so the app is built.
 */
function lastBuild(): string | undefined {
  return existsSync(VERSION_FILE)
    ? JSON.parse(readFileSync(VERSION_FILE, 'utf8')).build
    : undefined;
}

async function compressAhead(file: string) {
  const content = await readFile(file);
  await writeFile(`${file}.br`, await promisify(brotliCompress)(content, AS_TEXT));
  await writeFile(`${file}.gz`, await promisify(gzip)(content, { level: 9 }));
}

async function addToHead(tags: string) {
  const file = path.join(OUTPUT, 'index.html');
  const page = await readFile(file, 'utf8');
  // The tags come from a function because `replace` would give `$` a special meaning in a plain
  // string.
  await writeFile(
    file,
    page.replace('</head>', () => `${tags}</head>`),
  );
}

/** Builds the browser app into dist/, unless its sources and settings are unchanged. */
export async function buildBrowserApp() {
  const settings = readSettings(process.env);
  // The browser links no vendor, but Expo reads their settings all the same.
  linkedVendors(process.env);
  const build = fingerprint(settings);
  if (lastBuild() === build) return;

  console.log('Building the browser app…');
  // `/shop/` becomes `/shop`, and `/` becomes empty: `resplit` puts its own slash after it.
  const basePath = settings.WEB_BASE_PATH.replace(/\/$/, '');
  const { ok, output } = await run(`expo export --platform web --output-dir ${OUTPUT}`, {
    EXPO_BASE_PATH: basePath,
    BROWSER_BUILD: 'true',
    // Exports as plain fields: a getter for each makes the script a sixth longer, and slower.
    EXPO_UNSTABLE_LIVE_BINDINGS: 'false',
  });
  if (!ok) throw new Error(`${output}\nThe browser app could not be built.`);

  const mainScripts = resplit(OUTPUT, basePath);
  await addToHead(`<meta name="build" content="${build}">`);
  const texts = filesUnder(OUTPUT).filter((file) => /\.(js|css|html|svg)$/.test(file));
  await Promise.all(texts.map(compressAhead));
  // A running app fetches these before it reloads.
  const files = mainScripts.map((address) => ({
    address,
    bytes: statSync(path.join(OUTPUT, address.slice(basePath.length))).size,
  }));
  // Written last: it says that the build is whole.
  await writeFile(VERSION_FILE, JSON.stringify({ build, files }));
}

export async function main() {
  await buildBrowserApp();
  console.log(`The browser app stands in ${OUTPUT}/.`);
}
