/*
 * Reads remote settings from the local service and keeps them in memory and in storage. In a build
 * that isn't local nothing is fetched, so `getText` has only its fallback to give.
 */
import { isLocalBuild, localOrigin } from '../settings';
import { getData, setData } from '../storage';
import type { RemoteSettings } from './types';

type Values = Record<string, unknown>;

let active: Values | undefined;
let fetching: Promise<void> | undefined;

async function fetchFromLocalService() {
  // The last run's values serve until the service answers, and when it doesn't.
  active ??= await getData<Values>('remoteSettings');
  const reply = await fetch(`${localOrigin}/_local/remote-settings`);
  if (!reply.ok) throw new Error(`The remote settings answered ${reply.status}.`);
  // Replaces the whole record, so a key that the service has dropped is gone at once.
  active = await reply.json();
  await setData('remoteSettings', active);
}

export const remoteSettings: RemoteSettings = {
  async fetchAndActivate() {
    if (!isLocalBuild) return;
    // Calls during a fetch share its promise. It is cleared after a failure too, so the next call
    // tries again.
    await (fetching ??= fetchFromLocalService().finally(() => (fetching = undefined)));
  },
  getText: (key) => String(active?.[key] ?? ''),
};
