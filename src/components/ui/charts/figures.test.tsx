/*
 * Checks the small parts that turn numbers, dates and time into something drawn or called: bar
 * shares, chart axes, month grids, the Android date dialog and the celebration's bursts. The table
 * tests put edge cases beside plain ones, and the last two tests drive a component through
 * re-renders and count calls on a mock or spy.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Animated } from 'react-native';

import { ProgressBar } from '../feedback/ProgressBar';
import { DateDialog } from '../forms/DateDialog';
import { weeksOf } from '../forms/MonthCalendar';
import { Celebration, type CelebrationHandle } from '../motion/Celebration';
import { chartTicks } from './chartTicks';
import { LineChart } from './LineChart';

// The celebration test installs fake timers; a frozen clock must not leak into another test.
afterEach(() => jest.useRealTimers());

// The text '4' counts as a number, and 9 of 4 stops at 100. A total of zero or nothing at all
// gives 0 rather than NaN.
test.each([
  [3, '4', 75],
  [3, 0, 0],
  [9, 4, 100],
  [-1, 4, 0],
  [null, undefined, 0],
])('%s of %s fill %d%% of a bar', (done, total, now) => {
  render(<ProgressBar done={done} total={total} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
});

// For 1200 to 4100 the rough step is 2900 / 4 = 725, which rounds up to 1000, so the ticks run
// from 1000 to 5000. A lone 500 gets a tick on either side.
test.each([
  [
    [1200, 4100, 2600],
    [1000, 2000, 3000, 4000, 5000],
  ],
  [
    [0.2, 0.4],
    [0, 1],
  ],
  [[500], [499, 500, 501]],
  [
    [0, 0],
    [0, 1],
  ],
  [[], [0, 1]],
])('a chart of %j has the axis %j', (values, ticks) => {
  expect(chartTicks(values)).toEqual(ticks);
  render(<LineChart labels={[]} values={values} />);
  fireEvent(screen.getByRole('img'), 'layout', { nativeEvent: { layout: { width: 360 } } });
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/NaN|Infinity/);
});

// Columns count from Sunday as 0. August 2026 begins in column 6, so 6 blanks and 31 days make 37
// cells, which need 6 weeks.
test.each([
  ['2026-02-01T00:10', 4, 0, '2026-02-28'],
  ['2028-02-15T12:00', 5, 2, '2028-02-29'],
  ['2026-08-31T23:50', 6, 6, '2026-08-31'],
])('the month of %s has %d weeks, from column %d to %s', (moment, weeks, column, last) => {
  const days = weeksOf(new Date(moment)).flat();
  expect(days).toHaveLength(weeks * 7);
  expect(days.findIndex(Boolean)).toBe(column);
  expect(days.findLast(Boolean)?.day).toBe(last);
});

// The second render passes a new `Date` while still visible, which must not open the dialog again.
// Hiding and showing does, hence two openings in all.
test('the date dialog opens once, and tells a pick from a cancel', () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  const owner = { onPick: jest.fn(), onCancel: jest.fn() };
  const dialog = (visible: boolean) => (
    <DateDialog visible={visible} date={new Date()} {...owner} />
  );
  const picked = new Date(2024, 4, 9);

  render(dialog(true));
  screen.rerender(dialog(true));
  open.mock.lastCall?.[0].onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, picked);
  screen.rerender(dialog(false));
  screen.rerender(dialog(true));
  open.mock.lastCall?.[0].onDismiss?.();

  expect(open).toHaveBeenCalledTimes(2);
  expect(owner.onPick.mock.calls).toEqual([[picked]]);
  expect(owner.onCancel).toHaveBeenCalledTimes(1);
});

// The spy counts across both celebrations: one burst played by hand, then two from the loop. The
// two waits at the end would let a further burst show itself.
test('a celebration waits to be played, or repeats until its loop is ended', () => {
  jest.useFakeTimers();
  const bursts = jest.spyOn(Animated, 'timing');
  const wait = () => act(() => jest.advanceTimersByTime(1600));
  const celebration = createRef<CelebrationHandle>();

  render(<Celebration ref={celebration} />);
  act(() => celebration.current?.play());
  wait();
  expect(bursts).toHaveBeenCalledTimes(1);

  render(<Celebration loop />);
  wait();
  screen.rerender(<Celebration loop={false} />);
  wait();
  wait();
  expect(bursts).toHaveBeenCalledTimes(3);
});
