import { act, waitFor } from '@testing-library/react-native';

import { placeOrder } from '@/api/checkout';
import { bodyOf } from '@/api/outcome';
import { purchases } from '@/app/overlays/purchases';
import { CART_ORDERS } from '@/components/cart/cartOrders';
import { ordersWatchers } from '@/effects/orders';
import { network } from '@/platform/network';
import { OrdersList } from '@/screens/OrdersList/OrdersList';
import { orderKey, storeOrder } from '@/store/storedOrders';

import { ASHA, ghee, IMRAN_WITH_CASHBACK, withCart } from '../../../testing/cart';
import { lastAlert, pressInAlert, toasts } from '../../../testing/feedback';
import { renderScreen } from '../../../testing/screen';
import { withLocalService } from '../../../testing/service';
import { useStoredOrders } from './useStoredOrders';

const remote = withLocalService();
const { choose } = withCart(remote);

const COMPLETE = '/leader/complete-order-3';

const loads = async () =>
  (await remote.requests('/leader/orders-list')).filter(({ query }) => query.offset === '0').length;

function OrdersUnderOverlays() {
  useStoredOrders(purchases);
  return <OrdersList />;
}

async function openList() {
  const subscribe = jest.spyOn(network, 'subscribe');
  const { leader } = await remote.signIn({ language: 'en' });
  await renderScreen('OrdersList', { draw: OrdersUnderOverlays, effects: [ordersWatchers] });
  const linkIs = (hasLink: boolean) => act(() => subscribe.mock.lastCall?.[0](hasLink));
  linkIs(true);
  await act(remote.quiet);

  return {
    linkIs,
    async networkReturns() {
      linkIs(false);
      linkIs(true);
      for (let load = 0; load < 3; load += 1) await act(remote.quiet);
    },
    /** Ordered in cash, and never confirmed. */
    async leaveUnconfirmed(customerId: number) {
      choose(customerId, [ghee]);
      const order = placeOrder({ userId: customerId, paymentMethod: 'COD' });
      const { order_id = '' } = bodyOf(await order);
      await storeOrder(orderKey(String(leader.id), CART_ORDERS, customerId), {
        completion: { is_cod: 'YES', order_id },
        details: { customerId, paymentMethod: 'COD', isWhatsappOpted: true, cart: {} },
        storedAt: Date.now(),
      });
    },
  };
}

test('when the network returns, an order goes out by itself, and the open list loads once', async () => {
  const { linkIs, networkReturns, leaveUnconfirmed } = await openList();
  await leaveUnconfirmed(ASHA);
  const loadsBefore = await loads();

  linkIs(true);
  await act(remote.quiet);
  expect(await remote.requests(COMPLETE)).toEqual([]);

  await remote.fail('POST', COMPLETE, 504);
  await networkReturns();
  expect([toasts(), lastAlert()]).toEqual([[], undefined]);
  expect(await loads()).toBe(loadsBefore);

  await networkReturns();
  expect(lastAlert()?.message).toBe('Your order has been placed.');
  expect(await loads()).toBe(loadsBefore + 1);
});

test('of two orders that are confirmed later, each is told, with its customer', async () => {
  const { networkReturns, leaveUnconfirmed } = await openList();
  await leaveUnconfirmed(ASHA);
  await leaveUnconfirmed(IMRAN_WITH_CASHBACK);
  await networkReturns();
  expect(lastAlert()?.title).toMatch(/^Asha Mehta · \d+$/);
  await pressInAlert('Ok');
  await waitFor(() => expect(lastAlert()?.title).toMatch(/^Imran/));
  expect(lastAlert()?.message).toBe('Your order has been placed.');
});
