import type { Ledger } from '../../ledger';
import type { CustomOrder } from '../customOrders';
import { deny } from './refusals';

export function cancelCustomOrder(ledger: Ledger, order: CustomOrder) {
  if (order.status === 'DELIVERED') {
    deny(ledger, order, 'यह ऑर्डर डिलीवर हो चुका है', 'This order has been delivered');
  }
  order.status = 'CANCELLED';
}
