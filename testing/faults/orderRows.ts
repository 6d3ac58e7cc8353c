import { fireEvent, screen } from '@testing-library/react-native';

import { TestIds } from '@/components/ui/TestIds';
import { ordersWatchers } from '@/effects/orders';
import { rrdInfoWatchers } from '@/effects/rrdInfo';
import { setSelectedOrder } from '@/store/slices/orders';

import type { Ledger } from '../../service/ledger';
import { orders, returns } from '../../service/trade/books';
import { orderIds } from '../../service/trade/firstDay/orders';
import { returnIds } from '../../service/trade/firstDay/returns';
import type { Order } from '../../service/trade/orders';
import { toasts } from '../feedback';
import { renderScreen } from '../screen';
import { type Remote, rest, type Row, shows, tap } from './row';

const ordersThatAre = (state: Order['state']) => (ledger: Ledger) =>
  ledger.open(orders).filter((order) => order.state === state).length;

/** With one entry on a marking page, a second press can mean no other. */
function keepOnly(book: { id: number }[], id?: number) {
  book.splice(0, book.length, ...book.filter((row) => row.id === id));
}

export const deliveryMark: Row = {
  path: '/leader/mark-cx-order-as-delivered-2-single',
  async open(remote) {
    keepOneDelivery(remote);
    await remote.signIn({ language: 'en' });
    return renderScreen('DeliveryReturn', { effects: [rrdInfoWatchers] });
  },
  send: () => tap('Mark delivery'),
  bookings: ordersThatAre('delivered'),
  showsSuccess: () => toasts().includes('Marked as delivered') || shows('Unmark'),
};

function keepOneDelivery({ ledger }: Remote) {
  keepOnly(ledger.open(returns));
  keepOnly(ledger.open(orders), orderIds.toDeliver);
}

/** A mark that its own question confirms. A failure closes the question. */
const askedMark = (route: 'DeliveryPage' | 'OrderDetails', mark: string, yes: string) => ({
  path: deliveryMark.path,
  async open(remote: Remote) {
    keepOneDelivery(remote);
    await remote.signIn({ language: 'en' });
    const store = await renderScreen(route, { params: { order_id: String(orderIds.toDeliver) } });
    await rest(remote);
    tap(mark);
    return store;
  },
  send() {
    if (!shows(yes)) tap(mark);
    tap(yes);
  },
  bookings: ordersThatAre('delivered'),
});

export const deliveryMarkOnList: Row = {
  ...askedMark('DeliveryPage', 'डिलीवर्ड', 'Yes'),
  showsSuccess: () => shows('Success!'),
};

export const deliveryMarkOnOrder: Row = {
  ...askedMark('OrderDetails', 'Mark delivered', 'Yes, delivered'),
  showsSuccess: () =>
    !!screen.queryByTestId(TestIds.order_scroll_view) &&
    !screen.queryByRole('button', { name: 'Mark delivered' }),
};

export const refundMark: Row = {
  path: `/leader/mark-refunded-to-cx/${returnIds.toRefund}`,
  async open(remote) {
    keepOnly(remote.ledger.open(returns), returnIds.toRefund);
    await remote.signIn({ language: 'en' });
    const store = await renderScreen('Refund', { effects: [rrdInfoWatchers] });
    await rest(remote);
    tap('Refund to customer');
    return store;
  },
  send() {
    if (!shows('Yes, paid')) tap('Refund to customer');
    tap('Yes, paid');
  },
  bookings: (ledger) => ledger.open(returns).filter(({ state }) => state === 'refunded').length,
  showsSuccess: () => toasts().includes('Marked as refunded') || shows('Unmark'),
};

export const cancel: Row = {
  path: '/leader/cancel',
  async open(remote) {
    await remote.signIn({ language: 'en' });
    const params = { order_id: orderIds.placed };
    const store = await renderScreen('OrderDetails', { params, effects: [ordersWatchers] });
    await rest(remote);
    tap('Cancel Order');
    fireEvent.press(await screen.findByText('Another reason'));
    return store;
  },
  send: () => tap('Cancel Order'),
  bookings: ordersThatAre('cancelled'),
  showsSuccess: () => shows(/^(Your order is canceled|Cancelled)$/),
  keepsInput: () => !!screen.queryByRole('radio', { name: 'Another reason', checked: true }),
};

const asksForDay = () => shows('पिकअप दिन चुनें');

function choosePickupDay() {
  if (asksForDay()) return;
  tap('सबमिट करें');
  if (asksForDay()) fireEvent.press(screen.getAllByRole('radio').at(-1)!);
}

export const productReturn: Row = {
  path: '/leader/rvp/submit',
  async open(remote) {
    await remote.signIn({ language: 'en' });
    const after = [setSelectedOrder(orderIds.returnable)];
    const store = await renderScreen('SelectProduct', { after });
    fireEvent.press(await screen.findByText('Another reason'));
    fireEvent.changeText(screen.getByLabelText('What is wrong?'), 'Too salty');
    choosePickupDay();
    return store;
  },
  send() {
    choosePickupDay();
    tap('सबमिट करें');
  },
  bookings: (ledger) => ledger.open(returns).length,
  showsSuccess: () => shows('Return requested'),
  keepsInput: () => !!screen.queryByDisplayValue('Too salty'),
};
