/*
 * Posts attribution events and finds out from the attribution service whether an install or a
 * reinstall is to be reported. The code in its answer becomes the event's name, and a stored flag
 * ends the asking once that event is posted.
 */
import { applinksOpen, postApplinkEvent } from '@/api/attribution';
import { getData, setData } from '@/platform/storage';

import { getAppLinkParams } from './appLinkParams';
import { getAttributionDeviceInfo } from './deviceRecord';

export const AppLinkEvents = {
  install: 'INSTALL',
  reinstall: 'REINSTALL',
  charged: 'PURCHASED',
  order_cancelled: 'ORDER_CANCELLED',
} as const;

const OPEN_EVENTS: string[] = [AppLinkEvents.install, AppLinkEvents.reinstall];

export async function sendAttributionEvent(event_name: string, extraAttributionData?: object) {
  await postApplinkEvent(await getAppLinkParams({ event_name, extraAttributionData }));
}

async function reportInstall() {
  if (await getData<boolean>('APPLINK_INSTALL_FIRED')) return;
  const device = await getAttributionDeviceInfo();
  const { data } = await applinksOpen({ idfa: device.idfa, user_data: device });
  // Any other code leaves the flag unset, so a later call asks again.
  if (!data.code || !OPEN_EVENTS.includes(data.code)) return;
  await sendAttributionEvent(data.code);
  // Comes last, so that a failed posting is tried again.
  await setData('APPLINK_INSTALL_FIRED', true);
}

let runningReport: Promise<void> | undefined;

/** Never fails: the next start or link tries again. A link that arrives meanwhile joins the report. */
export function reportInstallOnce() {
  // The promise is cleared once settled; if kept, it would be handed to later callers and no new
  // try would start.
  return (runningReport ??= reportInstall()
    .catch(() => {})
    .finally(() => (runningReport = undefined)));
}
