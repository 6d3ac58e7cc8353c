/*
 * Checks that the guard of `useOneAtATime` holds within one drawing and opens again after a
 * failure.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useOneAtATime } from './useOneAtATime';

test('two presses before the next drawing run once, and a failure frees the guard', async () => {
  let fail = (_error: Error) => {};
  const pay = jest.fn(() => new Promise((_resolve, reject) => (fail = reject)));
  const { result } = renderHook(useOneAtATime);
  const { run } = result.current;

  // Both presses use the `run` of one drawing, before `isBusy` can have changed: only the ref
  // stops the second.
  act(() => void [run(pay), run(pay)]);
  expect(pay).toHaveBeenCalledTimes(1);
  expect(result.current.isBusy).toBe(true);

  await act(async () => fail(new Error('timeout')));
  expect(result.current.isBusy).toBe(false);
  act(() => void run(pay));
  expect(pay).toHaveBeenCalledTimes(2);
});
