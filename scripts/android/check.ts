/*
 * Builds the Android project and its bundle twice, without vendor keys and with all of them, and
 * asserts what each build contains. For each build it generates a project in its own folder, asks
 * the linkers which packages they would link, and reads the bundled modules from the source map.
 * The vendors' libraries and traces must be absent from the first and present in the second.
 * Permissions, manifest entries, the activity and the public config are then checked alike in
 * both.
 */
import assert from 'node:assert/strict';
import { copyFileSync, mkdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { run } from '../shell';
import { NEVER_LINKED, type Vendor, VENDORS } from './vendors';

const SIGNING_PASSWORD = 'made-up-signing-password';

/** A real build with push, and without any vendor. */
const PLAIN = {
  APP_ENV: 'production',
  BASE_URL: 'https://api.example.com',
  STATIC_PAGE_URL: 'https://pages.example.com',
  PUBLIC_SITE_URL: 'https://www.example.com',
  MEDIA_UPLOAD_URL: 'https://media.example.com',
  APPLINKS_BASE_URL: 'https://applinks.example.com',
  APPLINKS_SECRET: 'made-up',
  APPLINK_PREFIX: 'https://link.example.com/',
  LEGACY_BRANCH_PREFIX: 'https://old.example.com/',
  REGISTRATION_FEE_SKU_ID: 'fee',
  PUSH_SERVICE_FILE: path.resolve('.local/google-services.json'),
  UPDATES_URL: 'https://updates.example.com/manifest',
  UPDATES_CERTIFICATE_FILE: path.resolve('.local/updates.pem'),
  MAPS_API_KEY: 'made-up-maps-key',
  ANDROID_KEYSTORE_PASSWORD: SIGNING_PASSWORD,
};

/**
 * Several of these values are searched for in TRACES, so a change here needs the same change
 * there.
 */
const MADE_UP_KEYS = {
  PAYMENT_CLIENT_ID: 'made-up-client',
  ENABLE_ANALYTICS: 'true',
  ENGAGEMENT_ACCOUNT_ID: 'made-up-account',
  ENGAGEMENT_TOKEN: 'made-up-token',
  ADVERTISING_APP_ID: '1234567890',
  ADVERTISING_CLIENT_TOKEN: 'made-up-client-token',
  CRASH_REPORTS_KEY: '0'.repeat(32),
  ENABLE_STORE_UPDATES: 'true',
};

const ACTIVITY = 'app/src/main/java/com/pelorin/leader/MainActivity.kt';

/** What each vendor leaves in the generated project. */
const TRACES = [
  ['build.gradle', "clientId = 'made-up-client'"],
  ['build.gradle', 'maven.juspay.in'],
  [ACTIVITY, 'onRequestPermissionsResult'],
  ['app/build.gradle', 'com.google.firebase.crashlytics'],
  ['app/src/main/AndroidManifest.xml', 'made-up-account'],
  ['app/src/main/AndroidManifest.xml', 'com.google.android.gms.permission.AD_ID'],
  ['app/src/main/AndroidManifest.xml', 'AutoLogAppEventsEnabled" android:value="true"'],
  ['app/src/main/AndroidManifest.xml', 'CustomTabActivity" tools:node="remove"/>'],
  ['app/src/main/res/values/strings.xml', 'made-up-client-token'],
] as const;

/**
 * The dot and the end mark bind the whole last part of the name: ACCESS_FINE_LOCATION passes, and
 * a permission outside this list fails the check.
 */
const USED_PERMISSIONS =
  /\.(INTERNET|CAMERA|AD_ID|ACCESS_\w+_LOCATION|READ_CONTACTS|\w+_EXTERNAL_STORAGE|READ_MEDIA_(IMAGES|VISUAL_USER_SELECTED))$/;

/**
 * Packages that are checked on one side alone: this one in the bundle, the next in the project.
 */
const SCRIPT_ONLY = ['@bugsnag/expo'];
const NATIVE_ONLY = ['@clevertap/clevertap-expo-plugin'];

type Environment = Record<string, string>;

/**
 * A failed command stops the check with all that it printed.
 */
async function outputOf(command: string, environment: Environment) {
  const { ok, output } = await run(command, environment);
  assert(ok, `${command}\n${output}`);
  return output;
}

/** Generates the project in a folder of its own, so that a colleague's `android/` stays as it is. */
async function generateProject(folder: string, environment: Environment) {
  // Leftovers of an earlier run could pass for generated files.
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const name of ['src', 'scripts', 'node_modules']) {
    // The target is made absolute, since a relative one would be looked up from the link's own
    // folder.
    symlinkSync(path.resolve(name), path.join(folder, name));
  }
  // Copied, not linked: prebuild may rewrite package.json, and through a link it would change the
  // real one.
  for (const name of ['package.json', 'app.config.ts']) copyFileSync(name, path.join(folder, name));
  await outputOf(`expo prebuild ${folder} --platform android --no-install`, environment);
  // The caller gets a reader for the generated files, with paths counted from `android`.
  return (file: string) => readFileSync(path.join(folder, 'android', file), 'utf8');
}

/** Asks both linkers as the generated `settings.gradle` has Gradle ask them. */
async function linkedPackages(settingsGradle: string) {
  async function ask(command: string, exclusion: RegExp) {
    // Gradle's list is parted by commas and the command's by spaces: `'a', 'b'` becomes `'a' 'b'`.
    const names = exclusion.exec(settingsGradle)?.[1]?.replaceAll(',', '');
    const line = `expo-modules-autolinking ${command} --platform android --json --exclude ${names}`;
    return JSON.parse(await outputOf(line, {}));
  }
  // The two linkers answer in different shapes: here the package names are the keys of a record,
  // below they are a field of each module.
  const { dependencies } = await ask('react-native-config', /\['--exclude', (.+)\]/);
  const { modules } = await ask('resolve', /expoAutolinking\.exclude = \[(.+)\]/);
  const expoModules = modules.map(({ packageName }: { packageName: string }) => packageName);
  return [...Object.keys(dependencies), ...expoModules];
}

/** Bundles with the command that Gradle runs, for Android's script engine. */
async function bundledFiles(bundle: string, environment: Environment): Promise<string[]> {
  await outputOf(
    'expo export:embed --platform android --dev false --bytecode ' +
      `--entry-file ${path.resolve('scripts/android/wholeApp.ts')} ` +
      `--bundle-output ${bundle} --sourcemap-output ${bundle}.map`,
    environment,
  );
  // Bytecode doesn't tell which modules went in, but the source map lists their files.
  return JSON.parse(readFileSync(`${bundle}.map`, 'utf8')).sources;
}

async function checkBuild(name: string, environment: Environment, vendors: Vendor[]) {
  const read = await generateProject(`.local/android/${name}`, environment);
  const linked = await linkedPackages(read('settings.gradle'));
  const files = await bundledFiles(`.local/android/${name}.bundle`, environment);
  // The slashes on both sides keep a library from being found through another whose name merely
  // begins the same.
  const isBundled = (library: string) =>
    files.some((file) => file.includes(`/node_modules/${library}/`));

  const wanted = vendors.flatMap(({ packages }) => packages);
  // All vendors' packages are gone through in both builds, so the plain one proves their absence.
  // Those never linked are tested along with them, and are expected only if a given vendor lists
  // them.
  for (const library of [...VENDORS.flatMap(({ packages }) => packages), ...NEVER_LINKED]) {
    const isWanted = wanted.includes(library);
    if (!SCRIPT_ONLY.includes(library)) {
      assert.equal(linked.includes(library), isWanted, `${name}: ${library} in the project`);
    }
    if (!NATIVE_ONLY.includes(library)) {
      assert.equal(isBundled(library), isWanted, `${name}: ${library} in the bundle`);
    }
  }
  for (const [file, trace] of TRACES) {
    // All or nothing: with any vendor given, every trace is expected, so a build with just some of
    // the vendors would fail here.
    assert.equal(read(file).includes(trace), vendors.length > 0, `${name}: ${trace} in ${file}`);
  }

  const manifest = read('app/src/main/AndroidManifest.xml');
  for (const [tag, permission = ''] of manifest.matchAll(
    /<uses-permission android:name="(.+?)".*/g,
  )) {
    // A tag marked "remove" takes a permission away that a library would bring, so it isn't a
    // request. The pattern above reads to the end of the line to catch that mark.
    if (!tag.includes('"remove"')) assert.match(permission, USED_PERMISSIONS);
  }
  assert.match(manifest, /android:allowBackup="false"/);
  assert.match(manifest, /made-up-updates-certificate/);
  assert.match(manifest, /made-up-maps-key/);
  assert.match(manifest, /@drawable\/notification_icon/);
  assert.doesNotMatch(manifest, /FcmMessageListenerService/);
  assert.match(read('gradle.properties'), /^org\.gradle\.jvmargs=-Xmx4g .*=1536m$/m);
  assert.match(read('build.gradle'), /force\(.*facebook-android-sdk:18\.3\.0.*-auth:21\.5\.0'\)/);
  assert.match(read('app/build.gradle'), /release \{\s+signingConfig signingConfigs\.upload/);

  const activity = read(ACTIVITY);
  assert.match(activity, /savedInstanceState != null .+\) null else intent\.data$/m);
  assert.match(activity, /fun onNewIntent\([^}]+ExpoLinkingModule\.initialURL = it \}/);
  // The activity assigns this field by name, so an update of the library that renames it or makes
  // it read-only should fail here and not in Gradle.
  const linking = 'node_modules/expo-linking/android/src/main/java/expo/modules/linking';
  assert.match(readFileSync(`${linking}/ExpoLinkingModule.kt`, 'utf8'), /var initialURL: Uri\?/);

  const config = await outputOf('expo config --type public --json', environment);
  // Only `extra` is searched for the maps key and local paths; the password below is looked for in
  // the whole public config.
  const shipped = JSON.stringify(JSON.parse(config).extra);
  assert.doesNotMatch(shipped, /made-up-maps-key|\.local/, 'The browser build would show it.');
  assert(
    !(config + read('app/build.gradle')).includes(SIGNING_PASSWORD),
    'The password would ship.',
  );
}

/** With its keys each vendor's library is in the generated project and the bundle; without, in neither. */
export async function main() {
  // Both files must exist before the first build, whose settings name them. The certificate's text
  // is what checkBuild later looks for in the manifest.
  mkdirSync('.local', { recursive: true });
  writeFileSync(PLAIN.PUSH_SERVICE_FILE, '{}');
  writeFileSync(PLAIN.UPDATES_CERTIFICATE_FILE, 'made-up-updates-certificate');
  await checkBuild('plain', PLAIN, []);
  await checkBuild('vendors', { ...PLAIN, ...MADE_UP_KEYS }, VENDORS);
}
