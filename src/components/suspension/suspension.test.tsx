import { fireEvent, screen } from '@testing-library/react-native';

import type { LeaderUser } from '@/api/records/leader';
import * as auth from '@/store/slices/auth';

import { outbox } from '../../../testing/outbox';
import { renderScreen, shownRoute } from '../../../testing/screen';
import { SuspensionModal } from './SuspensionModal';
import { SuspensionMsg } from './SuspensionMsg';

const Both = () => (
  <>
    <SuspensionMsg />
    <SuspensionModal />
  </>
);

const show = (leader: LeaderUser, asksForModal: boolean, isFetched = true) =>
  renderScreen('Home', {
    draw: Both,
    after: [
      auth.setTeamLeaderDetails({ ...leader, language: 'en' }),
      auth.showSuspensionModal(asksForModal),
      isFetched ? auth.setFetchMeCompleted() : auth.resetFetchMeCompleted(),
    ],
  });

const shown = () => [
  ...(screen.queryByText(/^Your account has been/) ? ['card'] : []),
  ...(screen.queryByText(/^Your account Has been/) ? ['modal'] : []),
];

test.each([
  [{ is_suspended: true }, true, true, ['modal']],
  [{ leader_state: 'LEADER_SUSPENDED', is_suspended: false }, false, true, ['card']],
  [{ is_suspended: true }, true, false, []],
  [{ is_suspended: true }, false, false, []],
  [{ leader_state: 'LEADER_APPROVED' }, true, true, []],
  [{ leader_state: 'LEADER_APPROVED' }, false, true, []],
])('%j, modal asked for: %s, record fetched: %s', async (leader, asked, isFetched, views) => {
  await show(leader, asked, isFetched);
  expect(shown()).toEqual(views);
});

test('the back key leaves the modal open; its cross gives way to the card', async () => {
  await show({ is_suspended: true }, true);
  fireEvent(screen.getByText('Account suspended'), 'requestClose');
  expect(shown()).toEqual(['modal']);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(shown()).toEqual(['card']);
});

test.each([true, false])('"Raise Ticket" opens the request (in the modal: %s)', async (inModal) => {
  const store = await show({ is_suspended: true }, inModal);
  fireEvent.press(screen.getByText('Raise Ticket'));

  expect(shownRoute()).toEqual({ name: 'RaiseTicket', params: { isLeaderSuspended: true } });
  expect(outbox('event').map(({ name }) => name)).toEqual(['Ticket raised click']);
  expect(store.getState().auth.showSuspensionModal).toBe(false);
});
