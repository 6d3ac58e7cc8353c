import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { selectSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';

import { offerIds } from '../../../service/trade/partnerOffers';
import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { brownLogisticsWatchers } from './effects';

const mockPlay = jest.fn();
jest.mock('@/components/ui/motion/Celebration', () => ({
  Celebration: ({ ref }: { ref: { current: unknown } }) => void (ref.current = { play: mockPlay }),
}));

const remote = withLocalService();

const at = (name: string) => `/leader/brown-logistics/${name}`;
const QUIET = { metadata: { logistics_info: { error_popup: 'It is gone' } } };

async function open(config?: object) {
  mockPlay.mockClear();
  if (config) await remote.answer({ path: at('config'), body: config });
  await remote.signIn({ language: 'en' });
  await renderScreen('BrownLogistics', { effects: [brownLogisticsWatchers] });
  expect(screen.getByText(/please wait/)).toBeTruthy();
  await act(remote.quiet);
  await act(remote.quiet);
}

async function press(name: string, role = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await act(remote.quiet);
}

const answer = (id: number, name: string) =>
  fireEvent.press(within(screen.getByTestId(`request-${id}`)).getByRole('button', { name }));

/** The answers under way, and the reload that follows them. */
async function answered() {
  await waitFor(() => expect(screen.queryAllByRole('button', { busy: true }).length).toBe(0));
  await act(remote.quiet);
}

const tapBeside = () =>
  fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));

test('an offer takes one answer at a time, and other offers do not wait', async () => {
  await open(QUIET);
  await remote.answer({ path: at('config'), body: { ...QUIET, total_earnings: 10 } });
  act(() => {
    answer(offerIds.fresh, 'Accept');
    answer(offerIds.fresh, 'Reject');
    answer(offerIds.fresh, 'Accept');
    answer(offerIds.older, 'Reject');
  });
  await answered();
  expect(await remote.bodies(at('accept'))).toEqual([{ order_id: String(offerIds.fresh) }]);
  expect(await remote.bodies(at('reject'))).toEqual([{ order_id: String(offerIds.older) }]);
  expect(mockPlay).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/Farida|Harpreet/)).toBeNull();
  expect(screen.getByText('₹10')).toBeTruthy();

  await press('Accepted request', 'tab');
  expect(screen.getByText('Upcoming Deliveries : 1')).toBeTruthy();
});

test.each([
  [200, {}, false, []],
  [400, { error: 'ALREADY_TOOK_ACTION' }, true, []],
  [503, {}, false, ['Try again later']],
])('an accept answered with %i %j is not celebrated', async (status, body, isSorry, told) => {
  await open(QUIET);
  await remote.answer({ path: at('config'), body: QUIET });
  await remote.fail('POST', at('accept'), status, body);
  answer(offerIds.fresh, 'Accept');
  await answered();
  expect(mockPlay).not.toHaveBeenCalled();
  expect(selectSnackbar(store.getState()).shouldShow).toBe(false);
  expect(!!screen.queryByText('It is gone')).toBe(isSorry);
  expect(toasts()).toEqual(told);
  expect(await remote.requests(at('all-pending-requests'))).toHaveLength(2);
});

test('an offer that has gone is told also when the configuration has not come', async () => {
  await remote.fail('GET', at('config'), 403);
  await open();
  await remote.fail('POST', at('accept'), 400, { error: 'ALREADY_TOOK_ACTION' });
  answer(offerIds.fresh, 'Accept');
  await answered();
  expect(screen.getByText('Sorry')).toBeTruthy();
});

test('one press asks again for all that failed; until then no earnings are made up', async () => {
  for (const name of ['config', 'all-pending-requests', 'accepted-requests']) {
    await remote.fail('GET', at(name), 403);
  }
  await open();
  expect(screen.queryByText(/no pending|future earnings/)).toBeNull();
  fireEvent.press(screen.getAllByRole('button', { name: 'Try again' })[0]!);
  await act(remote.quiet);
  await act(remote.quiet);
  expect(screen.getByText('New requests')).toBeTruthy();
  expect(screen.getByText('Your future earnings')).toBeTruthy();

  await press('Accepted request', 'tab');
  expect(screen.queryByText(/orders delivered/)).toBeNull();
  await press('Try again');
  expect(screen.getByText('You have 0 orders delivered')).toBeTruthy();
});

test('both notices come once a visit, the warning when the info has been closed', async () => {
  const both = { show_brown_logistics_info: true, show_address_warning: true };
  const warning_popup = { title: 'Check the address' };
  const config = { ...both, metadata: { logistics_info: { warning_popup } } };
  await open(config);
  expect(screen.queryByText('Check the address')).toBeNull();
  await press('Close');
  expect(screen.getByText('Check the address')).toBeTruthy();
  // A tap beside it confirms it.
  tapBeside();
  await act(remote.quiet);

  await remote.answer({ path: at('config'), body: config });
  answer(offerIds.fresh, 'Reject');
  await answered();
  expect(screen.queryByText('Check the address')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect(outbox('event').map(({ name }) => name)).toEqual([
    'brown_default_info_page',
    'brown_info_page_btn_close',
    'brown_address_confirm_btn_click',
  ]);
  expect(await remote.bodies(at('track-action'))).toEqual([
    { event_name: 'brown_info_page_btn_close' },
    { event_name: 'brown_address_confirm_btn_click' },
  ]);
});

test("the info sheet's cross is reported only over the first tab", async () => {
  await open();
  await press('Close');
  tapBeside();
  await press('Accepted request', 'tab');
  await press('View full info');
  expect(screen.getByText('What to do after you accept')).toBeTruthy();
  await press('Close');
  expect(await remote.bodies(at('track-action'))).toEqual([
    { event_name: 'brown_info_page_btn_close' },
    { event_name: 'brown_address_confirm_btn_click' },
  ]);
});
