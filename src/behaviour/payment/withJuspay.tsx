import { type ComponentType, useState } from 'react';

import type { GatewayEvent, GatewayHandlers } from '@/behaviour/payment/gatewayEvents';
import { type ProcessPayment, useJuspay } from '@/behaviour/payment/useJuspay';
import { juspayStatus } from '@/platform/paymentGateway/constants';
import { setHyperSDKInitialized } from '@/store/slices/configReducer';
import { store } from '@/store/store';

export type JuspayProps = {
  processPayment: ProcessPayment;
  setInitiateResult: (handler: GatewayHandlers['initiateResult']) => void;
  setProcessResult: (handler: GatewayHandlers['processResult']) => void;
};

/** The initiate handler that every paying screen sets. */
export function handleInitiateResult({ payload }: GatewayEvent) {
  const hyperSDKInitialized = payload.status === juspayStatus.success;
  store.dispatch(setHyperSDKInitialized({ hyperSDKInitialized }));
}

function useHandler<Handler>() {
  const [held, hold] = useState<{ handler?: Handler }>({});
  // Screens name the setter among an effect's dependencies: it must never change.
  const [setHandler] = useState(() => (handler: Handler) => hold({ handler }));
  return [held.handler, setHandler] as const;
}

let wrappedScreens = 0;

/** Lets a screen take payments. A result waits until the screen has set its handler. */
export function withJuspay<Props extends object>(Screen: ComponentType<Props & JuspayProps>) {
  const screen = `withJuspay ${++wrappedScreens}`;

  return function WithJuspay(props: Omit<Props, keyof JuspayProps>) {
    const [initiateResult, setInitiateResult] = useHandler<GatewayHandlers['initiateResult']>();
    const [processResult, setProcessResult] = useHandler<GatewayHandlers['processResult']>();
    const { processPayment } = useJuspay({ screen, initiateResult, processResult });

    return (
      <Screen
        {...(props as Props)}
        processPayment={processPayment}
        setInitiateResult={setInitiateResult}
        setProcessResult={setProcessResult}
      />
    );
  };
}
