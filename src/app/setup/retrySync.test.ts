import * as account from '@/api/account';
import { ApiFailure } from '@/api/failure';
import * as startUp from '@/api/startUp';
import { removeData, setText, USER_TOKEN } from '@/platform/storage';
import { selectSyncStatus, syncUser } from '@/store/slices/configReducer';

import { startStore } from '../../../testing/store';
import { appSetupWatchers } from './watchers';

jest.mock('@/api/startUp');
jest.mock('@/api/account');

const askBoot = jest.mocked(startUp.getAppBootParams);
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

/** A sync that was asked for and has failed; `askedAt` gets the second of every attempt. */
async function failSync() {
  await setText(USER_TOKEN, 'token');
  const { store } = await startStore(appSetupWatchers);
  jest.useFakeTimers({ now: 0, doNotFake: ['nextTick', 'setImmediate'] });
  const askedAt: number[] = [];
  askBoot.mockImplementation(async () => {
    askedAt.push(Date.now() / 1000);
    throw new ApiFailure('noConnection');
  });
  store.dispatch(syncUser());
  await pass(0);
  return { store, askedAt };
}

afterEach(() => jest.useRealTimers());

test('a failed sync runs again after growing pauses, never as FETCHING, until it succeeds', async () => {
  const { store, askedAt } = await failSync();
  const statuses = new Set<string>();
  store.subscribe(() => statuses.add(selectSyncStatus(store.getState())));
  await pass(100);
  expect(askedAt).toEqual([0, 2, 6, 14, 30, 60, 90]);

  askBoot.mockReset().mockResolvedValue({ status: 200, data: {} });
  jest.mocked(account.checkReactivationReason).mockResolvedValue({ status: 200, data: {} });
  for (const operation of [account.getUserDetails, account.getDropDownOptions])
    jest.mocked(operation).mockResolvedValue({ status: 200, data: {} });
  await pass(300);
  expect(askBoot).toHaveBeenCalledTimes(1);
  expect([...statuses]).toEqual(['FETCH_FAILED', 'FETCHED']);
});

test('trying again runs at once, and the pauses begin anew', async () => {
  const { store, askedAt } = await failSync();
  await pass(7);
  store.dispatch(syncUser());
  await pass(10);

  expect(askedAt).toEqual([0, 2, 6, 7, 9, 13]);
});

test('the retries end with the token', async () => {
  const { askedAt } = await failSync();
  await removeData(USER_TOKEN);
  await pass(100);

  expect(askedAt).toEqual([0]);
});
