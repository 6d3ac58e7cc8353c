import { appReview } from '@/platform/appReview';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import { deviceInfo } from '@/platform/deviceInfo';

import { outbox } from '../../../../testing/outbox';
import { promptInAppReview } from './useInAppReview';

const listeners = new Set<(state: AppStateName) => void>();

function leaveAppFor(ms: number) {
  listeners.forEach((listener) => listener('background'));
  jest.advanceTimersByTime(ms);
  listeners.forEach((listener) => listener('active'));
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  listeners.clear();
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  });
  jest.replaceProperty(deviceInfo, 'isEmulator', false);
  jest.spyOn(deviceInfo, 'isPlayStoreInstalled').mockResolvedValue(true);
  jest.spyOn(appReview, 'isAvailable').mockResolvedValue(true);
  jest.spyOn(appReview, 'request').mockResolvedValue();
});
afterEach(() => jest.useRealTimers());

test.each([
  [400, []],
  [600, ['In-App Rating Shown']],
  [2500, []],
])('%d ms out of the foreground after the request reports %j', async (ms, names) => {
  await promptInAppReview();
  leaveAppFor(ms);
  expect(outbox('event').map(({ name }) => name)).toEqual(names);
});

test.each([
  ['on an emulator', () => jest.replaceProperty(deviceInfo, 'isEmulator', true)],
  [
    'without the store',
    () => jest.mocked(deviceInfo.isPlayStoreInstalled).mockResolvedValue(false),
  ],
  ['when the test fails', () => jest.mocked(appReview.isAvailable).mockRejectedValue(new Error())],
])('nothing is asked or reported %s', async (_, arrange) => {
  arrange();
  await promptInAppReview();
  leaveAppFor(600);
  expect(appReview.request).not.toHaveBeenCalled();
  expect(outbox('event')).toEqual([]);
});

test('a failed request is reported', async () => {
  jest.mocked(appReview.request).mockRejectedValue({ code: 'ERR_REVIEW' });
  await promptInAppReview();
  expect(outbox('event')).toMatchObject([
    { name: 'In-App Rating Error', payload: { error: '{"code":"ERR_REVIEW"}' } },
  ]);
});
