import type { Notice } from '../../src/api/reply';
import type { Words } from '../neighbourhood/language';
import { post, type Call, type Route } from '../router';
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
import { readerOf } from './pages';

const notice = (call: Call, ...words: Words): Notice => ({
  toastMessage: readerOf(call).say(...words),
});

/** A mark on the return that the path names. */
const returnMark = (path: string, step: typeof pickUpReturn, ...words: Words) =>
  post(`${path}/:id`, (call) => {
    step(call.ledger, askedReturn(call, call.params.id), textOf(call.body.otp));
    return notice(call, ...words);
  });

/** What a leader marks at the customer's door. */
export const markRoutes: Route[] = [
  post('/leader/mark-cx-order-as-delivered-2-single', (call) => {
    deliverOrder(call.ledger, askedOrder(call, call.body.order_id), textOf(call.body.otp));
    return notice(call, 'डिलीवरी दर्ज हो गई', 'Marked as delivered');
  }),
  post('/leader/unmark-cx-order-as-delivered-2-single', (call) => {
    undoDelivery(call.ledger, askedOrder(call, call.body.order_id));
    return notice(call, 'डिलीवरी अनमार्क हो गई', 'The delivery is unmarked');
  }),
  returnMark(
    '/leader/rvp/mark-picked-from-cx',
    pickUpReturn,
    'पिकअप दर्ज हो गया',
    'Marked as picked up',
  ),
  returnMark(
    '/leader/rvp/unmark-picked-from-cx',
    undoPickup,
    'पिकअप अनमार्क हो गया',
    'The pickup is unmarked',
  ),
  returnMark('/leader/mark-refunded-to-cx', refundReturn, 'रिफ़ंड दर्ज हो गया', 'Marked as refunded'),
  returnMark(
    '/leader/unmark-refunded-to-cx',
    undoRefund,
    'रिफ़ंड अनमार्क हो गया',
    'The refund is unmarked',
  ),
  post('/leader/rvp/cancel-v2', (call): Notice & { message: string } => {
    cancelReturn(call.ledger, askedReturn(call, call.body.return_req_id), textOf(call.body.otp));
    const message = readerOf(call).say('रिटर्न कैंसिल हो गया', 'The return is cancelled');
    return { toastMessage: message, message };
  }),
];
