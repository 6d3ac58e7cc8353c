import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';

import { holdUpdates } from '@/effects/updates/holdUpdates';
import { loadNewestBuild } from '@/effects/updates/updater';
import { links } from '@/platform/links';
import { setText } from '@/platform/storage';
import { updates } from '@/platform/updates';
import type { DownloadProgress } from '@/platform/updates/types';
import { setCurrentRouteName } from '@/store/slices/navigation';

import { settle, startStore } from '../../../testing/store';
import { useOverTheAirUpdates } from './useOverTheAirUpdates';

jest.mock('@/platform/updates', () => ({
  updates: {
    findNewerBuild: jest.fn(),
    restart: jest.fn(),
    onMissingScript: jest.fn(() => () => {}),
  },
}));

const MINUTE_MS = 60_000;

let download: { report(progress: DownloadProgress): void; finish(): void; fail(): void };
let buildId = 0;

beforeEach(() => {
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(null);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  jest.mocked(updates.findNewerBuild).mockResolvedValue({
    id: String(++buildId),
    download: (report) => new Promise((finish, fail) => (download = { report, finish, fail })),
  });
});

afterEach(async () => {
  await step(() => download?.fail());
  jest.useRealTimers();
});

const step = (happen: () => unknown) =>
  act(async () => {
    happen();
    await settle();
    await jest.advanceTimersByTimeAsync(10);
  });

async function startApp(...routes: string[]) {
  const { store, persistor } = await startStore();
  const { result: modal } = renderHook(() => useOverTheAirUpdates(store, persistor));
  const visit = (...names: string[]) =>
    step(() => names.forEach((name) => store.dispatch(setCurrentRouteName(name))));
  await visit(...routes);
  return { modal, visit };
}

const report = (receivedBytes: number, totalBytes = 1000) =>
  step(() => download.report({ receivedBytes, totalBytes }));

test('the modal follows the download up to 98 %, and the restart its end', async () => {
  const { modal } = await startApp('EnterPhone');

  await report(984);
  await report(0, 0);
  expect(modal.current).toEqual({ progress: 98, progressModal: true, isUpdating: true });

  await report(986);
  expect(modal.current).toEqual({ progress: 99, progressModal: false, isUpdating: true });
  expect(updates.restart).not.toHaveBeenCalled();

  await step(() => download.finish());
  expect(updates.restart).toHaveBeenCalledTimes(1);
  expect(modal.current.isUpdating).toBe(true);
});

test('pop-ups have their turn again when no restart follows', async () => {
  const { modal } = await startApp('EnterPhone');
  await step(() => download.fail());
  expect(modal.current.isUpdating).toBe(false);
});

test.each([
  ['fails', () => download.fail()],
  ['stands still', () => jest.advanceTimersByTime(10_000)],
])('a download that %s leaves the leader in peace', async (_case, goWrong) => {
  const { modal, visit } = await startApp('Home');
  await step(() => jest.advanceTimersByTime(20_000));
  await report(100);
  await step(() => jest.advanceTimersByTime(20_000));
  expect(modal.current.progressModal).toBe(true);

  await step(goWrong);
  await step(() => download.finish());
  await step(() => jest.advanceTimersByTime(60 * MINUTE_MS));
  await visit('Orders', 'Home');

  expect(modal.current.progressModal).toBe(false);
  expect(updates.restart).not.toHaveBeenCalled();
});

test('a build that is found when the leader has moved on waits for Home', async () => {
  const { modal, visit } = await startApp('Home', 'ConfirmOrder');
  expect(modal.current.progressModal).toBe(false);

  await visit('Home');
  expect(modal.current.progressModal).toBe(true);
});

test('a payment holds off the download and the restart', async () => {
  let release = holdUpdates();
  const { modal, visit } = await startApp('Home');
  expect(modal.current.progressModal).toBe(false);

  release();
  await visit('Orders', 'Home');
  expect(modal.current.progressModal).toBe(true);

  release = holdUpdates();
  await step(() => download.finish());
  release();
  expect(updates.restart).not.toHaveBeenCalled();

  await visit('Orders', 'Home');
  expect(modal.current.progressModal).toBe(false);
  expect(updates.restart).toHaveBeenCalledTimes(1);
});

test('a start by a link goes to its screen undisturbed', async () => {
  jest.mocked(links.getInitialURL).mockResolvedValueOnce('pelorin-leader://pz/pf');

  const { modal } = await startApp('Home');

  expect(modal.current.progressModal).toBe(false);
});

test('a build that was restarted for comes again only at the leader’s wish', async () => {
  await setText('restartedForBuild', String(buildId));
  const { modal } = await startApp('Home');
  expect(modal.current.progressModal).toBe(false);

  await step(loadNewestBuild);
  await step(() => download.finish());
  expect(updates.restart).toHaveBeenCalledTimes(1);
});

test('a missing script brings the newer build: by itself once, and as often as the leader presses', async () => {
  jest.mocked(links.getInitialURL).mockResolvedValueOnce('pelorin-leader://pz/pf');
  await startApp('Passbook');
  const missScript = (hasPressed: boolean) =>
    step(() => jest.mocked(updates.onMissingScript).mock.lastCall?.[0](hasPressed));
  expect(updates.findNewerBuild).not.toHaveBeenCalled();

  await missScript(false);
  await step(() => download.finish());
  await missScript(false);
  expect(updates.restart).toHaveBeenCalledTimes(1);

  await missScript(true);
  await missScript(true);
  expect(updates.restart).toHaveBeenCalledTimes(3);
});

test('a device that can not remember the restart is not restarted', async () => {
  await startApp('Home');
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('full'));

  await step(() => download.finish());

  expect(updates.restart).not.toHaveBeenCalled();
});
