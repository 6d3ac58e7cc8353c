import { getText, isSaved, setText } from '@/platform/storage';
import { updates } from '@/platform/updates';
import type { DownloadProgress, NewerBuild } from '@/platform/updates/types';

import { downloadBuild } from './download';
import { areUpdatesHeld } from './holdUpdates';

export type UpdateWatcher = {
  onDownloadStart(): void;
  onProgress(progress: DownloadProgress): void;
  /** However it ended. A restart waits for this. */
  onDownloadEnd(): Promise<void>;
  /** No restart follows the download. */
  onStay(): void;
};

/** "putOff": a newer build waits for a better moment. */
export type UpdateOutcome = 'none' | 'putOff' | 'restarting';

let watcher: UpdateWatcher | undefined;
let isDownloading = false;
let downloadedBuild: string | undefined;
let failedBuild: string | undefined;

export function watchUpdates(given: UpdateWatcher) {
  watcher = given;
  return () => void (watcher = undefined);
}

async function download(build: NewerBuild) {
  isDownloading = true;
  watcher?.onDownloadStart();
  try {
    await downloadBuild(build, (progress) => watcher?.onProgress(progress));
    downloadedBuild = build.id;
  } catch (error) {
    failedBuild = build.id;
    throw error;
  } finally {
    isDownloading = false;
    await watcher?.onDownloadEnd();
  }
}

async function install(build: NewerBuild, isGoodMoment: () => boolean): Promise<UpdateOutcome> {
  const mayGoOn = () => isGoodMoment() && !areUpdatesHeld();
  if (isDownloading || !mayGoOn()) return 'putOff';
  let outcome: UpdateOutcome = 'none';
  try {
    if (build.id !== downloadedBuild) await download(build);
    outcome = await restartFor(build, mayGoOn);
    return outcome;
  } finally {
    if (outcome !== 'restarting') watcher?.onStay();
  }
}

async function restartFor(build: NewerBuild, mayGoOn: () => boolean): Promise<UpdateOutcome> {
  // The modal closes before the end, so the leader may have begun something.
  if (!mayGoOn()) return 'putOff';
  await setText('restartedForBuild', build.id);
  // A device that keeps nothing would lose the session, and restart for ever.
  if (!isSaved('restartedForBuild')) return 'none';
  await updates.restart();
  return 'restarting';
}

/** Tries each build once: a page that stays cached, or a bad network, must not lock the leader out. */
export async function updateByItself(isGoodMoment: () => boolean): Promise<UpdateOutcome> {
  try {
    const build = await updates.findNewerBuild();
    const triedBuilds = [failedBuild, await getText('restartedForBuild')];
    return build && !triedBuilds.includes(build.id) ? await install(build, isGoodMoment) : 'none';
  } catch {
    return 'none';
  }
}

/** At the leader's wish, so as often as asked. False when the app stays as it is. Never fails. */
export async function loadNewestBuild(): Promise<boolean> {
  try {
    const build = await updates.findNewerBuild();
    return !!build && (await install(build, () => true)) === 'restarting';
  } catch {
    return false;
  }
}
