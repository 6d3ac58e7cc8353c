import type { Id } from '@/api/reply';
import { orderKey } from '@/components/payment/purchase';
import { useIsUnconfirmed } from '@/components/payment/unconfirmed';
import { useAppSelector } from '@/store/hooks';
import { selectLeaderId } from '@/store/slices/auth';

/** The name under which the completions of carts are filed. */
export const CART_ORDERS = { name: 'create-order-2' };

export const useHasUnconfirmedOrder = (customerId: Id) =>
  useIsUnconfirmed(orderKey(useAppSelector(selectLeaderId), CART_ORDERS, customerId));
