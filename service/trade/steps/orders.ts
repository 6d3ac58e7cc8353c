/*
 * Takes an order from booking to the leader's door and on to delivery, cancellation or back.
 * Changes of state go through enterState, which notes the time and settles the commission, so the
 * steps here need no wallet code for it. Stock and cashback move together through
 * moveGoodsAndCashback: out at booking, in again through giveBack. Most steps first let a repeated
 * call pass without effect, then check, then change, because a refusal throws and nothing rolls
 * back.
 */
import { roundToPaise } from '../../../src/api/records/money';
import { stock } from '../../catalogue/terms';
import type { Ledger } from '../../ledger';
import { carts } from '../../neighbourhood/carts';
import { customers } from '../../neighbourhood/customers';
import { dayFromToday, endOf, now } from '../../neighbourhood/days';
import { isPaid, newPaymentId } from '../../neighbourhood/payments';
import { orders, standingReturnsOf } from '../books';
import { cashback, cashbackOf } from '../cashback';
import { sumOf } from '../money';
import {
  canBeCancelled,
  commissionOn,
  isOpen,
  type LineTerms,
  type Order,
  type OrderState,
  payableOf,
  type PreparedOrder,
  type Rating,
  WAY_TO_LEADER,
} from '../orders';
import { placedOrder } from '../placedOrder';
import { rewardReferrer } from './referrals';
import { deny, requireBalance, requireCode } from './refusals';
import { settleCommission } from './wallet';

/** For steps only. */
export function enterState(ledger: Ledger, order: Order, state: OrderState) {
  order.state = state;
  // The first time a state is reached is kept. Coming back to the leader's door does not overwrite
  // the first arrival.
  order.reached[state] ??= now();
  // Must follow the new state, as the settling is given only the order. It runs on each move, so a
  // delivery and its undoing both pass here.
  settleCommission(ledger, order);
}

/** For steps only: takes back the mark made at the customer's door. */
export function backToLeader(ledger: Ledger, order: Order) {
  // Has to run while order.state is still the mark being taken back. Without it, ??= would keep
  // the old time at the next delivery.
  delete order.reached[order.state];
  enterState(ledger, order, 'withLeader');
}

/**
 * With 10 in stock, an order of 3 leaves 7 at direction -1, and its cancel makes it 10 again at
 * direction 1.
 */
function moveGoodsAndCashback(ledger: Ledger, order: Order, direction: 1 | -1) {
  const units = ledger.open(stock);
  for (const { skuId, quantity } of order.lines) {
    units[skuId] = (units[skuId] ?? 0) + direction * quantity;
  }
  const held = ledger.open(cashback)[order.buyer.id];
  // A buyer without a cashback entry is passed over. Rounding keeps repeated additions from
  // leaving fractions of a paisa.
  if (held) held.amount = roundToPaise(held.amount + direction * order.cashbackUsed);
}

/** For steps only: the goods are in the warehouse again, and the buyer has the cashback again. */
export const giveBack = (ledger: Ledger, order: Order) => moveGoodsAndCashback(ledger, order, 1);

/**
 * Adds up over the lines, since one product can stand in several of them, for instance for
 * different days.
 */
const unitsOf = (lines: LineTerms[], id: string) =>
  sumOf(lines, ({ skuId, quantity }) => (skuId === id ? quantity : 0));

/**
 * Only what was ordered leaves the cart: 3 pieces less an order of 1 leave 2, and a line that
 * falls to 0 or below goes.
 */
function takeOutOfCart(ledger: Ledger, { buyer, lines }: Order) {
  const book = ledger.open(carts);
  book[buyer.id] = (book[buyer.id] ?? [])
    .map((line) => ({ ...line, quantity: line.quantity - unitsOf(lines, line.sku_id) }))
    .filter(({ quantity }) => quantity > 0);
}

/**
 * Only reads. bookOrder relies on this running before its first change.
 */
function checkBookable(ledger: Ledger, prepared: PreparedOrder) {
  const { id, lines, buyer, payment, cashbackUsed } = prepared;
  const units = ledger.open(stock);
  if (lines.length === 0) deny(ledger, prepared, 'कार्ट ख़ाली है', 'The cart is empty');
  // An online order with nothing left to pay needs no payment.
  if (payment === 'online' && payableOf(prepared) > 0 && !isPaid(ledger, String(id))) {
    deny(ledger, prepared, 'आपकी पेमेंट अभी नहीं मिली है', 'Your payment has not arrived yet');
  }
  // Compares the sum per product: with 5 in stock, two lines of 3 are refused, though each alone
  // would fit.
  if (lines.some(({ skuId }) => unitsOf(lines, skuId) > (units[skuId] ?? 0))) {
    deny(ledger, prepared, 'कुछ सामान अब स्टॉक में नहीं है', 'Some products have just sold out');
  }
  if (cashbackUsed > cashbackOf(ledger, buyer.id)) {
    deny(ledger, prepared, 'यह कैशबैक अब नहीं बचा है', 'This cashback is no longer available');
  }
}

export function bookOrder(ledger: Ledger, prepared: PreparedOrder): Order {
  const book = ledger.open(orders);
  const booked = book.find(({ id }) => id === prepared.id);
  // Stands before the checks, because the first booking may have used up the very stock or
  // cashback that they ask for.
  if (booked) return booked;
  checkBookable(ledger, prepared);

  // Ids are handed over as a function, so placedOrder can draw new ones while it builds the order.
  const order = placedOrder(prepared, now(), () => newPaymentId(ledger));
  book.push(order);
  moveGoodsAndCashback(ledger, order, -1);
  takeOutOfCart(ledger, order);
  // Called directly, because a new order does not pass through enterState here.
  settleCommission(ledger, order);
  const customer = ledger.open(customers).find(({ id }) => id === order.buyer.id);
  if (customer) customer.hasOrdered = true;
  return order;
}

/** One state on, up to the leader's door. What leaves the hub early is delivered today. */
export function advanceOrder(ledger: Ledger, order: Order) {
  if (!isOpen(order)) deny(ledger, order, 'यह ऑर्डर अब रास्ते में नहीं है', 'This order is closed');
  // A state that is not on the way gives -1 + 1 = 0, the first stop. After the last stop there is
  // no next one, and the order stays as it is.
  const next = WAY_TO_LEADER[WAY_TO_LEADER.findIndex((state) => state === order.state) + 1];
  if (!next) return;
  enterState(ledger, order, next);
  const today = dayFromToday(0);
  if (next !== 'onTheWay' || order.deliveryDay <= today) return;
  // Only later days are pulled forward; a part already due today or before keeps its day.
  for (const part of [order, ...order.children]) {
    if (part.deliveryDay > today) part.deliveryDay = today;
  }
  order.dueAt = endOf(today);
}

export function cancelOrder(ledger: Ledger, order: Order, reason: string) {
  // Also keeps a second cancel from giving the goods and the cashback back twice.
  if (order.state === 'cancelled') return;
  if (!canBeCancelled(order)) {
    deny(ledger, order, 'यह ऑर्डर अब कैंसिल नहीं हो सकता', 'This order can no longer be cancelled');
  }
  order.cancelReason = reason;
  enterState(ledger, order, 'cancelled');
  giveBack(ledger, order);
}

/** For steps only. */
export function requireWithLeader(ledger: Ledger, order: Order) {
  if (order.state === 'withLeader') return;
  if (isOpen(order)) {
    deny(ledger, order, 'यह ऑर्डर अभी आप तक नहीं पहुँचा है', 'This order has not reached you yet');
  }
  deny(ledger, order, 'इस ऑर्डर की डिलीवरी बाकी नहीं है', 'This order is not waiting for delivery');
}

export function deliverOrder(ledger: Ledger, order: Order, code?: string) {
  // A repeated delivery passes here without being asked for the code again.
  if (order.state === 'delivered') return;
  requireWithLeader(ledger, order);
  requireCode(ledger, order, code);
  // The reason of an earlier failed attempt no longer holds once the order is delivered.
  delete order.notDeliveredReason;
  enterState(ledger, order, 'delivered');
  // Called at each delivery; rewardReferrer itself sees to it that only one reward is paid.
  rewardReferrer(ledger, order.leaderPhone);
}

export function undoDelivery(ledger: Ledger, order: Order) {
  if (order.state === 'withLeader') return;
  if (order.state !== 'delivered' || order.isDeliveredByCompany) {
    deny(ledger, order, 'आपने यह ऑर्डर डिलीवर नहीं किया है', 'You have not delivered this order');
  }
  // A standing return rests on the delivery, so the delivery can't be taken back from under it.
  if (standingReturnsOf(ledger, order).length > 0) {
    deny(ledger, order, 'इस ऑर्डर का रिटर्न दर्ज हो चुका है', 'This order already has a return');
  }
  // Going back takes the commission out of the wallet: with 40 earned and only 30 left there, the
  // undoing is refused.
  requireBalance(ledger, order, commissionOn(order.lines));
  backToLeader(ledger, order);
}

/** A later rating takes the place of the former. */
export function rateOrder(ledger: Ledger, order: Order, rating: Rating) {
  if (order.state !== 'delivered') {
    deny(ledger, order, 'डिलीवरी के बाद ही रेट कर सकते हैं', 'Only a delivered order can be rated');
  }
  order.rating = rating;
}
