// Compiled here, the cards' download costs no test its time.
import '@/screens/Home/Payment/feeParts';

import { act, fireEvent, screen } from '@testing-library/react-native';

import { fetchMeWatchers } from '@/effects/fetchMe';
import { AskedModals } from '@/screens/Home/AskedModals';
import { LeaderPaymentWidget } from '@/screens/Home/Payment/LeaderPaymentWidget';
import { walletWatchers } from '@/screens/Wallet/effects';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { showPayNowModal } from '@/store/slices/payModal';

import { leaderPhones } from '../../service/neighbourhood/leaderPhones';
import { feeOrders } from '../../service/rooms/fee';
import { duePayments } from '../../service/rooms/payNow';
import { orders, wallet } from '../../service/trade/books';
import { customOrders } from '../../service/trade/customOrders';
import { withCart } from '../cart';
import { gatewayData } from '../payment';
import { renderScreen, shownRoute } from '../screen';
import { rest, type Row, shows, tap } from './row';

const UNCONFIRMED = /^An earlier order is not confirmed yet/;

/** While an order is unconfirmed, its page offers only to confirm it. */
function orderWith(testID: string) {
  const button = screen.queryAllByTestId(testID).at(-1);
  if (button) fireEvent.press(button);
  else tap('Confirm order');
}

export const cashOrder: Row = {
  path: '/leader/complete-order-3',
  open: (remote) => withCart(remote).openCart(),
  send: () => orderWith('place-order'),
  bookings: (ledger) => ledger.open(orders).length,
  showsSuccess: () => shownRoute().name === 'PlaceOrderSuccess',
  failureText: UNCONFIRMED,
};

export const onlineOrder: Row = {
  ...cashOrder,
  async open(remote) {
    const store = await cashOrder.open(remote);
    fireEvent.press(screen.getByText('Pay online'));
    return store;
  },
  isPaidOnline: true,
};

export const customOrder: Row = {
  ...onlineOrder,
  path: '/leader/complete-custom-order',
  async open(remote) {
    await remote.signIn({ language: 'en' });
    const params = { data: { sku_id: '9001', payable_amount: '249.50', moq: 2 } };
    const store = await renderScreen('CustomProductDetails', { params, after: gatewayData });
    await rest(remote);
    fireEvent.press(screen.getByTestId('add_product_to_cart'));
    return store;
  },
  send: () => orderWith('order_kre_bottom_strip'),
  bookings: (ledger) => ledger.open(customOrders).length,
};

function FeeCard() {
  return <LeaderPaymentWidget user={useAppSelector(selectUser)} />;
}

export const fee: Row = {
  path: '/leader/complete-custom-order',
  async open(remote) {
    await remote.signIn({ phone_number: leaderPhones.feePending, language: 'en' });
    const setting = { draw: FeeCard, after: gatewayData, effects: [fetchMeWatchers] };
    const store = await renderScreen('Home', setting);
    await screen.findByText('Complete registration');
    return store;
  },
  send: () => tap('Complete registration'),
  isPaidOnline: true,
  bookings: (ledger) => ledger.open(feeOrders).filter(({ isCompleted }) => isCompleted).length,
  showsSuccess: () => shows('We have recieved your payment'),
};

export const amountDue: Row = {
  path: '/db/confirm-online-payment',
  async open(remote) {
    await remote.signIn({ language: 'en' });
    const store = await renderScreen('Home', { draw: AskedModals, after: gatewayData });
    await act(async () => void store.dispatch(showPayNowModal()));
    return store;
  },
  send: () => tap('Pay Now'),
  isPaidOnline: true,
  bookings: (ledger) => ledger.open(duePayments).filter(({ isConfirmed }) => isConfirmed).length,
  showsSuccess: () => shows('Successful!'),
};

async function enterAmount() {
  fireEvent.changeText(await screen.findByLabelText('Enter Amount'), '100');
}

export const withdrawal: Row = {
  path: '/leader/wallet/withdraw',
  async open(remote) {
    await remote.signIn({ language: 'en' });
    const store = await renderScreen('WithdrawMoney', {
      also: ['WithdrawFromAcc'],
      effects: [walletWatchers],
    });
    await rest(remote);
    fireEvent.press(screen.getByText('50XXXXXXXXXX91'));
    await enterAmount();
    return store;
  },
  send: () => tap('Withdraw'),
  bookings: (ledger) => ledger.open(wallet).length,
  showsSuccess: () => shows('Congratulations!'),
  // Sending empties the field, so that no stray press pays out again.
  recover: enterAmount,
};
