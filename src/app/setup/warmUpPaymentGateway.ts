import { put, select } from 'typed-redux-saga';

import type { BootConfig } from '@/api/records/boot';
import { isRecord } from '@/api/reply';
import { HyperSdkReact } from '@/platform/paymentGateway';
import { SET_JUSPAY_INIT_DATA, SET_JUSPAY_PREFETCH_DATA } from '@/store/actionTypes';
import { selectConfig, updateJuspayStatus } from '@/store/slices/configReducer';

/** Makes each of the three calls once in a session, so that the payment page opens without a wait. */
export function* warmUpPaymentGateway({ juspayInitiateData, juspayPrefetchData }: BootConfig) {
  if (!isRecord(juspayPrefetchData)) return;
  const { juspayStatus: done } = yield* select(selectConfig);

  if (!done.preFetch) {
    HyperSdkReact.preFetch(JSON.stringify(juspayPrefetchData));
    yield* put(updateJuspayStatus({ preFetch: true }));
    yield* put({ type: SET_JUSPAY_PREFETCH_DATA, payload: { juspayPrefetchData } });
  }
  if (!done.createHyperServices) {
    HyperSdkReact.createHyperServices();
    yield* put(updateJuspayStatus({ createHyperServices: true }));
  }
  if (!done.initiate && isRecord(juspayInitiateData)) {
    HyperSdkReact.initiate(JSON.stringify(juspayInitiateData));
    yield* put(updateJuspayStatus({ initiate: true }));
    yield* put({ type: SET_JUSPAY_INIT_DATA, payload: { juspayInitiateData } });
  }
}
