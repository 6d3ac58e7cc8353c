import { failureStatus, isFormerSession, isNoAnswer } from '@/api/failure';
import type { OrderCompletion } from '@/api/records/payment';
import type { Id } from '@/api/reply';
import { DAY_MS, MINUTE_MS } from '@/i18n/dates';
import { juspayStatus, no, yes } from '@/platform/paymentGateway/constants';
import type { StoredOrder } from '@/store/storedOrders';

import type { GatewayEvent } from './gatewayEvents';

/** For a result of the gateway that is no error. */
export const completionAfter = ({ payload }: GatewayEvent, order_id: Id): OrderCompletion => ({
  is_cod: payload.status === juspayStatus.cod_initiated ? yes : no,
  order_id,
});

export const isPaidOnline = ({ is_cod }: OrderCompletion) => is_cod === no;

export const hasSessionEnded = (error: unknown) =>
  isFormerSession(error) || failureStatus(error) === 401;

/** The bank has not said yes or no yet. */
export const isBeingPaid = ({ gatewayStatus }: StoredOrder) =>
  gatewayStatus === juspayStatus.authorizing || gatewayStatus === juspayStatus.timeout;

const LONGEST_PAYMENT_MS = 60 * MINUTE_MS;

const mayMoneyStillCome = (order: StoredOrder) =>
  (isBeingPaid(order) || order.stage === 'inGateway') &&
  Date.now() - order.storedAt < LONGEST_PAYMENT_MS;

export const isRefusal = (error: unknown) => failureStatus(error) === 400;

/** Whether a failure is the end of a completion. If not, it is kept, to be sent again. */
export function isGivenUp(error: unknown, order: StoredOrder, isRepeat: boolean) {
  // It may be booked, however long the phone was off.
  if (hasSessionEnded(error) || isNoAnswer(error)) return false;
  if (isRefusal(error)) return !mayMoneyStillCome(order);
  if (isRepeat) return Date.now() - order.storedAt >= DAY_MS;
  return !isPaidOnline(order.completion);
}
