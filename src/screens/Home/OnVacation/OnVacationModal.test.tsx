/*
 * Tests which leave card the pop-up shows, and when the store's flag for it is cleared. Each test
 * stores the cards through show, presses buttons by their text, and then looks at the screen, the
 * route or the flag.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { VacationCards } from '@/api/records/vacation';
import { writeDay } from '@/i18n/dates';
import { setLanguage, updateVacationModalData } from '@/store/slices/auth';

import { pressBackKey, renderScreen, shownRoute } from '../../../../testing/screen';
import { settle } from '../../../../testing/store';
import { OnVacationModal } from './OnVacationModal';

const TITLE = "You're on vacation!";
const UPCOMING = {
  title: 'Next leave',
  buttons: [{ text: 'Change' }, { text: 'Close' }],
  vacation_date: '2030-03-05',
  vacation_type: 'UNPAID' as const,
};

/**
 * The stored day is today unless a test gives another, because the modal draws nothing for any
 * other day. The result is a function that reads the flag anew, so a test can ask before and after
 * a press.
 */
async function show(vacationDetails: VacationCards, vacationModalDay = writeDay(new Date())) {
  const stored = { showVacationModal: true, vacationDetails, vacationModalDay };
  const store = await renderScreen('Home', {
    draw: OnVacationModal,
    after: [setLanguage('en'), updateVacationModalData(stored)],
  });
  await act(settle);
  return () => store.getState().auth.showVacationModal;
}

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('the upcoming card follows today’s, hides under the calendar and is there again after it', async () => {
  const isWanted = await show({ TODAY: {}, UPCOMING });
  await press('Okay');
  await press('Change');
  expect(shownRoute()).toEqual({
    name: 'VacationCalendar',
    params: { isEdit: true, vacation_date: '2030-03-05', type: 'UNPAID' },
  });
  // Hidden elements are searched too: a card that was merely covered by the calendar would
  // otherwise pass as gone.
  expect(screen.queryByText('Next leave', { includeHiddenElements: true })).toBeNull();

  pressBackKey();
  // Change leaves the flag set, so the card is back after the calendar. Only Close, the second
  // button, clears it.
  expect(isWanted()).toBe(true);
  await press('Close');
  expect(isWanted()).toBe(false);
});

test('a lone card for today ends the pop-up', async () => {
  const isWanted = await show({ TODAY: {} });
  expect(await screen.findByText(TITLE)).toBeOnTheScreen();
  await press('Okay');
  expect(isWanted()).toBe(false);
});

test('a pop-up that was stored on another day stays away', async () => {
  await show({ TODAY: {} }, '2020-01-01');
  expect(screen.queryByText(TITLE)).toBeNull();
});
