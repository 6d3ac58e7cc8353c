import { appState } from '@/platform/appState';
import { onInbox } from '@/platform/localService';
import { push } from '@/platform/push';
import { selectIsStale, setRefreshTimeStamp } from '@/store/slices/refresh';

import { startStore } from '../../testing/store';
import { setBackgroundMessageHandler } from './backgroundPush';

const refresh = { data: { type: 'FEED_REFRESH_EVENT' } };

test.each([
  ['background', refresh, { isStale: true, heardInFront: 0 }],
  ['background', {}, { isStale: false, heardInFront: 0 }],
  ['active', refresh, { isStale: false, heardInFront: 1 }],
] as const)('an app that is %s gets the message %j', async (state, message, outcome) => {
  const { store } = await startStore();
  store.dispatch(setRefreshTimeStamp('Home'));
  jest.spyOn(appState, 'current').mockReturnValue(state);
  const inFront = jest.fn();
  push.onMessage(inFront);
  setBackgroundMessageHandler();

  for (const [, hear] of jest.mocked(onInbox<'push'>).mock.calls) hear(message);

  expect({
    isStale: selectIsStale(store.getState(), 'Home', Date.now()),
    heardInFront: inFront.mock.calls.length,
  }).toEqual(outcome);
});
