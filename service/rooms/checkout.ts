/*
 * Turns a cart into an order in two steps. Preparing fixes the bill under a new id and, for an
 * online payment, asks for the money; completing checks the stock again and books the order. The
 * checkouts book links the two steps and remembers the receipt. The cart may therefore change in
 * between without altering what was prepared.
 */
import { randomInt } from 'node:crypto';

import type { CompletedOrder, completePayment, placeOrder } from '../../src/api/checkout';
import { rupees } from '../../src/api/records/money';
import type { CreatedOrder } from '../../src/api/records/payment';
import { billFor, cartChoices, isInStock, linesInCart } from '../checkout/bill';
import { SMALLEST_ORDER } from '../checkout/coupons';
import { receiptOf } from '../checkout/receipt';
import { defineBook } from '../ledger';
import { askForPayment, isPaid, newPaymentId } from '../neighbourhood/payments';
import { readerOf } from '../neighbourhood/reader';
import { type ApiRoute, post } from '../operation';
import { Answer, type Call, refuse } from '../router';
import { goodsValueOf, payableOf, type PreparedOrder } from '../trade/orders';
import { bookOrder } from '../trade/steps/orders';
import { buyerOf } from './cart';
import { textOf } from './input';

/** By order id. One that was booked keeps its receipt, with which a repeat is answered. */
const checkouts = defineBook<
  Record<string, { prepared: Omit<PreparedOrder, 'payment'>; receipt?: CompletedOrder }>
>('checkouts', () => ({}));

function prepare(call: Call): CreatedOrder {
  const { ledger, leader, say } = readerOf(call);
  const buyer = buyerOf(call, call.body.userId);
  const inCart = linesInCart(ledger, buyer.id);
  // Sold-out lines are dropped only when the app asks for it. Otherwise they stay in the bill and
  // completing refuses them by name.
  const lines = inCart.filter((line) => !call.body.removeUnavailable || isInStock(ledger, line));
  if (lines.length === 0) refuse(400, say('कार्ट ख़ाली है', 'The cart is empty'));
  // The minimum is measured on the whole cart, sold-out lines included, so leaving those out
  // cannot push an order below it.
  if (goodsValueOf(inCart) < SMALLEST_ORDER) {
    const smallest = rupees(SMALLEST_ORDER);
    refuse(400, say(`कम से कम ${smallest} का ऑर्डर करें`, `The smallest order is ${smallest}`));
  }

  // One id serves the order, the checkout and the payment, which is how completing can look up
  // whether it was paid.
  const id = newPaymentId(ledger);
  const bill = billFor(ledger, buyer.id, lines);
  // The bill is stored as it stands now. Completing reads these lines and sums and not the cart.
  ledger.open(checkouts)[id] = { prepared: { id, leaderPhone: leader.phone, buyer, ...bill } };
  if (call.body.paymentMethod !== 'JUSPAY') return { order_id: id };
  return {
    order_id: id,
    juspayProcessPayload: askForPayment(ledger, String(id), payableOf(bill), buyer.name),
  };
}

function complete(call: Call): CompletedOrder {
  const reader = readerOf(call);
  const { ledger, leader, say } = reader;
  const checkout = ledger.open(checkouts)[Number(textOf(call.body.order_id))];
  // An unknown id yields undefined here, which differs from the leader's phone as well, so it gets
  // the same refusal as another leader's order.
  if (checkout?.prepared.leaderPhone !== leader.phone) {
    refuse(400, say('यह ऑर्डर नहीं मिला', 'This order was not found'));
  }
  // This must come before the stock check: the first completion may have sold the last unit, and a
  // repeat would then be refused for its own goods.
  if (checkout.receipt) return checkout.receipt;

  const { prepared } = checkout;
  // Stock may have gone to another buyer since the order was prepared.
  const soldOut = prepared.lines.filter((line) => !isInStock(ledger, line));
  if (soldOut.length > 0) {
    // No message: its snackbar would cover the button of the sheet that names the products.
    throw new Answer(400, {
      error: 'REMOVE_PRODUCTS_FROM_CART',
      removedItems: soldOut.map(({ skuId }) => ({ sku_id: skuId })),
    });
  }
  // A recorded payment outweighs the cash flag, so an order already paid is not booked as cash.
  const isCash = call.body.is_cod === 'YES' && !isPaid(ledger, String(prepared.id));
  // Where no cash changes hands at the door, the customer's code shows that the goods did.
  const code = isCash || prepared.buyer.isLeader ? undefined : String(randomInt(1000, 10_000));
  const order = bookOrder(ledger, { ...prepared, payment: isCash ? 'cash' : 'online', code });
  // The choices go only once booking has succeeded; after a refusal the coupon and cashback are
  // still chosen.
  delete ledger.open(cartChoices)[prepared.buyer.id];
  // Storing the receipt marks the checkout as done, and later calls return it unchanged.
  checkout.receipt = receiptOf(order, prepared, reader);
  return checkout.receipt;
}

export const checkoutRoutes: ApiRoute[] = [
  post<typeof placeOrder>('/leader/create-order-2').answer(prepare),
  post<typeof completePayment>('/leader/complete-order-3').answer(complete),
];
