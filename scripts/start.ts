/*
 * Builds the browser app, serves it with the local service on the chosen port, and prints how to
 * sign in.
 */
import { leaderPhones } from '../service/neighbourhood/leaderPhones';
import { startService } from '../service/server';
import { buildBrowserApp } from './build';
import { ledgerFileFor, readPort } from './port';

export async function main() {
  // Read before the build, so a wrong PORT fails at once.
  const port = readPort(process.env.PORT);
  await buildBrowserApp();
  const { origin } = await startService({ port, ledgerFile: ledgerFileFor(port) });

  console.log(`
Pelorin's leader app runs at ${origin}/
Sign in with ${leaderPhones.approved} (an approved leader), ${leaderPhones.newcomer} (a new one), or any number listed on that page.
The SMS with the one-time code appears there too, beside the phone.`);
}
