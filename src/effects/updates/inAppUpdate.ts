/*
 * Starts the app store's update flow if the device, the store and the service all agree. An
 * immediate update starts on every such call, a flexible one only when its interval has passed or
 * changed. The last nudge and its interval are kept in storage, so that limit outlasts a restart.
 */
import { subDays } from 'date-fns/subDays';

import { shouldInAppUpdate } from '@/api/startUp';
import { deviceInfo } from '@/platform/deviceInfo';
import { appVersion } from '@/platform/settings';
import { getText, setText } from '@/platform/storage';
import { storeUpdate } from '@/platform/storeUpdate';
import { DOWNLOADED, type UpdateKind } from '@/platform/storeUpdate/types';

/**
 * Nobody awaits the flow, so its rejection is swallowed here; the catch in `invokeInAppUpdate`
 * couldn't reach it.
 */
const startFlow = (kind: UpdateKind) => void storeUpdate.startUpdate(kind).catch(() => {});

async function nudgeEvery(days: number) {
  const lastNudge = await getText('lastCheckedForAppUpdate');
  const lastInterval = await getText('nudgeIntervalForAppUpdate');
  // With an interval of 3, a nudge two days ago is later than the limit and thus too soon; one
  // four days ago is not. Without a stored nudge it is never too soon.
  const isTooSoon = !!lastNudge && Number(lastNudge) >= subDays(Date.now(), days).getTime();
  if (isTooSoon && lastInterval === String(days)) return;

  startFlow('FLEXIBLE');
  await setText('lastCheckedForAppUpdate', String(Date.now()));
  await setText('nudgeIntervalForAppUpdate', String(days));
}

/** Starts the app store's update when the store has one and the service wants it. Never fails. */
export async function invokeInAppUpdate() {
  try {
    if (deviceInfo.isEmulator || !(await deviceInfo.isPlayStoreInstalled())) return;
    if (!(await storeUpdate.needsUpdate(appVersion))) return;
    const wish = (await shouldInAppUpdate(appVersion))?.data;
    if (!wish?.show_update_modal) return;

    if (wish.update_type === 'IMMEDIATE') startFlow('IMMEDIATE');
    // An interval of 0 or none starts nothing.
    if (wish.update_type === 'FLEXIBLE' && wish.nudge_interval_days) {
      await nudgeEvery(wish.nudge_interval_days);
    }
  } catch {
    // The next call asks again.
  }
}

type OnStatus = (status: number, bytesDownloaded: number, totalBytesToDownload: number) => void;

/** Follows the store's download and installs it at its end; returns the way to stop. */
export const inAppUpdateListener = (onStatus?: OnStatus) =>
  storeUpdate.onStatus(({ status, bytesDownloaded, totalBytesToDownload }) => {
    onStatus?.(status, bytesDownloaded, totalBytesToDownload);
    if (status === DOWNLOADED) storeUpdate.installUpdate();
  });
