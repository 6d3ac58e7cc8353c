import type { CreatedOrder } from '@/api/records/payment';

import { listenToGateway, type ProcessEvent } from './gatewayEvents';
import { giveGatewayTheBackKey, startPayment } from './startPayment';
import { handleInitiateResult } from './withJuspay';

/** The gateway's result, whatever becomes of the screen meanwhile. Nothing if it could not start. */
export async function payAtGateway(order: CreatedOrder, leaderId: string, onOpen?: () => void) {
  const payer = { screen: `order ${order.order_id}`, instance: '', leaderId };
  let stopListening = () => {};
  const result = new Promise<ProcessEvent>((processResult) => {
    stopListening = listenToGateway({ payer, initiateResult: handleInitiateResult, processResult });
  });
  const takeBackKey = giveGatewayTheBackKey();

  try {
    if (!(await startPayment(payer, order))) return undefined;
    onOpen?.();
    return await result;
  } finally {
    stopListening();
    takeBackKey();
  }
}
