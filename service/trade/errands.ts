import type { Ledger } from '../ledger';
import { dayFromToday, dayOf, endOf, HOUR_MS, isToday } from '../neighbourhood/days';
import { orderOfReturn, ordersOf, returnsOf, standingReturnsOf } from './books';
import type { Order } from './orders';
import { type Return, stands } from './returns';

/** Something a leader does at a customer's door, and marks in the app when it is done. */
export type Errand = {
  kind: 'delivery' | 'pickup' | 'refund';
  order: Order;
  /** Of a pickup or a refund, and of a delivery that the customer refused. */
  returned?: Return;
  /** Since then the leader could have done it. */
  waitsSince: string;
  dueAt: string;
  doneAt?: string;
};

function deliveryOf(ledger: Ledger, order: Order): Errand[] {
  const { state, reached, dueAt, isDeliveredByCompany } = order;
  const doneAt = reached.delivered ?? reached.returned;
  if (isDeliveredByCompany || (state !== 'withLeader' && !isToday(doneAt))) return [];
  const [returned] = state === 'returned' ? standingReturnsOf(ledger, order) : [];
  const waitsSince = reached.withLeader ?? dueAt;
  return [{ kind: 'delivery', order, returned, waitsSince, dueAt, doneAt }];
}

function pickupAndRefundOf(ledger: Ledger, returned: Return): Errand[] {
  const { requested, pickedUp, refunded } = returned.reached;
  const day = returned.pickupDay ?? dayOf(requested);
  const about = { order: orderOfReturn(ledger, returned), returned, waitsSince: requested };
  const errands: Errand[] = [];
  if (pickedUp || day <= dayFromToday(0)) {
    errands.push({ ...about, kind: 'pickup', dueAt: endOf(day), doneAt: pickedUp });
  }
  if (pickedUp && returned.moneyTo === 'wallet') {
    errands.push({ ...about, kind: 'refund', dueAt: endOf(dayOf(pickedUp)), doneAt: refunded });
  }
  return errands.filter(({ doneAt }) => !doneAt || isToday(doneAt));
}

/** Today's work: what is due and not yet marked, and what was marked today. */
export const errandsOf = (ledger: Ledger, phone: string): Errand[] => [
  ...ordersOf(ledger, phone).flatMap((order) => deliveryOf(ledger, order)),
  ...returnsOf(ledger, phone)
    .filter((one) => one.kind !== 'wholeOrder' && stands(one))
    .flatMap((one) => pickupAndRefundOf(ledger, one)),
];

export const hoursLate = ({ dueAt, doneAt }: Errand) =>
  doneAt ? 0 : Math.max(0, Math.ceil((Date.now() - Date.parse(dueAt)) / HOUR_MS));
