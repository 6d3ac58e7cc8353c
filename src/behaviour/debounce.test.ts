import { act, renderHook } from '@testing-library/react-native';

import { debounce } from './debounce';
import { useDebounce } from './useDebounce';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [false, ['c', 'd']],
  [true, ['a', 'd']],
])('with leading %s, two bursts run %j', (leading, expected) => {
  const runs: string[] = [];
  const call = debounce((name: string) => runs.push(name), 500, leading);
  for (const [name, pause] of Object.entries({ a: 400, b: 400, c: 500, d: 500 })) {
    call(name);
    wait(pause);
  }
  expect(runs).toEqual(expected);
});

test('a value settles after a quiet time, which another delay does not restart', () => {
  const { result, rerender } = renderHook(
    ([value, delay]: [string, number]) => useDebounce(value, delay),
    { initialProps: ['', 300] },
  );
  for (const typed of ['d', 'da', 'dal']) {
    rerender([typed, 300]);
    wait(200);
    expect(result.current).toBe('');
  }
  rerender(['dal', 1500]);
  wait(100);
  expect(result.current).toBe('dal');
});
