import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { juspayStatus } from '@/platform/paymentGateway/constants';

export const sayTryAgain = () => showAlert('', t('screens/PlaceOrder/PlaceOrderView/tryAgain'));

export const sayPaymentFailed = () =>
  showAlert('', t('screens/PlaceOrder/PlaceOrderView/paymentFailed'));

/** A leader who left the gateway by the back key knows that nothing was paid. */
export function sayFailedUnlessLeft(status: unknown) {
  if (status !== juspayStatus.backpressed) sayPaymentFailed();
}
