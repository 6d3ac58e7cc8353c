/*
 * Answers the app's requests about a leader's orders: finding them, showing one in several views,
 * cancelling it, and reporting a refusal or a missing order. A route that names an order looks it
 * up with `askedOrder`, and the functions under `orders/` shape what is shown for the reader's
 * language. Cancelling and reporting a refusal first run a step on the ledger and then word the
 * reply from the state the order has afterwards. Custom orders live in a book of their own and are
 * narrowed to the leader here.
 */
import type { cancelLeaderCustomSkuOrder, getLeaderCustomSkuOrders } from '../../src/api/catalogue';
import type {
  cancelOrder as askToCancel,
  getAllOrders,
  getOrderDetailByIdV2,
  getOrderStates,
  orderCancellationReasons,
  postActionCall,
  reportRTO,
} from '../../src/api/orders';
import type { getRvpOrderDetails } from '../../src/api/returns';
import { dayOf } from '../neighbourhood/days';
import type { Words } from '../neighbourhood/language';
import { type Reader, readerOf } from '../neighbourhood/reader';
import { type ApiRoute, get, post } from '../operation';
import { orderDetailsOf } from '../orders/details';
import { returnDataOf } from '../orders/returnData';
import { customOrderRowOf, orderRowOf } from '../orders/rows';
import { REPORT_MISSING_PATH } from '../orders/stateBoxes';
import { orderStatesOf } from '../orders/states';
import { refuse } from '../router';
import { ordersOf } from '../trade/books';
import { customOrders } from '../trade/customOrders';
import { leaveDaysOf } from '../trade/leave';
import { canBeCancelled, type Order } from '../trade/orders';
import { cancelCustomOrder } from '../trade/steps/customOrders';
import { cancelOrder } from '../trade/steps/orders';
import { reportMissing, reportRefusal } from '../trade/steps/reports';
import { askedOrder } from './asked';
import { pageOf, requiredText, textOf } from './input';

/**
 * The keys are what the app sends back when cancelling; each pair is Hindi first, then English, as
 * `say` takes them. A Map keeps its order, so the reasons are offered as they stand here.
 */
const CANCEL_REASONS = new Map<string, Words>([
  ['ORDERED_BY_MISTAKE', ['ग़लती से ऑर्डर हो गया', 'Ordered by mistake']],
  ['NOT_WANTED', ['ग्राहक को अब सामान नहीं चाहिए', 'The customer no longer wants it']],
  ['CHANGE_ITEMS', ['सामान बदलना है', 'The products need changing']],
  ['TOO_LATE', ['डिलीवरी बहुत देर से है', 'The delivery takes too long']],
  ['OTHER', ['कोई और कारण', 'Another reason']],
]);

/**
 * Looks for the text, in any case, inside the buyer's name, the phone and the ids of the order's
 * children, not the order's own id: 'ash' finds 'Asha'. Empty text is part of every string, so a
 * search without a term lets each order through.
 */
export const mentions = ({ buyer, children }: Order, text: string) =>
  [buyer.name, buyer.phone, ...children.map(({ id }) => String(id))].some((field) =>
    field.toLowerCase().includes(text.toLowerCase()),
  );

/**
 * An order must pass all four conditions, and a filter that was not sent lets it pass. With a
 * `userId` the partner orders of that buyer are listed as well; without one they are left out. The
 * date only has to begin with a child's delivery day, so a time after the day does no harm.
 * `vacationMode` keeps the orders placed on one of the leader's leave days.
 */
function listedOrders({ ledger, leader }: Reader, query: Record<string, string>) {
  // Query values arrive as text, which is why the buyer's id is turned into a string and the flag
  // is compared with 'true'.
  const { searchTerm, userId, date, vacationMode } = query;
  const leave = leaveDaysOf(ledger, leader.phone).map(({ day }) => day);
  return ordersOf(ledger, leader.phone).filter(
    (order) =>
      mentions(order, textOf(searchTerm)) &&
      // What she only delivers for the partner programme is no order of her own.
      (userId ? String(order.buyer.id) === userId : !order.isPartnerOrder) &&
      (!date || order.children.some(({ deliveryDay }) => date.startsWith(deliveryDay))) &&
      (vacationMode !== 'true' || leave.includes(dayOf(order.placedAt))),
  );
}

/**
 * Puts the book's last entry first. `reverse` changes its array in place, but `filter` has already
 * made a new one, so the book keeps its order.
 */
const customOrdersOf = ({ ledger, leader }: Reader) =>
  ledger
    .open(customOrders)
    .filter(({ leaderPhone }) => leaderPhone === leader.phone)
    .reverse();

export const orderRoutes: ApiRoute[] = [
  get<typeof getAllOrders>('/leader/orders-list').answer((call) => {
    const reader = readerOf(call);
    const listed = listedOrders(reader, call.query);
    const orders = pageOf(listed, call.query).map((order) => orderRowOf(order, reader));
    // The count covers all the matches and not just the page: 23 matches cut into pages of 10
    // still report 23.
    return { orders, count: listed.length };
  }),
  get<typeof getOrderDetailByIdV2>('/leader/order-details-v2/:id').answer((call) =>
    orderDetailsOf(askedOrder(call, call.params.id), readerOf(call)),
  ),
  get<typeof getRvpOrderDetails>('/leader/rvp/order-v2/:id').answer((call) =>
    returnDataOf(askedOrder(call, call.params.id), readerOf(call)),
  ),
  get<typeof getOrderStates>('/leader/v4/order-states').answer((call) =>
    orderStatesOf(askedOrder(call, call.query.order_id), readerOf(call)),
  ),

  get<typeof orderCancellationReasons>('/leader/cancellation-reasons').answer((call) => {
    const { say } = readerOf(call);
    return Object.fromEntries([...CANCEL_REASONS].map(([key, words]) => [key, say(...words)]));
  }),
  post<typeof askToCancel>('/leader/cancel').answer((call) => {
    const { say } = readerOf(call);
    const order = askedOrder(call, call.body.orderId);
    // A missing or unknown reason is refused before the order is touched.
    const reason =
      CANCEL_REASONS.get(textOf(call.body.cancellationReason)) ??
      refuse(400, say('कैंसिल करने का कारण चुनें', 'Choose a reason for cancelling'));
    // An order that can no longer be cancelled is no error: the step is skipped and the reply
    // tells how the order stands. So a second request for a cancelled order answers true again.
    // The step receives the reason as words in the leader's language, not as its key.
    if (canBeCancelled(order)) cancelOrder(call.ledger, order, say(...reason));
    return { cancelled: order.state === 'cancelled' };
  }),

  post<typeof reportRTO>('/leader/v2/report-rto').answer((call) => {
    const { say } = readerOf(call);
    const order = askedOrder(call, call.body.order_id);
    const reason = requiredText(call.body.reason, say('कारण चुनें', 'Choose a reason'));
    // Only the boolean true asks for another attempt; a missing value or the text 'true' counts as
    // no.
    reportRefusal(call.ledger, order, reason, call.body.requested_redispatch === true);
    // The wording depends on the order's state after the report, so this must come after
    // `reportRefusal`: 'returned' means the refusal stands, and any other state that the leader
    // may try again.
    return {
      message:
        order.state === 'returned'
          ? say('आपकी रिपोर्ट दर्ज हो गई', 'Your report is recorded')
          : say('अब यह ऑर्डर दोबारा पहुँचा सकते हैं', 'You can now deliver the order again'),
    };
  }),
  post<typeof postActionCall>(REPORT_MISSING_PATH).answer((call) => {
    reportMissing(call.ledger, askedOrder(call, call.body.order_id));
    return { message: readerOf(call).say('हब को बता दिया गया है', 'The hub has been told') };
  }),

  post<typeof getLeaderCustomSkuOrders>('/leader/get-leader-custom-sku-orders').answer((call) => {
    const reader = readerOf(call);
    // Being a post, this route takes its offset and limit from the body, where the orders list
    // takes them from the query.
    const page = pageOf(customOrdersOf(reader), call.body);
    return { skus: page.map((order) => customOrderRowOf(order, reader)) };
  }),
  post<typeof cancelLeaderCustomSkuOrder>('/leader/cancel-leader-custom-sku-order').answer(
    (call) => {
      const reader = readerOf(call);
      // The search covers only this leader's custom orders, so somebody else's id gets the same
      // answer as one that doesn't exist. Ids are compared as text.
      const order =
        customOrdersOf(reader).find(({ id }) => String(id) === textOf(call.body.juspay_order_id)) ??
        refuse(400, reader.say('यह ऑर्डर नहीं मिला', 'This order was not found'));
      // The state is not checked here: refusing an order that was already delivered is left to
      // this step.
      cancelCustomOrder(call.ledger, order);
    },
  ),
];
