/*
 * Checks that the report opens on the first day of the current month, whether the month has just
 * begun or is about to end.
 */
import type * as Slice from './shopPerformance';

afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2024, 2, 1, 0, 1), '2024-03-01'],
  [new Date(2024, 11, 31, 23, 59), '2024-12-01'],
])('started at %s, the report opens on %s', (now, first) => {
  jest.useFakeTimers({ now });
  // The slice reads the clock as its module loads, so each row loads a fresh copy after setting
  // the time.
  jest.isolateModules(() => {
    const { shopPerformance, updateSelectedMonth } =
      jest.requireActual<typeof Slice>('./shopPerformance');
    expect(shopPerformance.initialState.selectedMonth).toBe(first);
    expect(shopPerformance(undefined, updateSelectedMonth({ data: '2023-01-01' }))).toMatchObject({
      selectedMonth: '2023-01-01',
    });
  });
});
