import type { Id } from '@/api/reply';
import { useUnconfirmed } from '@/behaviour/payment/unconfirmed';
import { useAppSelector } from '@/store/hooks';
import { selectLeaderId } from '@/store/slices/auth';
import { orderKey } from '@/store/storedOrders';

/** The name under which the orders of carts are stored. */
export const CART_ORDERS = { name: 'create-order-2' };

export const useHasUnconfirmedOrder = (customerId: Id) =>
  useUnconfirmed(orderKey(useAppSelector(selectLeaderId), CART_ORDERS, customerId)) !== undefined;
