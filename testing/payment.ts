import { act } from '@testing-library/react-native';

import { paymentPageHost } from '@/platform/paymentGateway/host';
import type { PaymentOutcome, PaymentPageRequest } from '@/platform/paymentGateway/types';
import { selectLeaderId } from '@/store/slices/auth';
import { successSyncUser } from '@/store/slices/configReducer';
import { store } from '@/store/store';
import { orderKeysOf, storedOrdersOf, storeOrder } from '@/store/storedOrders';

import { gatewayStart } from '../service/neighbourhood/payments';
import type { RemoteControl } from '../service/remote';
import { settle } from './store';

/** For `after`: what a user sync leaves in the store for the gateway. */
export const gatewayData = [successSyncUser(gatewayStart)];

let page: PaymentPageRequest | null = null;

beforeEach(() => void paymentPageHost.attach((request) => (page = request)));
afterEach(() => page?.choose('back'));

/** The order on the payment page, while that is open. */
export const orderOnPaymentPage = () => page?.order;

/** Presses a button of the payment page, and waits until its result has gone out. */
export async function endPayment(outcome: PaymentOutcome) {
  await act(async () => {
    if (!page) throw new Error('The payment page is not open.');
    page.choose(outcome);
    do await settle();
    while (page);
  });
}

/** The app ends while the payment page is open: what the device holds stays. */
export async function endInGateway(remote: Pick<RemoteControl, 'record'>) {
  const [key = ''] = await orderKeysOf(selectLeaderId(store.getState()));
  const [unheard] = await storedOrdersOf(key);
  if (!unheard) throw new Error('Nothing is being paid.');
  await endPayment('back');
  await storeOrder(key, unheard);
  const { order_id } = unheard.completion;
  return { key, moneyComes: () => remote.record({ kind: 'payment', order_id, status: 'success' }) };
}
