/*
 * Drives the wall tracker with fake timers and a mocked service. The tracker keeps its session in
 * module variables, which outlive a single test, so each test has to leave the wall behind it.
 */
import { endWallSession, startWallSession } from '@/api/wall';
import { setText } from '@/platform/storage';
import { restoreToken } from '@/store/slices/auth';

import { startStore } from '../../testing/store';
import { trackWallSession } from './wallSession';

jest.mock('@/api/wall');

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  const { store } = await startStore();
  // Without a token the tracker would close a session without telling the service.
  store.dispatch(restoreToken({ token: 'token' }));
  jest.useFakeTimers({ now: 1_000_000 });
  jest.mocked(startWallSession).mockResolvedValue({ status: 200, data: { data: { _id: 'new' } } });
});

// Leaving the wall closes a running session while the clock is still fake; `pass(0)` lets its
// promises settle.
afterEach(async () => {
  trackWallSession('Home');
  await pass(0);
  jest.useRealTimers();
});

// First in the file: the stored session is read only once.
test('a session that the app was killed in ends at its last heartbeat', async () => {
  const killed = {
    lastSessionId: 'old',
    lastTimestamp: 700_000,
    lastApiTimestamp: 690_000,
    isSessionRunning: true,
  };
  await setText('plWallSessionParams', JSON.stringify(killed));
  trackWallSession('Timeline');
  await pass(6000);
  // The tick at 3 s finds a heartbeat 303 s old and ends the old session; the one at 6 s starts
  // the new one.
  expect(jest.mocked(endWallSession).mock.calls).toEqual([['old', 700_000]]);
  expect(startWallSession).toHaveBeenCalledTimes(1);
});

test('a visit is one session across wall routes, ended once with its last heartbeat', async () => {
  trackWallSession('Timeline');
  await pass(4000);
  trackWallSession('CommentsScreen');
  await pass(7000);
  trackWallSession('Home');
  trackWallSession('Search');
  await pass(10_000);
  expect(startWallSession).toHaveBeenCalledTimes(1);
  // Ticks at 3, 7 and 10 s: the route change at 4 s restarts the wait. The last one set the
  // heartbeat to 1,010,000.
  expect(jest.mocked(endWallSession).mock.calls).toEqual([['new', 1_010_000]]);
});

test('a failed start is tried again, and after a minute a fresh session starts', async () => {
  jest.mocked(startWallSession).mockRejectedValueOnce(new Error('offline'));
  trackWallSession('Timeline');
  await pass(65_000);
  // The start fails at 3 s and succeeds at 6 s, so the minute is up at 66 s.
  expect(startWallSession).toHaveBeenCalledTimes(2);
  await pass(1000);
  expect(startWallSession).toHaveBeenCalledTimes(3);
  expect(endWallSession).not.toHaveBeenCalled();
});
