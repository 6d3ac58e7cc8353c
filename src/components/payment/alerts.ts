import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { canPayOnline } from '@/platform/paymentGateway';
import { juspayStatus } from '@/platform/paymentGateway/constants';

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
