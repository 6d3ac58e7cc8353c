import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { VacationDetails } from '@/api/records/vacation';
import { getHardDayMonth } from '@/i18n/dates';
import { NavigationService } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import { tellChanged } from '@/store/changes';
import { showVacationModal } from '@/store/slices/auth';
import { getVacationDetails } from '@/store/slices/vacation';
import { resetRedux } from '@/store/storeActions';

import { dayFromToday as day } from '../../../service/neighbourhood/days';
import { FIRST_LEAVE } from '../../../service/trade/leave';
import { loseAnswer } from '../../../testing/faults/line';
import { toasts } from '../../../testing/feedback';
import { openRoutes, pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { vacationWatchers } from './effects';

const remote = withLocalService();

const INFO = '/leader/pl-vacation-v2/get-vacation-info';
const ADD = '/leader/pl-vacation-v2/add-vacation';
const UPDATE = '/leader/pl-vacation-v2/update-vacation';
const DELETE = '/leader/pl-vacation-v2/delete-vacation';
const TAKEN = day(FIRST_LEAVE.ahead);

beforeEach(() => remote.signIn({ language: 'en' }));

async function open(
  name: 'Vacation' | 'VacationCalendar',
  params?: RouteParams,
  before: Action[] = [],
) {
  const after = [...before, showVacationModal(true)];
  const store = await renderScreen(name, {
    params,
    after,
    effects: [vacationWatchers],
    also: ['Vacation'],
  });
  await act(remote.quiet);
  return store;
}

const holding = (body: VacationDetails) => remote.answer({ path: INFO, body });
const cell = (ahead: number) => screen.getByTestId(`day-${day(ahead)}`);
const tap = (...aheads: number[]) => aheads.forEach((ahead) => fireEvent.press(cell(ahead)));
const captionOf = (ahead: number) => cell(ahead).props.accessibilityLabel.split(', ')[1];
const press = (text: string) => fireEvent.press(screen.getByText(text));

describe('the calendar', () => {
  const FULL = 'No more';
  test.each<[number | undefined, number, number[], (string | undefined)[], string[]]>([
    [2, 1, [11, 12, 13, 14], ['Paid', 'Paid', 'Unpaid', undefined], [FULL]],
    [2, 1, [11, 12, 13, 11, 13, 14], [undefined, 'Paid', undefined, 'Paid'], []],
    [0, 1, [11, 12], ['Unpaid', undefined, undefined, undefined], [FULL]],
    [0, 0, [11], [undefined, undefined, undefined, undefined], []],
    [undefined, 0, [11, 12, 13, 14], ['Paid', 'Paid', 'Paid', 'Paid'], []],
  ])(
    'with %s paid and %s unpaid days, after taps on %j',
    async (paid, unpaid, taps, captions, told) => {
      await holding({
        paid_leaves: { value: paid },
        unpaid_leaves: { value: unpaid },
        labels: { limit_exceed: FULL },
      });
      await open('VacationCalendar');
      tap(...taps);
      expect([11, 12, 13, 14].map(captionOf)).toEqual(captions);
      expect(toasts()).toEqual(told);
    },
  );

  test('loads again on a new day, and keeps the chosen days', async () => {
    await open('VacationCalendar');
    tap(11);
    act(() => tellChanged('day'));
    await act(remote.quiet);
    expect(await remote.requests(INFO)).toHaveLength(2);
    expect(cell(11)).toBeChecked();
  });

  test('asks for a record that a sign-out kept from coming', async () => {
    await open('VacationCalendar', undefined, [getVacationDetails.pending(), resetRedux()]);
    expect(cell(11)).toBeOnTheScreen();
  });

  test('days that can’t be had say why, and stay unchosen', async () => {
    await open('VacationCalendar');
    tap(1, 7, FIRST_LEAVE.ahead, 46, 9);
    expect(toasts()).toEqual([
      expect.stringMatching(/2 days ahead/),
      expect.stringMatching(/cancelled/),
    ]);
    expect(screen.getByText('The big savings sale')).toBeOnTheScreen();
    expect(cell(46)).not.toBeChecked();
    expect(cell(FIRST_LEAVE.ahead)).not.toBeChecked();
  });

  test.each([
    { isEdit: 'false', vacation_date: TAKEN },
    { isEdit: true },
    { isEdit: 'true', vacation_date: '2030-02-31' },
  ])('%j opens a new leave', async (params) => {
    await open('VacationCalendar', params);
    expect(screen.getByText('Submit')).toBeOnTheScreen();
  });

  test('a lost submission is sent once, takes no taps meanwhile, and is looked for', async () => {
    await open('VacationCalendar');
    await remote.fail('POST', ADD);
    tap(12, 11);
    press('Submit');
    press('Submit');
    tap(13);
    expect(cell(13)).not.toBeChecked();
    await act(remote.quiet);
    expect(await remote.bodies(ADD)).toEqual([{ vacation_dates: [day(12), day(11)] }]);
    expect(await remote.requests(INFO)).toHaveLength(3);
    expect(cell(12)).not.toBeChecked();
    expect(openRoutes()).toEqual(['Home', 'VacationCalendar']);
  });

  test.each([
    [false, ['Home', 'Vacation']],
    [true, ['Home']],
  ])(
    'a move ends the pop-up; with the calendar closed: %s, %j stay open',
    async (closes, routes) => {
      const store = await open('VacationCalendar', {
        isEdit: true,
        vacation_date: TAKEN,
        type: 'PAID',
      });
      tap(11);
      press('Update');
      if (closes) pressBackKey();
      await act(remote.quiet);
      await act(remote.quiet);
      expect(await remote.requests(INFO)).toHaveLength(closes ? 1 : 2);
      expect(await remote.bodies(UPDATE)).toEqual([
        { add_vacation_dates: [day(11)], remove_vacation_dates: [TAKEN] },
      ]);
      expect(openRoutes()).toEqual(routes);
      expect(store.getState().auth.showVacationModal).toBe(false);
    },
  );
});

test.each([0, 2])('a lost move closes the calendar, after %i failed looks', async (failures) => {
  const store = await open('VacationCalendar', { isEdit: true, vacation_date: TAKEN });
  tap(11);
  loseAnswer(UPDATE);
  for (let count = 0; count < failures; count++) await remote.fail('GET', INFO);
  press('Update');
  await act(remote.quiet);
  await act(remote.quiet);
  expect(shownRoute().name).toBe(failures ? 'VacationCalendar' : 'Vacation');

  act(() => tellChanged('day'));
  await act(remote.quiet);
  expect(openRoutes()).toEqual(['Home', 'Vacation']);
  expect(store.getState().auth.showVacationModal).toBe(false);
  expect(await remote.requests(UPDATE)).toHaveLength(1);
});

test('once days of a lost answer are seen to stand, a further day can be sent', async () => {
  await open('VacationCalendar');
  for (const ahead of [11, 12]) {
    tap(ahead);
    if (ahead === 11) {
      loseAnswer(ADD);
      // The calendar's own load, and the look for what was sent.
      await remote.fail('GET', INFO);
      await remote.fail('GET', INFO);
    }
    press('Submit');
    const isBusy = () => screen.queryByRole('button', { busy: true });
    await waitFor(() => expect(isBusy()).toBeNull());
    await act(remote.quiet);
    // The button drops a press that follows the one before too soon.
    await act(() => new Promise((done) => setTimeout(done, 400)));
  }
  expect(await remote.bodies(ADD)).toEqual([
    { vacation_dates: [day(11)] },
    { vacation_dates: [day(12)] },
  ]);
  expect(openRoutes()).toEqual(['Home', 'Vacation']);
});

test('a new day whose answer was lost can be moved once it is seen to stand', async () => {
  await open('VacationCalendar');
  loseAnswer(ADD);
  // The calendar's own load, and the look for what was sent.
  await remote.fail('GET', INFO);
  await remote.fail('GET', INFO);
  tap(11);
  press('Submit');
  await act(remote.quiet);
  act(() => tellChanged('day'));
  await act(remote.quiet);

  const leave = { vacation_date: day(11), type: 'PAID' };
  act(() => NavigationService.navigate('VacationCalendar', { isEdit: true, ...leave }));
  tap(12);
  press('Update');
  await act(remote.quiet);
  expect(await remote.bodies(UPDATE)).toEqual([
    { add_vacation_dates: [day(12)], remove_vacation_dates: [day(11)] },
  ]);
});

test.each(['Vacation', 'VacationCalendar'] as const)(
  '%s offers to try again, not an empty record',
  async (name) => {
    await remote.fail('GET', INFO);
    await open(name);
    expect(screen.queryByText('Paid leaves')).toBeNull();
    press('Try again');
    await act(remote.quiet);
    expect(screen.getByText('02')).toBeOnTheScreen();
  },
);

test('a touch closes only the hint that was open when it began', async () => {
  await open('Vacation');
  for (const count of ['02', '01']) {
    fireEvent(screen.getByText(count), 'touchStart');
    press(count);
  }
  await act(() => new Promise((done) => setTimeout(done, 200)));
  expect(screen.queryByText(/You keep the commission/)).toBeNull();
  fireEvent(screen.getByText(/You get no commission/), 'pointerDown');
  await waitFor(() => expect(screen.queryByText(/You get no commission/)).toBeNull());
});

test('the sheet asks before it deletes, and forgets its question when it closes', async () => {
  await open('Vacation');
  const chip = getHardDayMonth(TAKEN);
  press(chip);
  press('Delete');
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  press(chip);
  expect(screen.queryByText('Yes delete')).toBeNull();
  press('Delete');
  press('Yes delete');
  await act(remote.quiet);
  expect(await remote.bodies(DELETE)).toEqual([{ vacation_dates: [TAKEN] }]);
  await waitFor(() => expect(screen.queryByText(chip)).toBeNull());
  expect(screen.getByText('03')).toBeOnTheScreen();
});

test('a deletion whose answer was lost is not told as a failure', async () => {
  await open('Vacation');
  press(getHardDayMonth(TAKEN));
  press('Delete');
  loseAnswer(DELETE);
  press('Yes delete');
  await act(remote.quiet);
  await act(remote.quiet);
  expect(screen.queryByText(getHardDayMonth(TAKEN))).toBeNull();
  expect(toasts()).toEqual([]);
});
