/*
 * Turns the PORT setting into a checked number and gives each port a ledger file of its own.
 */
import { LOCAL_SERVICE_PORT } from '../src/platform/settings/manifest';

export function readPort(text: string | undefined): number {
  if (!text) return LOCAL_SERVICE_PORT;
  const port = Number(text);
  // The digits are tested on the text itself, because Number reads '0x50' as 80.
  if (!/^\d+$/.test(text) || port < 1 || port > 65535) {
    throw new Error(`PORT must be a whole number from 1 to 65535, not "${text}".`);
  }
  return port;
}

export const ledgerFileFor = (port: number) => `.local/ledger-${port}.json`;
