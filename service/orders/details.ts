/*
 * Turns an order from the books into the record that the app shows as its details. orderDetailsOf
 * leads: it looks up a standing return of the whole order, finds out whether the customer is new,
 * and takes the bill rows and texts from the bill's functions. Each child order then becomes an
 * item list through itemListOf. Nothing is written to the ledger, so the record tells how things
 * stand at the time of the call.
 */
import type {
  CxRtoDetails,
  NewCustomerTip,
  OrderDetailsRecord,
  OrderItemList,
} from '../../src/api/records/orderDetails';
import { productPictureAddress } from '../catalogue/pictures/routes';
import { pictureAddress } from '../media/addresses';
import type { Words } from '../neighbourhood/language';
import type { Reader } from '../neighbourhood/reader';
import { ordersOf, standingReturnsOf } from '../trade/books';
import {
  canBeCancelled,
  type ChildOrder,
  commissionFrom,
  isOpen,
  linesOf,
  type Order,
  paidFor,
  payableOf,
  skuOf,
} from '../trade/orders';
import type { Return } from '../trade/returns';
import { billOf, nameOf, priceRowsOf, refundOf, refundRowsOf } from './bill';
import { createdAtText, dateText, dayText, noOrYes, STATUSES, statusOf } from './wording';

/**
 * Returns of single lines are passed over; the result is undefined when the order as a whole isn't
 * going back.
 */
export const refusalOf = (order: Order, { ledger }: Reader) =>
  standingReturnsOf(ledger, order).find(({ kind }) => kind === 'wholeOrder');

/** Details can't ask for the customer's code. */
export const canBeWithdrawn = ({ state, code }: Return) => state === 'requested' && !code;

/**
 * In each pair Hindi comes first and English second, because newCustomerTips spreads the pair into
 * `say` in that order.
 */
const TIPS: [motif: string, title: Words, description: Words][] = [
  [
    'people',
    ['यह नए ग्राहक का पहला ऑर्डर है', 'A new customer’s first order'],
    ['पहली डिलीवरी अच्छी हो, तो ग्राहक लौटकर आते हैं।', 'After a good first delivery, they return.'],
  ],
  [
    'truck',
    ['इसे सबसे पहले पहुँचाएँ', 'Deliver it first'],
    ['निकलने से पहले ग्राहक को फ़ोन कर लें।', 'Call the customer before you set out.'],
  ],
  [
    'chat',
    ['पूछें, सामान कैसा लगा', 'Ask how they liked it'],
    ['और अपनी दुकान का लिंक भेजें।', 'And send them the link to your shop.'],
  ],
];

export const newCustomerTips = ({ say, origin }: Reader): NewCustomerTip[] =>
  TIPS.map(([motif, title, description]) => ({
    icon: pictureAddress(origin, { motif, colours: 'mint', width: 320, height: 320, inset: 32 }),
    title: say(...title),
    description: say(...description),
  }));

/**
 * Only delivered orders to the same buyer count against it, and only this leader's. A new customer
 * with two open orders is therefore new on both, and a cancelled order changes nothing. A buyer
 * who is a leader is never new.
 */
export const isFirstOfCustomer = (order: Order, { ledger }: Reader) =>
  !order.buyer.isLeader &&
  !ordersOf(ledger, order.leaderPhone).some(
    ({ buyer, state }) => buyer.id === order.buyer.id && state === 'delivered',
  );

/**
 * Status, icon and colour come from the parent order, so all its children show the same state,
 * while the expected day is the child's own.
 */
function itemListOf(order: Order, child: ChildOrder, { say, origin }: Reader): OrderItemList {
  const { words, icon, color } = statusOf(order);
  const { delivered, cancelled } = order.reached;
  // The expected day is given only while the order is open; the delivered and cancelled dates stay
  // null until the order has reached those states.
  return {
    order_id: child.id,
    status: order.state.toUpperCase(),
    item_list_status: say(...words),
    item_list_status_icon: icon,
    item_list_status_color: color,
    edd: isOpen(order) ? dayText(child.deliveryDay) : null,
    delivered_at: delivered ? dateText(delivered) : null,
    cancelled_at: cancelled ? dateText(cancelled) : null,
    items: linesOf(order, child).map((line) => ({
      slug: skuOf(line).slug,
      name: nameOf(line, say),
      product_image: productPictureAddress(origin, skuOf(line)),
      quantity: line.quantity,
      total_after_discount: paidFor(order, line),
      commission: commissionFrom(order, [line]),
    })),
  };
}

/**
 * Icon and colour are those of a returned order, whatever state the order itself is in. The text
 * changes once the goods are picked up, and the cancel is offered only while canBeWithdrawn allows
 * it.
 */
const refusalDetailsOf = (refusal: Return, { say }: Reader): CxRtoDetails => ({
  type: 'cx_rto',
  return_req_id: refusal.id,
  agg_status_icon: STATUSES.returned.icon,
  cx_rto_status_color: STATUSES.returned.color,
  cx_rto_status_text: refusal.reached.pickedUp
    ? say('पूरा ऑर्डर गोदाम लौट गया', 'The whole order has gone back')
    : say('पूरा ऑर्डर वापस जाएगा', 'The whole order is going back'),
  is_cancellable: canBeWithdrawn(refusal),
  cancel_confirmation_modal_info: {
    heading: say('रिटर्न कैंसिल करें?', 'Cancel the return?'),
    message: say(
      'फिर यह ऑर्डर आपको ग्राहक तक पहुँचाना होगा।',
      'You will then have to deliver this order to the customer.',
    ),
    cancel_confirm_options: noOrYes(say, ['हाँ, कैंसिल करें', 'Yes, cancel it']),
  },
});

export function orderDetailsOf(order: Order, reader: Reader): OrderDetailsRecord {
  const { say } = reader;
  const refusal = refusalOf(order, reader);
  // An order that is no longer open is never marked as new, so the tips on a first delivery vanish
  // once it is closed.
  const isNew = isOpen(order) && isFirstOfCustomer(order, reader);
  // Called without lines, commissionFrom covers the whole order; itemListOf passes it one line at
  // a time. A cash order has a refund of 0, so its refundable amount is hidden. Without a refusal,
  // cx_rto_details is undefined.
  return {
    order_id: String(order.id),
    created_at: createdAtText(order.placedAt),
    user_id: order.buyer.id,
    user_name: order.buyer.name,
    user_phone: order.buyer.phone,
    user_address: order.buyer.address ?? '',
    is_new_user: isNew,
    metadata: isNew ? { newCxPriorityInfo: newCustomerTips(reader) } : {},
    share_message: billOf(order, say),
    total_sales: payableOf(order),
    total_commission: commissionFrom(order),
    priceDetails: priceRowsOf(order, say),
    refundDetails: refundRowsOf(order, say),
    show_refundable_amount: refundOf(order) > 0,
    refundable_amount: refundOf(order),
    // The hub is slow to tell that an order has arrived: its cancel is still offered, but too late.
    cancellable: canBeCancelled(order) || order.state === 'atHub',
    itemLists: order.children.map((child) => itemListOf(order, child, reader)),
    cx_rto_details: refusal && refusalDetailsOf(refusal, reader),
  };
}
