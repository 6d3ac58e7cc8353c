/*
 * Keys tasks and reports them to analytics for the marking screens. A task joins an entry to its
 * customer and its kind; adding the chosen action makes it a mark. One tracker takes a mark and
 * reports a pressed control, the other takes a plain task and reports a tap on its card.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import type { MarkingAction, RrdCustomer, RrdEntry, RrdKind } from '@/api/records/delivery';

/** One delivery, pickup or refund, and the customer whose it is. */
export type Task = { kind: RrdKind; entry: RrdEntry; customer: RrdCustomer };

export type TaskMark = Task & { action: MarkingAction };

/** A delivery goes by its order, even when the customer's refusal has given it a return. */
export const keyOf = ({ kind, entry }: Task) =>
  `${kind}-${kind === 'delivery' ? entry.order_id : entry.return_req_id}`;

/**
 * The card type is read from the action's name: cancelDelivery contains "Delivery" and counts as a
 * delivery, while a name without that exact word counts as a return. Since fields is spread last,
 * a caller can add to the values above it or override them.
 */
export function trackMark({ action, entry, customer }: TaskMark, fields: object) {
  trackEvent(RRD_EVENTS.MARKING_PAGE_CTA_CLICKED, {
    return_req_id: entry.return_req_id,
    order_id: entry.order_id,
    delay_count_in_hours: entry.delay_count_in_hours,
    user_id: customer.user_id,
    user_name: customer.user_name,
    distance: customer.distance,
    screen: 'Mark delivery/return',
    card_type: action.includes('Delivery') ? 'delivery' : 'return',
    ...fields,
  });
}

/**
 * A pickup is reported as a return, while a refund keeps its own name. Only the id that identifies
 * the task is sent: the order's for a delivery, the return request's otherwise.
 */
export function trackTaskTap({ kind, entry, customer }: Task) {
  const { order_id, return_req_id } = entry;
  trackEvent(RRD_EVENTS.MARKING_CARD_CLICKED, {
    card_type: kind === 'pickup' ? 'return' : kind,
    user_id: customer.user_id,
    user_name: customer.user_name,
    ...(kind === 'delivery' ? { order_id } : { return_req_id }),
    ticket_raised: entry.is_cx_complaint_raised,
    delay: entry.delay_count_in_hours,
  });
}
