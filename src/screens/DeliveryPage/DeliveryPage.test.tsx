import { act, fireEvent, renderHook, screen, within } from '@testing-library/react-native';

import { tellChanged } from '@/store/changes';

import { leaderPhones } from '../../../service/neighbourhood/leaderPhones';
import { orderIds } from '../../../service/trade/firstDay/orders';
import { loseAnswer } from '../../../testing/faults/line';
import { toasts } from '../../../testing/feedback';
import { pressBackKey, renderScreen, shownRoute } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { rowsOf, useDeliveriesList } from './useDeliveriesList';

const remote = withLocalService();

const LIST = '/leader/deliveries-list';
const MARK = '/leader/mark-cx-order-as-delivered-2-single';
const REPORT = '/leader/mark-cx-order-as-not-delivered';
const NO_CASH = 'The customer had no cash';

async function open() {
  await remote.signIn({ language: 'en' });
  await renderScreen('DeliveryPage');
  await act(remote.quiet);
}

/** A write, and the reload that follows it. */
async function written() {
  await act(remote.quiet);
  await act(remote.quiet);
}

const button = (name: string) => screen.getByRole('button', { name });

const pressOn = (id: number, text: string) =>
  fireEvent.press(within(screen.getByTestId(`delivery-${id}`)).getByText(text));

async function deliver(id: number) {
  pressOn(id, 'डिलीवर्ड');
  const yes = button('Yes');
  act(() => [yes, yes].forEach((one) => fireEvent.press(one)));
  await written();
}

test('a page is sorted by what its titles mean, and each title stands once', () => {
  const days = ['Thu, 9 May, 2024', 'soon', '10 May, 2024', 'Thu, 9 May, 2024'];
  const rows = rowsOf({
    orders: days.map((delivered_at, order_id) => ({ delivered_at, order_id })),
  });
  expect(rows.map(({ order, title }) => [order.order_id, title])).toEqual([
    [2, '10 May 2024'],
    [0, 'Thu 9 May, 2024'],
    [3, undefined],
    [1, 'soon'],
  ]);
});

test('fifty orders come first, then ten at a time until all are there', async () => {
  await remote.signIn({ phone_number: leaderPhones.busy });
  const { result } = renderHook(useDeliveriesList);
  for (let turn = 0; turn < 3; turn++) {
    await act(remote.quiet);
    act(() => result.current.paging.loadMore());
  }
  expect(result.current.paging.rows).toHaveLength(54);
  expect((await remote.requests(LIST)).map(({ query }) => query)).toEqual([
    { limit: '50', offset: '0' },
    { limit: '10', offset: '50' },
  ]);
});

test('a delivery is marked once, names its customer, and goes though the reload fails', async () => {
  await open();
  await remote.fail('GET', LIST, 403);
  await deliver(orderIds.toDeliver);
  expect(screen.getByText('You have ordered Asha Mehta Successfully delivered.')).toBeTruthy();
  expect(await remote.bodies(MARK)).toEqual([{ order_id: orderIds.toDeliver }]);
  fireEvent.press(button('Close'));
  expect(screen.queryByTestId(`delivery-${orderIds.toDeliver}`)).toBeNull();
});

test.each([
  [503, ['Try again later']],
  [403, []],
])('a mark that ends in %i is no success, and the list loads again', async (status, told) => {
  await open();
  await remote.fail('POST', MARK, status);
  await deliver(orderIds.toDeliver);
  expect(screen.queryByText(/Success!|Do you want/)).toBeNull();
  expect(toasts()).toEqual(told);
  expect(await remote.requests(LIST)).toHaveLength(2);
});

test('a mark whose answer was lost is told as done, and as nothing else', async () => {
  await open();
  loseAnswer(MARK);
  await deliver(orderIds.toDeliver);
  expect(screen.getByText('You have ordered Asha Mehta Successfully delivered.')).toBeTruthy();
  expect(toasts()).toEqual([]);
});

test('the list reloads when the code screen has marked a delivery', async () => {
  await open();
  await deliver(orderIds.needsCode);
  expect(shownRoute()).toMatchObject({
    name: 'OTPVerification',
    params: { action: 'confirmDelivery', id: orderIds.needsCode, otpLength: 4 },
  });
  expect(toasts()).toEqual([]);
  act(() => tellChanged('deliveries'));
  await pressBackKey();
  await act(remote.quiet);
  expect(await remote.requests(LIST)).toHaveLength(2);
});

test('only the cross clears the reason, and nothing closes the sheet during a report', async () => {
  const reopen = () => pressOn(orderIds.toDeliver, 'डिलीवर नहीं हुआ');
  const choose = () => fireEvent.press(screen.getByRole('radio', { name: NO_CASH }));
  const leave = () =>
    fireEvent.press(screen.getByTestId('backdrop', { includeHiddenElements: true }));
  await open();
  reopen();
  choose();
  fireEvent.press(button('Close'));
  reopen();
  expect(button('Submit')).toBeDisabled();

  choose();
  leave();
  reopen();
  fireEvent.press(button('Submit'));
  fireEvent.press(button('Submit'));
  leave();
  expect(screen.getByRole('radio', { name: NO_CASH })).toBeChecked();

  await written();
  expect(await remote.bodies(REPORT)).toHaveLength(1);
  expect(
    within(screen.getByTestId(`delivery-${orderIds.toDeliver}`)).getByText(NO_CASH),
  ).toBeTruthy();
});
