import type { Ledger } from '../../ledger';
import { returnsOf } from '../books';
import type { Order } from '../orders';
import { stands } from '../returns';
import { requireWithLeader } from './orders';
import { deny } from './refusals';
import { cancelReturn } from './returns';

/** The hub looks for the packet. The order stays with the leader meanwhile. */
export function reportMissing(ledger: Ledger, order: Order) {
  if (order.isReportedMissing) return;
  requireWithLeader(ledger, order);
  order.isReportedMissing = true;
}

/** The order stays with the leader, who can try again. */
export function reportNotDelivered(ledger: Ledger, order: Order, reason: string) {
  requireWithLeader(ledger, order);
  order.notDeliveredReason = reason;
}

/** Says why the customer refused the order. One that is to go out again waits for its delivery. */
export function reportRefusal(ledger: Ledger, order: Order, reason: string, goesOutAgain: boolean) {
  const refusal = returnsOf(ledger, order.leaderPhone).find(
    ({ orderId, kind }) => orderId === order.id && kind === 'wholeOrder',
  );
  if (refusal?.reportedReason) return;
  if (!refusal || !stands(refusal)) {
    deny(ledger, order, 'यह ऑर्डर वापस नहीं जा रहा है', 'This order is not going back');
  }
  if (goesOutAgain) cancelReturn(ledger, refusal);
  refusal.reportedReason = reason;
}
