import type * as Slice from './shopPerformance';

afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2024, 2, 1, 0, 1), '2024-03-01', 'March, 2024'],
  [new Date(2024, 11, 31, 23, 59), '2024-12-01', 'December, 2024'],
])('started at %s, the months stay %s', (now, first, label) => {
  jest.useFakeTimers({ now });
  jest.isolateModules(() => {
    const { shopPerformance, updateSelectedMonth } =
      jest.requireActual<typeof Slice>('./shopPerformance');
    jest.advanceTimersByTime(120_000);
    expect(shopPerformance.initialState.selectedMonth).toBe(first);
    expect(shopPerformance(undefined, updateSelectedMonth({ data: '2023-01-01' }))).toMatchObject({
      selectedMonth: '2023-01-01',
      currMonth: first,
      currentMonth: label,
    });
  });
});
