import { failureStatus, isFormerSession, isNoAnswer } from '@/api/failure';
import type { OrderCompletion } from '@/api/records/payment';
import { type Id, isRecord } from '@/api/reply';
import { DAY_MS } from '@/i18n/dates';
import { juspayStatus, no, yes } from '@/platform/paymentGateway/constants';
import { getData, setData } from '@/platform/storage';

import type { GatewayEvent } from './gatewayEvents';

/** On the device from before it is sent, so that not even a killed app takes the money again. */
export type StoredCompletion = { completion: OrderCompletion; storedAt: number };

/** For a result of the gateway that is no error. */
export const completionAfter = ({ payload }: GatewayEvent, order_id: Id): OrderCompletion => ({
  is_cod: payload.status === juspayStatus.cod_initiated ? yes : no,
  order_id,
});

export const isPaidOnline = ({ is_cod }: OrderCompletion) => is_cod === no;

export const hasSessionEnded = (error: unknown) =>
  isFormerSession(error) || failureStatus(error) === 401;

/** Whether a failure is the end of a completion. If not, it is kept, to be sent again. */
export function isGivenUp(error: unknown, stored: StoredCompletion, isRepeat: boolean) {
  if (hasSessionEnded(error)) return false;
  if (failureStatus(error) === 400) return true;
  if (isRepeat) return Date.now() - stored.storedAt >= DAY_MS;
  return !isNoAnswer(error) && !isPaidOnline(stored.completion);
}

async function readAll<Stored>() {
  const all = await getData<Record<string, Stored | undefined>>('unconfirmedOrders');
  return isRecord(all) ? all : {};
}

export const readCompletion = async <Stored extends StoredCompletion>(key: string) =>
  (await readAll<Stored>())[key];

export const storeCompletion = async (key: string, stored: StoredCompletion | undefined) =>
  setData('unconfirmedOrders', { ...(await readAll()), [key]: stored });

export const removeCompletion = (key: string) => storeCompletion(key, undefined);
