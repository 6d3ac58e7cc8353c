/*
 * Records what happens at the customer's door: deliveries, pickups, refunds, their undoing and the
 * cancelling of a return. Each route first finds the order or return that the leader names, then
 * passes it to a trade step that checks it and changes the ledger, and last words the toast. A
 * step that refuses ends the request before the toast is made. Orders are named in the body, as is
 * the return to cancel; the other marks on returns take the id from the path.
 */
import type {
  cancelPickupReq,
  markCxOrderDelivered,
  markPickup,
  markRefunded,
  unMarkDelivery,
  unMarkPickup,
  unMarkRefunded,
} from '../../src/api/deliveries';
import type { Notice } from '../../src/api/reply';
import type { returnRequestCancelV2 } from '../../src/api/returns';
import type { Words } from '../neighbourhood/language';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, post } from '../operation';
import type { Call } from '../router';
import { deliverOrder, undoDelivery } from '../trade/steps/orders';
import {
  cancelReturn,
  pickUpReturn,
  refundReturn,
  undoPickup,
  undoRefund,
} from '../trade/steps/returns';
import { askedOrder, askedReturn } from './asked';
import { textOf } from './input';

/**
 * The words come as a Hindi and English pair, of which the reader's language picks one.
 */
const notice = (call: Call, ...words: Words): Notice => ({
  toastMessage: readerOf(call).say(...words),
});

/** A mark on the return that the path names. */
const returnMark =
  (step: typeof pickUpReturn, ...words: Words) =>
  (call: Call) => {
    // Marks and their undoing share this call, so the undoing steps are handed the code as well,
    // though they succeed without one. A missing code arrives as empty text.
    step(call.ledger, askedReturn(call, call.params.id), textOf(call.body.otp));
    return notice(call, ...words);
  };

/** What a leader marks at the customer's door. */
export const markRoutes: ApiRoute[] = [
  post<typeof markCxOrderDelivered>('/leader/mark-cx-order-as-delivered-2-single').answer(
    (call) => {
      deliverOrder(call.ledger, askedOrder(call, call.body.order_id), textOf(call.body.otp));
      return notice(call, 'डिलीवरी दर्ज हो गई', 'Marked as delivered');
    },
  ),
  post<typeof unMarkDelivery>('/leader/unmark-cx-order-as-delivered-2-single').answer((call) => {
    // No code is passed on: a delivery can be unmarked without the customer.
    undoDelivery(call.ledger, askedOrder(call, call.body.order_id));
    return notice(call, 'डिलीवरी अनमार्क हो गई', 'The delivery is unmarked');
  }),
  post<typeof markPickup>('/leader/rvp/mark-picked-from-cx/:id').answer(
    returnMark(pickUpReturn, 'पिकअप दर्ज हो गया', 'Marked as picked up'),
  ),
  post<typeof unMarkPickup>('/leader/rvp/unmark-picked-from-cx/:id').answer(
    returnMark(undoPickup, 'पिकअप अनमार्क हो गया', 'The pickup is unmarked'),
  ),
  post<typeof markRefunded>('/leader/mark-refunded-to-cx/:id').answer(
    returnMark(refundReturn, 'रिफ़ंड दर्ज हो गया', 'Marked as refunded'),
  ),
  post<typeof unMarkRefunded>('/leader/unmark-refunded-to-cx/:id').answer(
    returnMark(undoRefund, 'रिफ़ंड अनमार्क हो गया', 'The refund is unmarked'),
  ),
  post<typeof cancelPickupReq | typeof returnRequestCancelV2>('/leader/rvp/cancel-v2').answer(
    (call) => {
      // Two client functions with their own reply types share this route, so the same message goes
      // out both as `toastMessage` and as `message`.
      cancelReturn(call.ledger, askedReturn(call, call.body.return_req_id), textOf(call.body.otp));
      const message = readerOf(call).say('रिटर्न कैंसिल हो गया', 'The return is cancelled');
      return { toastMessage: message, message };
    },
  ),
];
