import type { Notice } from '../../src/api/reply';
import { post, type Route } from '../router';
import { deliverOrder } from '../trade/steps/orders';
import { cancelReturn } from '../trade/steps/returns';
import { askedOrder, askedReturn } from './asked';
import { textOf } from './input';
import { readerOf } from './pages';

/** What a leader marks at the customer's door. */
export const markRoutes: Route[] = [
  post('/leader/mark-cx-order-as-delivered-2-single', (call): Notice => {
    deliverOrder(call.ledger, askedOrder(call, call.body.order_id), textOf(call.body.otp));
    return { toastMessage: readerOf(call).say('डिलीवरी दर्ज हो गई', 'Marked as delivered') };
  }),
  post('/leader/rvp/cancel-v2', (call): Notice & { message: string } => {
    cancelReturn(call.ledger, askedReturn(call, call.body.return_req_id), textOf(call.body.otp));
    const message = readerOf(call).say('रिटर्न कैंसिल हो गया', 'The return is cancelled');
    return { toastMessage: message, message };
  }),
];
