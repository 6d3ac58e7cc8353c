import { writeFileSync } from 'node:fs';

import { getConfig } from 'expo/config';

import { demandRealBuild, runAloud } from './realBuild';

/** Makes what the update server hands out: the script, its assets, and the settings it runs with. */
export async function main() {
  demandRealBuild(process.env, ['UPDATES_URL']);
  const { exp } = getConfig('.', { isPublicConfig: true });
  const folder = `updates/${exp.runtimeVersion}`;

  runAloud(`expo export --platform android --output-dir "${folder}"`);
  writeFileSync(`${folder}/expoConfig.json`, JSON.stringify(exp));
  console.log(`The update stands in ${folder}/. Put that folder on the server at UPDATES_URL.`);
}
