import { reportError } from '@/analytics/crashReports';
import { ApiFailure } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { isUntold } from '@/api/policy';
import type { OrderCompletion } from '@/api/records/payment';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { reportUnlessFromClient } from '@/effects/session';
import { holdUpdates } from '@/effects/updates/holdUpdates';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { availablePaymentMethods, yes } from '@/platform/paymentGateway/constants';
import { selectLeaderId } from '@/store/slices/auth';
import { store } from '@/store/store';

import { sayGatewayDidNotOpen, sayTryAgain } from './alerts';
import {
  completionAfter,
  hasSessionEnded,
  isGivenUp,
  isPaidOnline,
  readCompletion,
  removeCompletion,
  storeCompletion,
} from './completions';
import { payAtGateway } from './payAtGateway';
import { isPaying, markPaying } from './paying';
import type { Ending, OrderRequest, Purchase, SentOrder } from './purchase';
import { firstSendings, isUnconfirmed } from './unconfirmed';

export type Attempt<Details, Receipt> = {
  purchase: Purchase<Details, Receipt>;
  leaderId: string;
  key: string;
};

/** The order keys whose page is on view. */
export const pagesOnView = new Set<string>();

async function underLock(steps: () => Promise<Ending>): Promise<Ending> {
  if (isPaying()) return { kind: 'notStarted' };
  const endAttempt = markPaying();
  const releaseUpdates = holdUpdates();
  try {
    return await steps();
  } catch (error) {
    reportUnlessFromClient(error);
    if (isUntold(error) || !(error instanceof ApiFailure)) sayTryAgain();
    return { kind: 'notStarted' };
  } finally {
    endAttempt();
    releaseUpdates();
  }
}

function tellUnconfirmed(key: string, error: unknown, isRepeat: boolean) {
  if (hasSessionEnded(error)) return;
  if (!pagesOnView.has(key)) showAlert('', t('components/UnconfirmedOrder/message'));
  else if (isRepeat) tellIfUntold(error);
}

async function complete<Details, Receipt>(
  { purchase, leaderId, key }: Attempt<Details, Receipt>,
  order: SentOrder<Details>,
  isRepeat: boolean,
): Promise<Ending> {
  // Signed out while the gateway was open: the completion waits for its own leader.
  if (selectLeaderId(store.getState()) !== leaderId) return { kind: 'unconfirmed' };
  const ended = () => ({ ...order, isOnView: pagesOnView.has(key) });

  let receipt: Receipt;
  try {
    receipt = await purchase.complete(order.completion);
  } catch (error) {
    reportUnlessFromClient(error);
    if (!isGivenUp(error, order, isRepeat)) {
      tellUnconfirmed(key, error, isRepeat);
      return { kind: 'unconfirmed' };
    }
    await removeCompletion(key);
    purchase.onRefused(ended());
    return { kind: 'refused', error };
  }

  await removeCompletion(key);
  try {
    purchase.onCompleted(receipt, ended());
  } catch (error) {
    // The order stands, so nothing may invite another.
    reportError(error);
  }
  return { kind: 'completed' };
}

async function completeFirst<Details, Receipt>(
  attempt: Attempt<Details, Receipt>,
  completion: OrderCompletion,
  details: Details,
) {
  const order = { completion, details, storedAt: Date.now() };
  firstSendings.add(attempt.key);
  await storeCompletion(attempt.key, order);
  return complete(attempt, order, false).finally(() => firstSendings.delete(attempt.key));
}

/** Creates the order, takes the payment and completes it. It never fails. */
export const payOrder = <Details, Receipt>(
  attempt: Attempt<Details, Receipt>,
  { method, details, create }: OrderRequest<Details>,
) =>
  underLock(async () => {
    const { purchase, leaderId, key } = attempt;
    if (await isUnconfirmed(key)) return { kind: 'unconfirmed' };

    const order = bodyOf(await create());
    // Money taken for an order without an id could never be completed.
    if (!order?.order_id) throw new Error(`${purchase.name} did not return an Order Id`);
    const { order_id } = order;
    if (method === availablePaymentMethods.cod)
      return completeFirst(attempt, { is_cod: yes, order_id }, details);
    if (method !== availablePaymentMethods.juspay)
      throw new Error(`Invalid payment method ${method}`);

    const event = await payAtGateway(order, leaderId, purchase.onGatewayOpen);
    if (!event) {
      sayGatewayDidNotOpen();
      return { kind: 'notStarted' };
    }
    const completion = completionAfter(event, order_id);
    if (event.result.error || (purchase.isOnlineOnly && !isPaidOnline(completion))) {
      purchase.onNotPaid(event.payload.status);
      return { kind: 'notPaid' };
    }
    return completeFirst(attempt, completion, details);
  });

/** Sends the stored completion again: the service answers a repeat as it did before. */
export const repeatCompletion = <Details, Receipt>(attempt: Attempt<Details, Receipt>) =>
  underLock(async () => {
    const order = await readCompletion<SentOrder<Details>>(attempt.key);
    return order ? complete(attempt, order, true) : { kind: 'notStarted' };
  });
