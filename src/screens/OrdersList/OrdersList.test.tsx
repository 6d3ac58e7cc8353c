import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ordersWatchers } from '@/effects/orders';
import { sharing } from '@/platform/sharing';
import { tellChanged } from '@/store/changes';
import { lastSeen } from '@/store/heldList';
import { getAllOrdersReq } from '@/store/slices/orders';

import { orderIds } from '../../../service/trade/firstDay/orders';
import { lastAlert } from '../../../testing/feedback';
import { outbox } from '../../../testing/outbox';
import { reachListEnd } from '../../../testing/pages';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';

const remote = withLocalService();
const PATH = '/leader/orders-list';

const asked = async () =>
  (await remote.requests(PATH)).map(({ query }) => `${query.offset}:${query.searchTerm ?? ''}`);

// The list draws ahead, and so may ask for further pages by itself.
const firstPages = async () => (await asked()).filter((page) => page.startsWith('0:'));

async function openOrders(params = {}) {
  await remote.signIn({ language: 'en' });
  const store = await renderScreen('OrdersList', { params, effects: [ordersWatchers] });
  await act(remote.quiet);
  return store;
}

async function search(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText('Search orders'), text);
  await waitFor(async () => expect(await asked()).toContain(`0:${text}`));
  await act(remote.quiet);
}

async function scrollOn() {
  await remote.answer({ method: 'GET', path: PATH, delayMs: 300 });
  await reachListEnd();
  await reachListEnd();
  await act(remote.quiet);
}

test('a next page is asked for once, with the search text of the rows held', async () => {
  const store = await openOrders();
  await search('Asha');
  await scrollOn();
  // As a saved rating does.
  await act(async () => void store.dispatch(getAllOrdersReq({ replace: true, isPulled: true })));
  await act(remote.quiet);
  await scrollOn();

  // The list draws ahead, and so may have asked for further pages by itself.
  const all = await asked();
  const sinceSearch = all.slice(all.indexOf('0:Asha'));
  expect(sinceSearch.filter((page) => /^1?0:/.test(page))).toEqual([
    '0:Asha',
    '10:Asha',
    '0:',
    '10:',
  ]);
  expect(new Set(sinceSearch).size).toBe(sinceSearch.length);
});

test('a search that fails shows no rows of the one before, and can be tried again', async () => {
  await openOrders();
  await remote.fail('GET', PATH);
  await search(String(orderIds.rated));
  expect(screen.queryByTestId('order_no_0')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: /try again/i }));
  expect(await screen.findByText(String(orderIds.rated))).toBeOnTheScreen();
});

test('others who ask for the whole list empty the search, and are asked for it once', async () => {
  const store = await openOrders();
  const field = screen.getByPlaceholderText('Search orders');
  await search('Asha');
  await act(async () => void store.dispatch(getAllOrdersReq({ replace: true })));
  expect(screen.queryByTestId('order_no_0')).toBeNull();
  expect(field).toHaveDisplayValue('');
  await act(remote.quiet);

  fireEvent.changeText(field, 'Asha');
  await waitFor(async () => expect(await firstPages()).toEqual(['0:', '0:Asha', '0:', '0:Asha']));
});

test('after news the search and its rows stay, and load again as far as they were read', async () => {
  await openOrders();
  await search('Asha');
  await scrollOn();
  const before = (await asked()).length;
  lastSeen.set('orders', 12);

  act(() => tellChanged('orders'));
  expect(screen.getByTestId('order_no_0')).toBeOnTheScreen();
  await act(remote.quiet);
  expect((await asked()).slice(before, before + 2)).toEqual(['0:Asha', '10:Asha']);
  expect(await firstPages()).toHaveLength(3);
  expect(screen.getByPlaceholderText('Search orders')).toHaveDisplayValue('Asha');
});

test('from the shop, only today’s orders show, and no page is asked for behind them', async () => {
  await openOrders({ fromShop: true });
  await reachListEnd();
  await act(remote.quiet);
  expect(await asked()).toEqual(['0:']);
  expect(screen.getByText(String(orderIds.placed))).toBeOnTheScreen();
  expect(screen.queryByText(String(orderIds.atHub))).toBeNull();
  expect(screen.queryByText(String(orderIds.onTheWay))).toBeNull();
});

test('without WhatsApp no bill counts as shared', async () => {
  jest.spyOn(sharing, 'isInstalled').mockResolvedValue(false);
  await openOrders();
  await act(async () => fireEvent.press(screen.getAllByText('बिल शेयर करें')[0]!));

  expect(lastAlert()?.message).toBe('Install WhatsApp to Share');
  expect(outbox('event').map(({ name }) => name)).not.toContain('My Order Share Order');
});
