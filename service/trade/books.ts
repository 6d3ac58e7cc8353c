import { booksBeginningWith, type Ledger } from '../ledger';
import { firstOrders } from './firstDay/orders';
import { firstReturns } from './firstDay/returns';
import { firstWallet } from './firstDay/wallet';
import type { Order } from './orders';
import { type Return, stands } from './returns';
import { balanceOf } from './wallet';

const tradeBook = booksBeginningWith((ledger) => {
  const orders = firstOrders(ledger);
  const returns = firstReturns(orders);
  return { orders, returns, wallet: firstWallet(orders, returns) };
});

// Rooms read these three, and change them only through the steps.
export const orders = tradeBook('orders');
export const returns = tradeBook('returns');
export const wallet = tradeBook('wallet');

const newestFirst = <Row extends { leaderPhone: string }>(rows: Row[], phone: string) =>
  rows.filter(({ leaderPhone }) => leaderPhone === phone).reverse();

/** The newest first. */
export const ordersOf = (ledger: Ledger, phone: string) => newestFirst(ledger.open(orders), phone);

/** The newest first. */
export const returnsOf = (ledger: Ledger, phone: string) =>
  newestFirst(ledger.open(returns), phone);

/** The newest first. */
export const walletOf = (ledger: Ledger, phone: string) =>
  newestFirst(ledger.open(wallet), phone).sort((one, other) => other.at.localeCompare(one.at));

/** What the leader can withdraw now. */
export const withdrawableOf = (ledger: Ledger, phone: string) => balanceOf(walletOf(ledger, phone));

export function orderOfReturn(ledger: Ledger, { orderId }: Return): Order {
  const order = ledger.open(orders).find(({ id }) => id === orderId);
  if (!order) throw new Error(`A return names the order ${orderId}, which is not in the book.`);
  return order;
}

/** Those that were neither cancelled nor rejected: one at most for each line. */
export const standingReturnsOf = (ledger: Ledger, { id }: Order) =>
  ledger.open(returns).filter((one) => one.orderId === id && stands(one));
