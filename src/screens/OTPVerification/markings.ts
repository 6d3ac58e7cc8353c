/*
 * Ties each action to the kind of its marking and the request that completes it. The lookup and
 * the event fields both start from the action.
 */
import { eventActionMapping } from '@/analytics/eventGroups';
import { markDelivery, markPickup, markRefunded, rejectDelivery } from '@/api/deliveries';
import type { Id } from '@/api/reply';
import type { Mark } from '@/store/slices/rrdMark';

export type Marking = { action: string; id: Id };

/**
 * Every sender shares markDelivery's signature, so callers can pass id and code without knowing
 * the action.
 */
type CodeMarking = Omit<Mark, 'id'> & { send: typeof markDelivery };

/** The markings that a customer's code can complete. */
const CODE_MARKINGS: CodeMarking[] = [
  { action: 'confirmPickup', kind: 'pickup', send: markPickup },
  { action: 'confirmDelivery', kind: 'delivery', send: markDelivery },
  { action: 'confirmCancelReturnReq', kind: 'delivery', send: rejectDelivery },
  { action: 'confirmRefund', kind: 'refund', send: markRefunded },
];

export const codeMarkingOf = ({ action }: Marking) =>
  CODE_MARKINGS.find((one) => one.action === action);

const LABELS = new Map(Object.entries(eventActionMapping));

/**
 * An action without a label leaves Marking_type undefined.
 */
export const eventFieldsOf = ({ action, id }: Marking) => ({
  id,
  Marking_type: LABELS.get(action),
});
