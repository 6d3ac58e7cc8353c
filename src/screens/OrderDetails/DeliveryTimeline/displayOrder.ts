import type { OrderStateDetail, OrderStatesReply } from '@/api/records/orderStates';
import { listOf, recordsIn } from '@/api/reply';

/** The states in the service's sequence, then those that are still to come. */
export function displayOrder(reply: OrderStatesReply): OrderStateDetail[] {
  const sequence = listOf(reply.status_seq);
  const states = recordsIn(reply.order_state_details);
  if (sequence.length === 0) return [];

  const reached = sequence.flatMap(
    (name) => states.find(({ status }) => !!status && status === name) ?? [],
  );
  return [...reached, ...states.filter(({ status }) => !status)];
}
