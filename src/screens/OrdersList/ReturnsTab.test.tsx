import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import type { ReturnRequest } from '@/api/records/returns';
import { ordersWatchers } from '@/effects/orders';
import { cancelReturnRequest } from '@/store/slices/returnOrders';

import { orderIds } from '../../../service/trade/firstDay/orders';
import { returnIds } from '../../../service/trade/firstDay/returns';
import { toasts } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { reachListEnd } from '../../../testing/pages';
import { renderWithStore } from '../../../testing/render';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { ReturnRequestCard } from './ReturnRequestCard';
import { returnOrdersWatchers } from './returnsEffects';

const remote = withLocalService();
const LIST = '/leader/rvp/get-returns-v2';

const asked = async () =>
  (await remote.requests(LIST)).map(({ query }) => `${query.offset}:${query.searchTerm ?? ''}`);

async function press(text: string | RegExp) {
  fireEvent.press(screen.getAllByText(text)[0]!);
  await act(remote.quiet);
}

async function searchReturns(text: string) {
  await remote.signIn({ language: 'en' });
  const store = await renderScreen('OrdersList', {
    effects: [ordersWatchers, returnOrdersWatchers],
  });
  await press('रिटर्न');
  fireEvent.changeText(screen.getByPlaceholderText('Search orders'), text);
  await waitFor(async () => expect(await asked()).toContain(`0:${text}`));
  await act(remote.quiet);
  return store;
}

test('a next page asks once, with the search text of the rows held', async () => {
  const store = await searchReturns('480');
  await reachListEnd();
  await reachListEnd();
  await act(remote.quiet);
  act(() => void store.dispatch(cancelReturnRequest({ return_req_id: returnIds.toPickUp })));
  await act(remote.quiet);
  await reachListEnd();
  await act(remote.quiet);

  const all = await asked();
  expect(all.slice(all.indexOf('0:480'))).toEqual(['0:480', '10:480', '0:', '10:']);
  expect(toasts()).toEqual(['The return is cancelled']);
});

test('a cancel that wants the customer’s code has failed', async () => {
  await searchReturns(String(orderIds.awaitingPickup));
  const body = { error: 'OTP_VERIFICATION_FAILED', message: 'Code needed' };
  await remote.answer({ method: 'POST', path: '/leader/rvp/cancel-v2', status: 412, body });
  await press('Cancel return');
  expect(outbox('event').map(({ name }) => name)).toContain('Return Cancelled');
  await press('Yes, cancel it');

  expect(toasts()).toEqual(['Try again later']);
  expect((await asked()).at(-1)).toBe(`0:${orderIds.awaitingPickup}`);
});

test('a chosen day shows in the whole list once its alert is answered', async () => {
  await searchReturns(String(orderIds.awaitingPickup));
  const before = (await asked()).length;
  await press('Change pickup day');
  await press(/^Tomorrow/);
  await press('सबमिट करें ');
  expect(screen.getByText('The pickup is booked')).toBeOnTheScreen();

  await press('Ok');
  expect(screen.queryByText('The pickup is booked')).toBeNull();
  expect(screen.getByText(/Pickup: Tomorrow/)).toBeOnTheScreen();
  expect(screen.getByPlaceholderText('Search orders')).toHaveDisplayValue('');
  const firstPages = (await asked()).slice(before).filter((page) => page.startsWith('0:'));
  expect(firstPages).toEqual([`0:${orderIds.awaitingPickup}`, '0:']);
});

const card = (item: ReturnRequest) => (
  <ReturnRequestCard item={item} navigateToDetails={() => {}} />
);

test('a recycled row keeps neither the sheet nor the day of another request', async () => {
  const row = {
    enable_schedule: true,
    set_schedule_date_text: 'Schedule',
    possible_pickup_days: [{ date: '2026-03-06', date_text: 'Friday' }],
  };
  await renderWithStore(card({ ...row, return_req_id: 1 }));
  await press('Schedule');
  await press('Friday');

  screen.rerender(card({ ...row, return_req_id: 2 }));
  expect(screen.queryByText('Friday')).toBeNull();
  await press('Schedule');
  expect(screen.getByRole('radio')).not.toBeChecked();
});

test('a chosen day that is no longer on offer cannot be sent', async () => {
  const row = { return_req_id: 1, enable_schedule: true, set_schedule_date_text: 'Schedule' };
  const offering = (date_text: string) =>
    card({ ...row, possible_pickup_days: [{ date: date_text, date_text }] });
  await renderWithStore(offering('Friday'));
  await press('Schedule');
  await press('Friday');
  const submit = screen.getByRole('button', { name: 'सबमिट करें ' });
  expect(submit).toBeEnabled();

  screen.rerender(offering('Saturday'));
  expect(submit).toBeDisabled();
});

test('a rejected request tells its reason, and neither a day nor an amount of 0', async () => {
  const status = { status: 'REJECTED', pickup_date_text: 'Friday', reject_reason: 'Used' };
  await renderWithStore(card({ ...status, price_after_discount: 0, payment_status: 'Paid' }));
  expect(screen.getByText('- Used')).toBeOnTheScreen();
  expect(screen.queryByText(/Friday|Paid|₹|undefined/)).toBeNull();
});
