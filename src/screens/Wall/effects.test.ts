import * as wall from '@/api/wall';
import { setTeamLeaderDetails } from '@/store/slices/auth';
import { trackImpression } from '@/store/slices/wall';
import { resetRedux } from '@/store/storeActions';

import { startStore } from '../../../testing/store';
import { postImpressionsWatchers } from './effects';

afterEach(() => jest.useRealTimers());

async function start() {
  const send = jest.spyOn(wall, 'trackPostVisitedImpression').mockRejectedValue(new Error('lost'));
  const { store } = await startStore(postImpressionsWatchers);
  jest.useFakeTimers();
  store.dispatch(setTeamLeaderDetails({ user_id: 7 }));
  return {
    store,
    see: (count: number) => {
      for (let n = 0; n < count; n++) store.dispatch(trackImpression(`post${n}`));
    },
    batches: () => send.mock.calls.map(([userId, uuids]) => [userId, uuids.length]),
  };
}

test('seen posts go in tens, the rest two seconds after the last, and none a second time', async () => {
  const { see, batches } = await start();
  see(25);
  await jest.advanceTimersByTimeAsync(1999);
  expect(batches()).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(9000);
  expect(batches()).toEqual([10, 10, 5].map((size) => [7, size]));
});

test('what waits at a sign-out is not sent for the next leader', async () => {
  const { store, see, batches } = await start();
  see(3);
  store.dispatch(resetRedux());
  store.dispatch(setTeamLeaderDetails({ user_id: 8 }));
  see(1);
  await jest.advanceTimersByTimeAsync(2000);
  expect(batches()).toEqual([[8, 1]]);
});
