import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { canPayOnline } from '@/platform/paymentGateway';
import { juspayStatus } from '@/platform/paymentGateway/constants';
import type { StoredOrder } from '@/store/storedOrders';

import { isBeingPaid } from './completions';
import type { EndedOrder } from './purchase';

export const sayTryAgain = () => showAlert('', t('screens/PlaceOrder/PlaceOrderView/tryAgain'));

/** In a build without a gateway, trying again could never help. */
export const sayGatewayDidNotOpen = () =>
  canPayOnline ? sayTryAgain() : showAlert('', t('common/noOnlinePayment'));

export const sayPaymentFailed = () =>
  showAlert('', t('screens/PlaceOrder/PlaceOrderView/paymentFailed'));

/** A leader who left the gateway by the back key knows that nothing was paid. */
export function sayFailedUnlessLeft(status: unknown) {
  if (status !== juspayStatus.backpressed) sayPaymentFailed();
}

/** Why an order's subject can't be ordered or paid again yet. */
export const waitingTextOf = (order: StoredOrder) =>
  isBeingPaid(order)
    ? 'screens/PlaceOrder/PlaceOrderView/paymentStillProcessing'
    : 'components/UnconfirmedOrder/message';

/** "Try again" would mean nothing to a leader who has not just pressed. */
export function sayRefused(isCash: boolean, { isUnasked }: EndedOrder<unknown>) {
  if (!isCash) sayPaymentFailed();
  else if (isUnasked) showAlert('', t('components/UnconfirmedOrder/refused'));
  else sayTryAgain();
}
