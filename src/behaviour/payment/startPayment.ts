import { reportError } from '@/analytics/crashReports';
import type { CreatedOrder } from '@/api/records/payment';
import { isRecord } from '@/api/reply';
import { backKey } from '@/platform/backKey';
import { HyperSdkReact } from '@/platform/paymentGateway';
import { selectConfig, updateJuspayStatus } from '@/store/slices/configReducer';
import { store } from '@/store/store';

import { expectResult, type Payer } from './gatewayEvents';

function jsonOf(payload: unknown, complaint: string) {
  if (!isRecord(payload)) throw new Error(complaint);
  return JSON.stringify(payload);
}

/** Does whatever the warm-up at start has left undone. */
async function prepareGateway() {
  const { juspayStatus: done, ...config } = selectConfig(store.getState());
  if (!done.preFetch) {
    HyperSdkReact.preFetch(jsonOf(config.juspayPrefetchData, 'Juspay PreFetch data not found'));
    store.dispatch(updateJuspayStatus({ preFetch: true }));
  }
  if (!done.createHyperServices) {
    HyperSdkReact.createHyperServices();
    store.dispatch(updateJuspayStatus({ createHyperServices: true }));
  }
  if (!(await HyperSdkReact.isInitialised()) || !done.initiate) {
    HyperSdkReact.initiate(jsonOf(config.juspayInitiateData, 'Juspay: Initiate data not found'));
  }
}

/** Returns the way to take it back. */
export const giveGatewayTheBackKey = () =>
  backKey.subscribe(() => !HyperSdkReact.isNull() && HyperSdkReact.onBackPressed());

export async function startPayment(payer: Payer, order: CreatedOrder): Promise<boolean> {
  try {
    await prepareGateway();
    HyperSdkReact.process(jsonOf(order.juspayProcessPayload, 'Juspay: Invalid Process Payload'));
    expectResult(payer, order);
    return true;
  } catch (error) {
    reportError(error);
    return false;
  }
}
