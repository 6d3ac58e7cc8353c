/*
 * Books a custom order in the ledger and cancels it in place, with each check made before the
 * change it guards.
 */
import type { Ledger } from '../../ledger';
import { now } from '../../neighbourhood/days';
import { isPaid } from '../../neighbourhood/payments';
import { type CustomOrder, customOrders, type PreparedCustomOrder } from '../customOrders';
import { deny, requirePayment } from './refusals';

export function bookCustomOrder(ledger: Ledger, order: PreparedCustomOrder, isCash: boolean) {
  const booked = ledger.open(customOrders);
  // Booking the same id again ends here, before the payment check, and leaves the first booking as
  // it was.
  if (booked.some(({ id }) => id === order.id)) return;
  if (!isCash) requirePayment(ledger, order);
  // Read from the payments and not from isCash: an order sent as cash whose payment has arrived is
  // stored as online.
  const payment = isPaid(ledger, String(order.id)) ? 'online' : 'cash';
  booked.push({ ...order, payment, placedAt: now(), status: 'PAID' });
}

export function cancelCustomOrder(ledger: Ledger, order: CustomOrder) {
  if (order.status === 'DELIVERED') {
    deny(ledger, order, 'यह ऑर्डर डिलीवर हो चुका है', 'This order has been delivered');
  }
  order.status = 'CANCELLED';
}
