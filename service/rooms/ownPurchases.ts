/*
 * Sells to a leader in two steps. Creating an order fixes its price, notes it as a checkout and
 * asks for the payment; completing it finds that checkout again and books the order. The joining
 * fee shares both addresses: it is told apart by `sku_type` when created, and on completion by its
 * id not being among the supply checkouts.
 */
import type { completeLeaderPayment, createLeaderPayment } from '../../src/api/leaderPayments';
import type { CreatedOrder } from '../../src/api/records/payment';
import { supplyById } from '../catalogue/shopSupplies';
import { defineBook } from '../ledger';
import { sayTo } from '../neighbourhood/language';
import { askForPayment, newPaymentId } from '../neighbourhood/payments';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, post } from '../operation';
import { type Call, refuse } from '../router';
import type { PreparedCustomOrder } from '../trade/customOrders';
import { bookCustomOrder } from '../trade/steps/customOrders';
import { completeFeeOrder, createFeeOrder } from './fee';
import { textOf } from './input';

/**
 * Holds the supplies for which a payment was asked, each with the price of that moment, so a later
 * change in the catalogue doesn't alter it. Completing removes nothing from here, so a repeated
 * completion finds the entry again, and booking it just once is up to `bookCustomOrder`.
 */
const supplyCheckouts = defineBook<PreparedCustomOrder[]>('supplyCheckouts', () => []);

function createSupplyOrder(call: Call): CreatedOrder {
  const { ledger, body } = call;
  const { phone, record } = signedInLeader(call);
  const say = sayTo(record);
  const {
    id: skuId,
    price,
    most,
    hi,
    en,
  } = supplyById(body.sku_id) ??
  refuse(400, say('यह सामान नहीं मिला', 'This product was not found'));
  // A missing quantity becomes NaN and 2.5 is no integer, so both are refused along with anything
  // outside 1 to `most`. If `most` is 2, then 3 is refused.
  const quantity = Number(body.total_quantity);
  if (!Number.isInteger(quantity) || quantity < 1 || quantity > most) {
    refuse(400, say(`1 से ${most} तक ही ले सकते हैं`, `You can order from 1 to ${most}`));
  }

  const id = newPaymentId(ledger);
  // The id links checkout and payment: the same number is stored here and passed, as text, to
  // `askForPayment`. The amount comes from the catalogue's price, so none is read from the
  // request.
  ledger.open(supplyCheckouts).push({ id, leaderPhone: phone, skuId, quantity, price });
  return {
    order_id: id,
    juspayProcessPayload: askForPayment(ledger, String(id), price * quantity, say(hi, en)),
  };
}

function complete(call: Call) {
  const { ledger, body } = call;
  const leader = signedInLeader(call);
  const id = textOf(body.order_id);
  // Only the exact text 'YES' means cash.
  const isCash = body.is_cod === 'YES';
  // The phone must match as well as the id, so another leader's checkout is treated as if it
  // didn't exist.
  const supply = ledger
    .open(supplyCheckouts)
    .find((order) => String(order.id) === id && order.leaderPhone === leader.phone);

  // An id that is no supply of hers is tried as a fee order, and only when that fails too is the
  // order reported as not found. An unpaid supply is refused inside `bookCustomOrder`.
  if (supply) bookCustomOrder(ledger, supply, isCash);
  else if (!completeFeeOrder(ledger, leader, id, isCash)) {
    refuse(400, sayTo(leader.record)('यह ऑर्डर नहीं मिला', 'This order was not found'));
  }
  return { success: true };
}

/** What leaders buy for themselves: the joining fee, and supplies for the shop. */
export const ownPurchaseRoutes: ApiRoute[] = [
  post<typeof createLeaderPayment>('/leader/create-custom-order').answer((call) =>
    call.body.sku_type === 'LEADER_PAYMENT'
      ? createFeeOrder(call.ledger, signedInLeader(call))
      : createSupplyOrder(call),
  ),
  post<typeof completeLeaderPayment>('/leader/complete-custom-order').answer(complete),
];
