import { spawn } from 'node:child_process';
import { setTimeout as sleep } from 'node:timers/promises';

import { startService } from '../service/server';
import { readSettings } from '../src/platform/settings/readSettings';
import { ledgerFileFor, readPort } from './port';

async function untilItAnswers(address: string) {
  while (!(await fetch(address).catch(() => false))) await sleep(500);
}

export async function main() {
  readSettings(process.env);
  const port = readPort(process.env.PORT);
  const devPort = port + 1;
  const devOrigin = `http://localhost:${devPort}`;
  const { origin } = await startService({ port, ledgerFile: ledgerFileFor(port), devOrigin });

  // Only for this machine: the dev server shows the build's settings to whoever asks.
  spawn(`expo start --localhost --port ${devPort}`, {
    shell: true,
    stdio: 'inherit',
    // One bundle: after a fast refresh, a screen bundled on demand can miss its modules.
    env: { ...process.env, LOCAL_SERVICE_URL: origin, EXPO_NO_METRO_LAZY: '1' },
  }).on('close', (code) => process.exit(code ?? 1));

  await untilItAnswers(devOrigin);
  console.log(`The phone page: ${origin}/   The app alone, with fast refresh: ${devOrigin}/`);
}
