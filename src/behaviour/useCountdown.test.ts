import { act, renderHook } from '@testing-library/react-native';

import { useCountdown } from './useCountdown';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('unwatched it stands, goes on where it would be, and still comes to its end', () => {
  let isWatched = true;
  const { result } = renderHook(() => useCountdown(10, () => isWatched));
  wait(2000);
  isWatched = false;
  wait(4000);
  expect(result.current.secondsLeft).toBe(8);
  isWatched = true;
  wait(1000);
  expect(result.current.secondsLeft).toBe(3);

  isWatched = false;
  wait(9000);
  isWatched = true;
  wait(1000);
  expect(result.current).toMatchObject({ secondsLeft: 0, isRunning: false });
  act(() => result.current.restart());
  expect(result.current.secondsLeft).toBe(10);
});

test('it comes to its end though the clock is set back by hours', () => {
  const { result } = renderHook(() => useCountdown(10));
  wait(2000);
  jest.setSystemTime(Date.now() - 3 * 3_600_000);
  wait(11_000);
  expect(result.current.isRunning).toBe(false);
});
