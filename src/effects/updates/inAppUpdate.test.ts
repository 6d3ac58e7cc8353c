/*
 * Checks which store update flow starts for a given wish of the service, and when the nudge time
 * is written anew. A local service supplies the wish, while the store's own dialog and the Play
 * Store check are mocked. The last table feeds download statuses to the listener by hand.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { getText, setText } from '@/platform/storage';
import { storeUpdate } from '@/platform/storeUpdate';

import { withLocalService } from '../../../testing/service';
import { inAppUpdateListener, invokeInAppUpdate } from './inAppUpdate';

const remote = withLocalService();
const DAY_MS = 24 * 3600_000;

beforeEach(() => {
  jest.spyOn(storeUpdate, 'startUpdate').mockResolvedValue();
  jest.spyOn(deviceInfo, 'isPlayStoreInstalled').mockResolvedValue(true);
});

const flexible = (days: number) => ({ update_type: 'FLEXIBLE', nudge_interval_days: days });

// Columns: the service's wish, the days since the last nudge, the flows expected to start, and
// whether a new nudge time is stored. In the third row two days are too few for an interval of
// five, but the stored interval is 3, and a changed interval nudges at once.
test.each([
  [flexible(3), 2, [], false],
  [flexible(3), 4, [['FLEXIBLE']], true],
  [flexible(5), 2, [['FLEXIBLE']], true],
  [flexible(0), 9, [], false],
  [{ update_type: 'IMMEDIATE' }, 0, [['IMMEDIATE']], false],
  [{ update_type: 'IMMEDIATE', show_update_modal: false }, 9, [], false],
])('%j, %i days after a three-day nudge, starts %j', async (wish, daysAgo, flows, isStored) => {
  jest.replaceProperty(deviceInfo, 'isEmulator', false);
  const lastNudge = String(Date.now() - daysAgo * DAY_MS);
  await setText('lastCheckedForAppUpdate', lastNudge);
  await setText('nudgeIntervalForAppUpdate', '3');
  // The wish is spread last, so the final row can turn `show_update_modal` off.
  await remote.answer({
    path: '/leader/show-inapp-update',
    body: { show_update_modal: true, ...wish },
  });

  await invokeInAppUpdate();

  expect(jest.mocked(storeUpdate.startUpdate).mock.calls).toEqual(flows);
  expect((await getText('lastCheckedForAppUpdate')) !== lastNudge).toBe(isStored);
});

test('an emulator asks nothing', async () => {
  jest.replaceProperty(deviceInfo, 'isEmulator', true);

  await invokeInAppUpdate();

  expect(await remote.requests()).toEqual([]);
});

// Both statuses reach the callback, but only 11 equals `DOWNLOADED` and installs.
test.each([
  [2, 0],
  [11, 1],
])('the status %i is passed on and installs %i times', (status, installs) => {
  const installUpdate = jest.spyOn(storeUpdate, 'installUpdate');
  const subscribe = jest.spyOn(storeUpdate, 'onStatus');
  const onStatus = jest.fn();
  inAppUpdateListener(onStatus);

  subscribe.mock.lastCall?.[0]({ status, bytesDownloaded: 5, totalBytesToDownload: 9 });

  expect(onStatus.mock.calls).toEqual([[status, 5, 9]]);
  expect(installUpdate).toHaveBeenCalledTimes(installs);
});
