/*
 * Keeps a return form's draft and maps it to the request the service takes. The draft starts from
 * the item's default option, is checked for a pickup day that is still owed, and is joined with
 * the item's ids into one ticket.
 */
import type { RvpOrderItem } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import type { RvpTicket } from '@/api/returns';

/** What the leader has filled in. */
export type Draft = {
  quantity: number;
  type: string;
  reason: string;
  comment: string;
  photos: string[];
  pickupDay: string;
};

const NOTHING_TO_PICK_UP = ['ITEM_MISSING', 'FREE_ITEM_MISSING'];

export const firstDraftOf = ({ default_option }: RvpOrderItem): Draft => ({
  quantity: 1,
  type: default_option?.toUpperCase() || 'REFUND',
  reason: '',
  comment: '',
  photos: [],
  pickupDay: '',
});

export const offeredTypesOf = ({ options }: RvpOrderItem) =>
  recordsIn(options).filter(({ enabled }) => enabled);

/**
 * The window of the chosen type decides: with return_window_days at 0, a REFUND draft owes no day,
 * whatever the replacement window holds.
 */
export function lacksPickupDay(item: RvpOrderItem, { type, reason, pickupDay }: Draft) {
  const days = type === 'REFUND' ? item.return_window_days : item.replacement_window_days;
  return !!item.allow_scheduling && !!days && !pickupDay && !NOTHING_TO_PICK_UP.includes(reason);
}

/**
 * Without allow_scheduling the scheduled_date key is left out altogether; with it, a day not
 * picked goes out as an empty string.
 */
export const ticketOf = (item: RvpOrderItem, draft: Draft): RvpTicket => ({
  order_item_id: item.order_item_id ?? '',
  order_id: item.order_id ?? '',
  quantity: draft.quantity,
  request_type: draft.type,
  return_reason: draft.reason,
  user_comment: draft.comment,
  image_upload: draft.photos,
  ...(item.allow_scheduling && { scheduled_date: draft.pickupDay }),
});
