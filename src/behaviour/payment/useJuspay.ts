import { useEffect, useId } from 'react';

import type { CreatedOrder } from '@/api/records/payment';
import { useAppSelector } from '@/store/hooks';
import { selectLeaderId } from '@/store/slices/auth';

import { type GatewayHandlers, listenToGateway } from './gatewayEvents';
import { giveGatewayTheBackKey, startPayment } from './startPayment';

/** False when the payment could not start: no result will follow. It never fails. */
export type ProcessPayment = (order: CreatedOrder) => Promise<boolean>;

type Options = GatewayHandlers & {
  /** Unique to this screen. A result that comes while it is closed waits until it opens again. */
  screen: string;
};

export function useJuspay(options: Options): { processPayment: ProcessPayment } {
  const { screen, showLoader, hideLoader, initiateResult, processResult } = options;
  const instance = useId();
  const leaderId = useAppSelector(selectLeaderId);

  useEffect(() => {
    const payer = { screen, instance, leaderId };
    return listenToGateway({ payer, showLoader, hideLoader, initiateResult, processResult });
  }, [screen, instance, leaderId, showLoader, hideLoader, initiateResult, processResult]);

  useEffect(() => giveGatewayTheBackKey(), []);

  return { processPayment: (order) => startPayment({ screen, instance, leaderId }, order) };
}
