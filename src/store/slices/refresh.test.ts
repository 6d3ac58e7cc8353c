/*
 * Checks when a screen counts as stale, with the clock fixed so that a load is stamped at a known
 * time.
 */
import { stateAfter } from '../../../testing/state';
import {
  resetRefreshTimeStamp,
  selectIsStale,
  setDelayDuration,
  setRefreshTimeStamp,
  silentRefresh,
} from './refresh';

const LOADED_AT = 1_700_000_000_000;
const loaded = setRefreshTimeStamp('Home');

// The starting limit is 1,800,000 ms and the comparison is strict, so only the next millisecond is
// stale.
test.each([
  ['exactly at the limit', [loaded], 1_800_000, false],
  ['just past it', [loaded], 1_800_001, true],
  ["past the service's own limit", [loaded, setDelayDuration(500)], 501, true],
  ['after a silent refresh', [loaded, silentRefresh()], 0, true],
  ['reloaded after a silent refresh', [loaded, silentRefresh(), loaded], 0, false],
  [
    'left before a silent refresh',
    [loaded, resetRefreshTimeStamp('Home'), silentRefresh()],
    0,
    false,
  ],
  ['never loaded', [silentRefresh()], 0, false],
])('a screen %s', (_case, actions, age, isStale) => {
  // The reducer stamps with Date.now(), so the mock has to stand before the actions run.
  jest.spyOn(Date, 'now').mockReturnValue(LOADED_AT);
  expect(selectIsStale(stateAfter(...actions), 'Home', LOADED_AT + age)).toBe(isStale);
});
