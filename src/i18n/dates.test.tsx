/*
 * Checks the date labels in Hindi and English, the reading of date texts, and a mounted label that
 * must change by itself. The clock stands at 23:00 local time on 1 January 2024, close to
 * midnight, so labels that counted elapsed hours instead of calendar days would fail.
 */
import { act, screen } from '@testing-library/react-native';

import { Typography } from '@/components/ui/text/Typography';
import { setTeamLeaderDetails } from '@/store/slices/auth';

import { renderWithStore } from '../../testing/render';
import { startStore } from '../../testing/store';
import * as dates from './dates';
import { useDates } from './useDates';

const labels = [
  'getDayMonth',
  'getDayMonthTime',
  'getHardDayMonth',
  'getDayMonthYear',
  'getMonthYear',
  'getWeekdayDayMonthYear',
  'formatTimeHHMMA',
  'getTime',
] as const;

// `advanceTimers` lets the fake clock run along with real time, so awaited work that relies on
// timers can finish.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 0, 1, 23, 0), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

// Columns: the label, its input, the English text and the Hindi one. "Tomorrow" is only 65 minutes
// away here. The Hindi word for yesterday ends in a blank when it stands alone, but loses it
// before the comma of `getDayMonthTime`.
test.each<[(typeof labels)[number], dates.DateInput, string, string]>([
  ['getDayMonth', '2024-01-01', 'Today', 'आज'],
  ['getDayMonth', '2024-01-02T00:05', 'Tomorrow', 'कल'],
  ['getDayMonth', '2023-12-31T23:59', 'Yesterday', 'कल '],
  ['getDayMonth', '2023-01-01', '1 January', '1 जनवरी'],
  ['getDayMonthTime', '2023-12-31T09:05', 'Yesterday, 9:05 am', 'कल, 9:05 am'],
  ['getDayMonthTime', '2024-05-20', '20 May, 12:00 am', '20 मई, 12:00 am'],
  ['getHardDayMonth', '2024-01-01', '1 January', '1 जनवरी'],
  ['getDayMonthYear', new Date(2023, 11, 31).getTime(), '31 December 2023', '31 दिसम्बर 2023'],
  ['getMonthYear', '2023-09-01', 'September 2023', 'सितम्बर 2023'],
  ['getWeekdayDayMonthYear', '2023-05-20', 'Saturday, 20 May 2023', 'Saturday, 20 May 2023'],
  ['getTime', new Date(2023, 4, 20, 12, 0), '12:00 PM', '12:00 PM'],
])('%s of %s reads "%s" and "%s"', async (label, date, english, hindi) => {
  const { store } = await startStore();
  // Hindi comes first because the fresh store has that language. The same function then answers in
  // English, as it asks the store at every call.
  expect(dates[label](date)).toBe(hindi);
  store.dispatch(setTeamLeaderDetails({ language: 'en' }));
  expect(dates[label](date)).toBe(english);
});

// Texts that name a zone are held against a fixed UTC instant, the others against local time, so
// the table passes in any time zone. For example, 09:05 at -01:30 is 10:35 UTC. The last four must
// be refused: a day outside the calendar, minute 65, an unknown ending, and no date at all.
test.each([
  ['2024-05-20T09:05:07.123456Z', Date.UTC(2024, 4, 20, 9, 5, 7, 123)],
  ['2024-05-20 09:05:00+00', Date.UTC(2024, 4, 20, 9, 5)],
  ['2024-05-20T09:05:00.5+05:30', Date.UTC(2024, 4, 20, 3, 35, 0, 500)],
  ['2024-05-20 09:05 -0130', Date.UTC(2024, 4, 20, 10, 35)],
  ['Mon, 20 May 2024 09:05:00 GMT', Date.UTC(2024, 4, 20, 9, 5)],
  ['Mon May 20 2024 09:05:00 GMT+0530 (India Standard Time)', Date.UTC(2024, 4, 20, 3, 35)],
  ['2024-5-2', +new Date(2024, 4, 2)],
  ['2024-05', +new Date(2024, 4, 1)],
  ['20 May 2024', +new Date(2024, 4, 20)],
  ['September 3, 2024, 12:05 AM', +new Date(2024, 8, 3, 0, 5)],
  ['2024-02-30', undefined],
  ['2024-05-20 09:65', undefined],
  ['2024-05-20 09:05 soon', undefined],
  ['order 12', undefined],
])('"%s" is read the same by every script engine', (text, instant) => {
  expect(dates.readDate(text)?.getTime()).toBe(instant);
});

// NaN is a number and so bypasses the text reader; `readDate` has to catch it itself.
test.each([undefined, null, '', 'soon', '2023-13-45', NaN])('%p gives the empty text', (date) => {
  expect(labels.map((label) => dates[label](date)).join('')).toBe('');
});

test('a mounted label follows the language, and midnight', async () => {
  function Label() {
    const { getDayMonth } = useDates();
    return <Typography>{getDayMonth('2024-01-01')}</Typography>;
  }
  const store = await renderWithStore(<Label />);
  expect(screen.getByText('आज')).toBeTruthy();

  act(() => void store.dispatch(setTeamLeaderDetails({ language: 'en' })));
  expect(screen.getByText('Today')).toBeTruthy();

  // One hour reaches midnight, so the label has to render again without any change in the store.
  act(() => jest.advanceTimersByTime(3_600_000));
  expect(screen.getByText('Yesterday')).toBeTruthy();

  // Another 24 hours make it 3 January. Two days back has no word of its own, so the plain date
  // appears.
  act(() => jest.advanceTimersByTime(86_400_000));
  expect(screen.getByText('1 January')).toBeTruthy();
});
