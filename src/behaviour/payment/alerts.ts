import { getTlUser } from '@/api/customers';
import { recordOf } from '@/api/outcome';
import type { Contact } from '@/api/records/contact';
import type { Id } from '@/api/reply';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert/types';
import { canPayOnline } from '@/platform/paymentGateway';
import { juspayStatus } from '@/platform/paymentGateway/constants';
import { leaderMemory } from '@/store/leaderMemory';
import { selectUserToken } from '@/store/slices/auth';
import { store } from '@/store/store';
import type { StoredOrder } from '@/store/storedOrders';

import { isBeingPaid } from './completions';
import type { EndedOrder } from './purchase';

export const sayTryAgain = () => showAlert('', t('screens/PlaceOrder/PlaceOrderView/tryAgain'));

export const sayPaymentFailed = () =>
  showAlert('', t('screens/PlaceOrder/PlaceOrderView/paymentFailed'));

/** Why an order's subject can't be ordered or paid again yet. */
export const waitingTextOf = (order: StoredOrder) =>
  isBeingPaid(order)
    ? 'screens/PlaceOrder/PlaceOrderView/paymentStillProcessing'
    : 'components/UnconfirmedOrder/message';

/** An order is stored without names, and on a bad line none can be asked for when it fails. */
const customerNames = leaderMemory<string | undefined>();

export const noteCustomer = ({ user_id, user_name }: Contact) =>
  void customerNames.set(String(user_id), user_name);

const nameOf = async (customerId: Id) =>
  customerNames.get(String(customerId)) ??
  getTlUser(customerId, { isQuiet: true }).then(
    (reply) => recordOf(reply).user_name,
    () => undefined,
  );

/** For a leader who is busy with something else by now: it names the customer and the order, if there is one. */
export async function sayOfOrder(
  { customerId, completion }: Partial<EndedOrder<unknown>>,
  text: string,
  buttons?: AlertButton[],
) {
  const session = selectUserToken(store.getState());
  const name = customerId && (await nameOf(customerId));
  // The same text is told once: without its number, a second order's would be taken for it.
  const title = [name, completion?.order_id].filter(Boolean).join(' · ');
  if (selectUserToken(store.getState()) === session) showAlert(title, text, buttons);
}

/** "Try again" would mean nothing to a leader who has not just pressed, or has gone on to another order. */
const isFarFrom = (order: EndedOrder<unknown>) => order.isUnasked || !order.isOnView;

export function sayNotPlaced(order: EndedOrder<unknown>) {
  if (isFarFrom(order)) void sayOfOrder(order, t('components/UnconfirmedOrder/refused'));
  else sayTryAgain();
}

export function sayNotPaid(order: EndedOrder<unknown>) {
  if (isFarFrom(order))
    void sayOfOrder(order, t('screens/PlaceOrder/PlaceOrderView/paymentFailed'));
  else sayPaymentFailed();
}

/** In a build without a gateway, trying again could never help. */
export function sayGatewayDidNotOpen(order: EndedOrder<unknown>) {
  if (canPayOnline) sayNotPlaced(order);
  else showAlert('', t('common/noOnlinePayment'));
}

/** A leader who left the gateway by the back key knows that nothing was paid. */
export function sayFailedUnlessLeft(status: unknown, order: EndedOrder<unknown>) {
  if (status !== juspayStatus.backpressed) sayNotPaid(order);
}
