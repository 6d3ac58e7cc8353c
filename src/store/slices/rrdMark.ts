import type {
  MarkingAction,
  RrdCustomer,
  RrdEntry,
  RrdKind,
  RrdPage,
  RrdSection,
} from '@/api/records/delivery';
import { type Id, recordsIn } from '@/api/reply';

/** One entry, the action that marks it or takes its mark back, and the id that this names. */
export type Mark = { kind: RrdKind; action: MarkingAction; id: Id };

const ON_ORDER: MarkingAction[] = ['confirmDelivery', 'unmarkDelivery', 'cancelDelivery'];

/** The id that an action's request names, with or without the customer's code. */
export const idToMark = (action: MarkingAction, { order_id, return_req_id }: RrdEntry) =>
  ON_ORDER.includes(action) ? order_id : (return_req_id ?? order_id);

const STAGES = {
  delivery: {
    list: 'delivery',
    open: 'PENDING_DELIVERY_TO_CX',
    done: 'MARKED_DELIVERY_TO_CX',
    doneAt: 'delivered_to_cx_at',
  },
  pickup: {
    list: 'pickups',
    open: 'PENDING_PICKUP_FROM_CX',
    done: 'MARKED_PICKUP_FROM_CX',
    doneAt: 'picked_from_cx_at',
  },
  refund: {
    list: 'refunds',
    open: 'MARKED_PICKUP_FROM_CX',
    done: 'MARKED_REFUND_TO_CX',
    doneAt: 'refunded_to_cx_at',
  },
} as const;

const SECTIONS: RrdSection[] = ['delayedCustomers', 'customers', 'completedCustomers'];

const DOES: MarkingAction[] = ['confirmDelivery', 'confirmPickup', 'confirmRefund'];

/** Whether that page shows the mark. */
export function showsMark(page: RrdPage, { kind, action, id }: Mark) {
  const { list, open, done } = STAGES[kind];
  const entry = SECTIONS.flatMap((section) => recordsIn(page[section]))
    .flatMap((customer) => recordsIn(customer[list]))
    .find((one) => String(idToMark(action, one)) === String(id));
  // A return that has been cancelled is no longer there.
  if (!entry) return action === 'confirmCancelReturnReq';
  return entry.status === (DOES.includes(action) ? done : open);
}

/** That page with the mark on its entry. */
export function withMark(
  page: RrdPage = {},
  { kind, action, id, at }: Mark & { at: string },
): RrdPage {
  const { list, open, done, doneAt } = STAGES[kind];
  const markEntry = (entry: RrdEntry): RrdEntry => {
    if (String(idToMark(action, entry)) !== String(id)) return entry;
    return DOES.includes(action)
      ? { ...entry, status: done, [doneAt]: at }
      : { ...entry, status: open };
  };
  const markIn = (customers: RrdCustomer[]) =>
    customers.map((customer) =>
      customer[list] ? { ...customer, [list]: recordsIn(customer[list]).map(markEntry) } : customer,
    );
  const sections = SECTIONS.flatMap((section) =>
    page[section] ? [[section, markIn(recordsIn(page[section]))]] : [],
  );
  return { ...page, ...Object.fromEntries(sections) };
}
