/*
 * Turns a recorded return into the row that the app lists, with its wording, colours, money and
 * buttons. `returnRowOf` looks up the order behind the return and gathers the rest from the
 * helpers above it. What the leader may still do hangs on the state: only a return that is merely
 * requested can be cancelled or given a pickup day.
 */
import { rupees } from '../../src/api/records/money';
import type { ReturnRequest } from '../../src/api/records/returns';
import { productPictureAddress } from '../catalogue/pictures/routes';
import type { Say } from '../neighbourhood/language';
import type { Reader } from '../neighbourhood/reader';
import { nameOf } from '../orders/bill';
import { createdAtText, INK, noOrYes, paymentText, type Status } from '../orders/wording';
import { orderOfReturn } from '../trade/books';
import { returnWindowOf, skuOf } from '../trade/orders';
import { type Return, returnedLinesOf, type ReturnState } from '../trade/returns';
import { offeredPickupDays, pickupDayText } from './pickupDays';
import { ITEM_MISSING, REQUEST_TYPES } from './reasons';

const waiting = { icon: 'OrderReturned', color: INK.amber } as const;
const done = { icon: 'OrderSuccessful', color: INK.green } as const;
const closed = { icon: 'OrderCancelled', color: INK.red } as const;

/**
 * While a return is waiting, its words depend on what was asked for. From the next state on they
 * depend on the state alone, which is why there are two tables.
 */
const REQUESTED: Record<Return['kind'], Status> = {
  refund: { words: ['रिटर्न दर्ज हुआ', 'Return requested'], ...waiting },
  replacement: { words: ['बदली दर्ज हुई', 'Replacement requested'], ...waiting },
  wholeOrder: { words: ['पूरा ऑर्डर वापस जाएगा', 'The whole order is going back'], ...waiting },
};

/**
 * `requested` is left out because `REQUESTED` covers it. Any other state added to `ReturnState`
 * won't compile until it is worded here.
 */
const LATER: Record<Exclude<ReturnState, 'requested'>, Status> = {
  pickedUp: { words: ['पिकअप हो गया', 'Picked up'], ...done },
  refunded: { words: ['रिफ़ंड हो गया', 'Refunded'], ...done },
  cancelled: { words: ['रिटर्न कैंसिल हुआ', 'Return cancelled'], ...closed },
  rejected: { words: ['रिटर्न नामंज़ूर', 'Return rejected'], ...closed },
};

/**
 * A pickup day can be chosen only before the pickup, and only when a single line is to be fetched.
 * A whole order has no day to choose, and a product that was missing from the packet leaves
 * nothing to collect.
 */
export const canBeScheduled = ({ state, kind, reason }: Return) =>
  state === 'requested' && kind !== 'wholeOrder' && reason !== ITEM_MISSING;

/**
 * Says where the customer's money stands, or null when there is nothing to tell.
 */
function resolutionOf({ state, moneyTo, amount }: Return, say: Say) {
  const key = say('रिफ़ंड', 'Refund');
  const sum = rupees(amount);
  if (state === 'refunded') {
    const value = say(`${sum} ग्राहक को मिल गए`, `the customer has had ${sum}`);
    return { key, value, color: INK.green };
  }
  // The leader owes the customer money only between pickup and refund, and only if it went to the
  // wallet. A return of ₹91 to the wallet shows nothing while requested, an amber "pay the
  // customer" once picked up, and a green line once refunded.
  if (state !== 'pickedUp' || moneyTo !== 'wallet') return null;
  const value = say(`${sum} ग्राहक को देने हैं`, `pay the customer ${sum}`);
  return { key, value, color: INK.amber };
}

function buttonsOf(one: Return, say: Say): ReturnRequest {
  // Past this state neither button works, so the texts and days that belong to them are left out
  // of the row.
  if (one.state !== 'requested') return { enable_cancel: false, enable_schedule: false };
  return {
    // The list can't ask for the customer's code.
    enable_cancel: !one.code,
    cant_cancel_text: one.code
      ? say('कैंसिल के लिए ग्राहक का OTP लगेगा', 'A cancel needs the customer’s OTP')
      : '',
    cancel_btn_text: say('रिटर्न कैंसिल करें', 'Cancel return'),
    cancel_confirmation_heading: say('रिटर्न कैंसिल करें?', 'Cancel the return?'),
    cancel_confirmation_text:
      one.kind === 'wholeOrder'
        ? say('फिर यह ऑर्डर आपको पहुँचाना होगा।', 'You will then have to deliver this order.')
        : say('सामान ग्राहक के पास ही रहेगा।', 'The customer then keeps the product.'),
    cancel_confirm_options: noOrYes(say, ['हाँ, कैंसिल करें', 'Yes, cancel it']),
    enable_schedule: canBeScheduled(one),
    set_schedule_date_text: one.pickupDay
      ? say('पिकअप दिन बदलें', 'Change pickup day')
      : say('पिकअप दिन चुनें', 'Choose pickup day'),
    possible_pickup_days: offeredPickupDays(say),
  };
}

export function returnRowOf(one: Return, { say, origin, ledger }: Reader): ReturnRequest {
  const order = orderOfReturn(ledger, one);
  const lines = returnedLinesOf(order, one);
  // An undefined `line` marks a whole order through the rest of this function: the row then gets
  // the type `cx_rto`, the order's own id and a general name. Otherwise the first returned line
  // gives the row its name and ids.
  const line = one.kind === 'wholeOrder' ? undefined : lines[0];
  // The test on `requested` also narrows the state for the compiler, as `LATER` has no entry for
  // it.
  const { words, icon, color } = one.state === 'requested' ? REQUESTED[one.kind] : LATER[one.state];
  // This is the window for returning things from the order, not a time limit on the return in this
  // row.
  const { state: windowState, daysLeft } = returnWindowOf(order);
  // The order's own id stays in `parent_order`, while `order_id` is the line's `childId` if there
  // is a line. `pickedUp` needs a case of its own in `status`, since upper case alone would make
  // it PICKEDUP; `refunded` simply becomes REFUNDED.
  return {
    return_req_id: one.id,
    type: line ? 'rvp' : 'cx_rto',
    order_id: line?.childId ?? order.id,
    parent_order: String(order.id),
    order_created_at: createdAtText(order.placedAt),
    qty: one.quantity,
    product_images: lines.map((each) => productPictureAddress(origin, skuOf(each))),
    short_name: line ? nameOf(line, say) : say('पूरा ऑर्डर', 'The whole order'),
    user_name: order.buyer.name,
    user_phone: order.buyer.phone,
    cx_formatted_address: order.buyer.address ?? '',
    price_after_discount: one.amount,
    payment_status: paymentText(order.payment, say),
    status: one.state === 'pickedUp' ? 'PICKED_UP' : one.state.toUpperCase(),
    agg_status_text: say(...words),
    agg_status_icon: icon,
    agg_status_color: color,
    pickup_date_text:
      one.state === 'requested' && one.pickupDay
        ? `${say('पिकअप', 'Pickup')}: ${pickupDayText(one.pickupDay, say)}`
        : '',
    reject_reason: one.rejectReason ?? '',
    resolved_status: resolutionOf(one, say),
    ...buttonsOf(one, say),
    sku_id: line?.skuId,
    returnable: windowState === 'open',
    days_left: daysLeft,
    return_reason: one.reason,
    request_type: one.kind === 'wholeOrder' ? 'CX_RTO' : REQUEST_TYPES[one.kind],
    return_qty: one.quantity,
  };
}
