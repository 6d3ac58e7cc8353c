/*
 * Prepares what the app needs for returning an order's lines and for marking the order as
 * delivered. returnDataOf makes one entry per line through entryOf, which gives either an open
 * return form or a closed one with the reason. The marking card is added only while the order is
 * with the leader; in any other state it is null.
 */
import { rupees } from '../../src/api/records/money';
import type {
  CxDeliveryCard,
  OrderReturnData,
  RvpOrderItem,
} from '../../src/api/records/orderDetails';
import type { Reader } from '../neighbourhood/reader';
import { closedFormOf, returnFormOf } from '../returns/form';
import { standingReturnsOf } from '../trade/books';
import { type Order, type OrderLine, payableOf, returnWindowOf } from '../trade/orders';
import { INK, isLate, noOrYes } from './wording';

/**
 * The checks run from the most particular reason to the most general, and the first that fits
 * decides. A line already going back is handled before the open window, or it would be offered a
 * second return.
 */
function entryOf(order: Order, line: OrderLine, reader: Reader): RvpOrderItem {
  const { say, ledger } = reader;
  const { state, daysLeft } = returnWindowOf(order);
  // Matched by line, so a return of one line leaves the order's other lines open.
  const goesBack = standingReturnsOf(ledger, order).some(({ lineId }) => lineId === line.id);
  const entry = {
    parent_order: order.id,
    order_id: line.childId,
    order_item_id: line.id,
    enable_return: state === 'open' && !goesBack,
  };
  // Spread after the entry, so on a shared name the form's field wins. Wherever this is called,
  // enable_return is already false.
  const closed = (note: string) => ({ ...entry, ...closedFormOf(order, line, note, reader) });

  if (goesBack) {
    const note = say('इसका रिटर्न दर्ज हो चुका है', 'A return has been raised for it');
    return { ...closed(note), return_window_expired_text: note };
  }
  if (state === 'open') {
    // Only the English needs a plural: 1 gives '1 day', 3 gives '3 days', while the Hindi word
    // stays the same.
    const days = daysLeft === 1 ? '1 day' : `${daysLeft} days`;
    const note = say(`रिटर्न के लिए ${daysLeft} दिन बाकी`, `${days} left to return it`);
    return { ...entry, ...returnFormOf(order, line, reader), return_time_text: note };
  }
  // This has to come before the last note, which would otherwise tell the leader that the time is
  // over for an order that never arrived.
  if (order.state !== 'delivered') {
    return closed(say('यह ऑर्डर डिलीवर नहीं हुआ है', 'This order has not been delivered'));
  }
  const note = say('रिटर्न का समय निकल चुका है', 'The time to return it is over');
  return { ...closed(note), return_window_expired_text: note };
}

/**
 * Lateness changes only the heading and its colour. The payment decides whether cash is to be
 * collected, and a code on the order decides whether the message asks for the customer's OTP.
 */
function markingCardOf(order: Order, { say }: Reader): CxDeliveryCard {
  const { name } = order.buyer;
  const amount = rupees(payableOf(order));
  return {
    heading: isLate(order)
      ? say('इस डिलीवरी में देरी हो रही है', 'This delivery is late')
      : say('ऑर्डर ग्राहक तक पहुँचाएँ', 'Take the order to the customer'),
    heading_color: isLate(order) ? INK.red : INK.green,
    subHeading:
      order.payment === 'cash'
        ? say(`${amount} कैश लेना है`, `Collect ${amount} in cash`)
        : say('पेमेंट हो चुका है, कैश न लें', 'It is paid: collect no cash'),
    message: order.code
      ? say('डिलीवरी के लिए ग्राहक का OTP लगेगा।', 'You will need the customer’s OTP.')
      : say('डिलीवरी दर्ज होते ही कमीशन मिलेगा।', 'Your commission comes once it is marked.'),
    message_color: INK.grey,
    buttons: [
      {
        key: 'cx_rto',
        cta: say('पूरा ऑर्डर रिटर्न', 'Return all'),
        textColor: INK.red,
        backgroundColor: INK.paleGrey,
      },
      {
        key: 'cx_delivery',
        cta: say('डिलीवर किया', 'Mark delivered'),
        textColor: INK.white,
        backgroundColor: INK.green,
      },
    ],
    deliver_to_cx_modal: {
      heading: say('डिलीवरी दर्ज करें?', 'Mark as delivered?'),
      message: say(`क्या ${name} को पूरा ऑर्डर मिल गया है?`, `Has ${name} got the whole order?`),
      buttons: noOrYes(say, ['हाँ, मिल गया', 'Yes, delivered']),
    },
  };
}

/** An entry for each line, also where nothing can be returned: the marking card needs one. */
export const returnDataOf = (order: Order, reader: Reader): OrderReturnData => ({
  items: order.lines.map((line) => entryOf(order, line, reader)),
  cx_delivery: order.state === 'withLeader' ? markingCardOf(order, reader) : null,
});
