/*
 * Turns a bad environment or a failed shell command into an exception, so that a script which
 * calls these stops there.
 */
import { spawnSync } from 'node:child_process';

import { readSettings } from '../../src/platform/settings/readSettings';
import { type Environment, isRealBuild, linkedVendors } from './vendors';

/** What leaders get must not be a local build: every phone would ask localhost. */
export function demandRealBuild(environment: Environment, further: string[]) {
  if (!isRealBuild(environment)) {
    throw new Error('APP_ENV must name a real environment, such as "production".');
  }
  readSettings(environment);
  // Called only for its errors; the list it returns is dropped.
  linkedVendors(environment);
  const missing = further.find((name) => !environment[name]);
  if (missing) throw new Error(`${missing} is missing.`);
}

export function runAloud(command: string, cwd = '.') {
  const { status } = spawnSync(command, { cwd, shell: true, stdio: 'inherit' });
  // A command killed by a signal has the status null and fails here too.
  if (status !== 0) throw new Error(`"${command}" failed: see the lines above.`);
}
