import { act, fireEvent, screen } from '@testing-library/react-native';

import { vacationWatchers } from '@/screens/Vacation/effects';

import { dayFromToday } from '../../service/neighbourhood/days';
import { tickets } from '../../service/support/tickets';
import { leaveDays } from '../../service/trade/leave';
import { wallBook } from '../../service/wall/book';
import { renderScreen, shownRoute } from '../screen';
import { press, supportDesk } from '../support';
import { rest, type Row, shows, tap } from './row';

const WORDS = 'The packet was torn';
const keepsWords = () => !!screen.queryByDisplayValue(WORDS);

async function describeProblem() {
  // A recent ticket above the topics may have the same name.
  fireEvent.press((await screen.findAllByRole('button', { name: 'Another problem' })).at(-1)!);
  fireEvent.changeText(await screen.findByLabelText('What happened?'), WORDS);
}

export const ticket: Row = {
  path: '/support/pl/new',
  async open(remote) {
    const store = await supportDesk(remote)('SupportTree');
    await describeProblem();
    return store;
  },
  send() {
    // The form waits a second before it sends.
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
    tap('Submit');
    act(() => jest.runOnlyPendingTimers());
    jest.useRealTimers();
  },
  bookings: (ledger) => ledger.open(tickets).length,
  showsSuccess: () => shows('View registered issue'),
  failureText: /Please try after sometime/,
  // The failure's dialog leads to the root list, and the walk begins anew.
  async recover() {
    await press('Go to support');
    await describeProblem();
  },
};

export const post: Row = {
  path: '/wall/v2/community/post',
  async open(remote) {
    await remote.signIn({ language: 'en' });
    const store = await renderScreen('NayaPost');
    fireEvent.changeText(screen.getByPlaceholderText('Start typing here'), WORDS);
    return store;
  },
  send: () => tap('Post'),
  bookings: (ledger) => ledger.open(wallBook).posts.length,
  showsSuccess: () => shownRoute().name === 'Home',
  keepsInput: keepsWords,
};

const chooseDay = () => fireEvent.press(screen.getByTestId(`day-${dayFromToday(11)}`));

export const leave: Row = {
  path: '/leader/pl-vacation-v2/add-vacation',
  async open(remote) {
    await remote.signIn({ language: 'en' });
    const store = await renderScreen('VacationCalendar', { effects: [vacationWatchers] });
    await rest(remote);
    chooseDay();
    return store;
  },
  send: () => tap('Submit'),
  bookings: (ledger) => ledger.open(leaveDays).length,
  showsSuccess: () => shownRoute().name === 'Vacation',
  // Every submission ends by emptying the selection.
  recover: chooseDay,
};
