import { failureMessage } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { t } from '@/i18n';
import {
  availablePaymentMethods,
  juspayStatus,
  no,
  yes,
} from '@/platform/paymentGateway/constants';
import { hideSnackbar } from '@/store/slices/snackbar';
import { store } from '@/store/store';
import { forgetOrder, type StoredOrder, storeOrder } from '@/store/storedOrders';

import { sayGatewayDidNotOpen, sayOfOrder } from './alerts';
import {
  type Attempt,
  completeOrder,
  endedOrder,
  forPress,
  pagesOnView,
  sayUnlessTold,
  settleOpenPayments,
} from './completeOrder';
import { completionAfter, hasSessionEnded, isPaidOnline } from './completions';
import { payAtGateway } from './payAtGateway';
import type { OrderRequest } from './purchase';
import { findUnconfirmed, firstSendings } from './unconfirmed';

async function completeFirst<Details, Receipt>(
  attempt: Attempt<Details, Receipt>,
  order: StoredOrder<Details>,
) {
  firstSendings.add(attempt.key);
  await storeOrder(attempt.key, order);
  return completeOrder(attempt, order, { isRepeat: false }).finally(() =>
    firstSendings.delete(attempt.key),
  );
}

/** For a leader who has gone on: "try again" would be taken for another customer's order. */
const sayNotCreated =
  <Details, Receipt>({ purchase, key }: Attempt<Details, Receipt>, details: Details) =>
  (error: unknown) => {
    const customerId = purchase.customerOf?.(details);
    if (!customerId || pagesOnView.has(key)) return sayUnlessTold(error);
    if (hasSessionEnded(error)) return;
    store.dispatch(hideSnackbar());
    const reason = failureMessage(error) ?? t('components/UnconfirmedOrder/refused');
    void sayOfOrder({ customerId }, reason);
  };

/** Creates the order, takes the payment and completes it. It never fails. */
export const payOrder = <Details, Receipt>(
  attempt: Attempt<Details, Receipt>,
  { method, details, create, openGateway = payAtGateway }: OrderRequest<Details>,
) =>
  forPress(sayNotCreated(attempt, details), async () => {
    const { purchase, leaderId, key } = attempt;
    if (await findUnconfirmed(key)) return { kind: 'unconfirmed' };
    const earlier = await settleOpenPayments(attempt);
    if (earlier) return earlier;

    const created = bodyOf(await create());
    // Money taken for an order without an id could never be completed.
    if (!created?.order_id) throw new Error(`${purchase.name} did not return an Order Id`);
    const { order_id } = created;
    const storedAt = Date.now();
    if (method === availablePaymentMethods.cod)
      return completeFirst(attempt, { completion: { is_cod: yes, order_id }, details, storedAt });
    if (method !== availablePaymentMethods.juspay)
      throw new Error(`Invalid payment method ${method}`);

    // Stored before the payment page opens: a cheap phone may close our app while the bank's is open.
    const unheard: StoredOrder<Details> = {
      completion: { is_cod: no, order_id },
      details,
      storedAt,
      stage: 'inGateway',
    };
    await storeOrder(key, unheard);
    const event = await openGateway(created, leaderId, purchase.onGatewayOpen);
    if (!event) {
      await forgetOrder(key, unheard);
      sayGatewayDidNotOpen(endedOrder(attempt, unheard));
      return { kind: 'notStarted' };
    }
    const completion = completionAfter(event, order_id);
    const gatewayStatus = event.payload.status;
    if (purchase.outlastsTimeOut && gatewayStatus === juspayStatus.timeout) {
      await storeOrder(key, { completion, details, storedAt: Date.now(), gatewayStatus });
      purchase.onNotPaid(gatewayStatus, endedOrder(attempt, unheard));
      return { kind: 'unconfirmed' };
    }
    if (event.result.error || (purchase.isOnlineOnly && !isPaidOnline(completion))) {
      await forgetOrder(key, unheard);
      purchase.onNotPaid(gatewayStatus, endedOrder(attempt, unheard));
      return { kind: 'notPaid' };
    }
    return completeFirst(attempt, { completion, details, storedAt: Date.now(), gatewayStatus });
  });
