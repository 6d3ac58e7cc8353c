import gateway from 'hyper-sdk-react';
import { DeviceEventEmitter } from 'react-native';

import { appState } from '../appState';
import type { OnHyperEvent, PaymentGateway } from './types';

export const canPayOnline = true;

/** Without an activity or its services the library does nothing, in silence: so these are checked. */
export const HyperSdkReact: PaymentGateway = {
  preFetch: (payload) => gateway.preFetch(payload),
  createHyperServices: () => gateway.createHyperServices(),
  initiate: (payload) => gateway.initiate(payload),
  isInitialised() {
    // None were made when a push message started the app: it had no activity then.
    if (gateway.isNull()) gateway.createHyperServices();
    return gateway.isInitialised();
  },
  process(payload) {
    if (gateway.isNull()) throw new Error('The payment gateway has no services.');
    if (appState.current() !== 'active') throw new Error('The payment page has no screen.');
    gateway.process(payload);
  },
  isNull: () => gateway.isNull(),
  onBackPressed: () => gateway.onBackPressed(),
};

export const onHyperEvent: OnHyperEvent = (listener) => {
  const subscription = DeviceEventEmitter.addListener('HyperEvent', listener);
  return () => subscription.remove();
};
