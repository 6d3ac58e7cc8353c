import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { type LightCart, setCartItem } from '@/api/cart';
import { bodyOf } from '@/api/outcome';
import { countInCart } from '@/api/records/product';
import type { Id, OpenRecord } from '@/api/reply';
import { chosenCustomerId } from '@/components/cart/chosenCustomer';
import { showLongToast } from '@/platform/toast';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectCartItems, viewCartLiteSuccess } from '@/store/slices/cart';

type Change = { userId: Id; quantity: number; skuId: Id };

/** Changes one line of a customer's cart. A quantity is the line's new total. */
export function useCart() {
  const dispatch = useDispatch();
  const screen_name = useRoute().name;
  const lines = useAppSelector(selectCartItems);
  const [isCartValueLoading, setLoading] = useState(false);

  async function send(change: Change) {
    const chosenBefore = chosenCustomerId();
    setLoading(true);
    const cart = await setCartItem(change)
      .then(bodyOf)
      .catch(() => undefined);
    setLoading(false);
    // The one cart in the store is another customer's by now.
    return chosenCustomerId() === chosenBefore ? cart : undefined;
  }

  /** Gives the cart back if it is one. */
  function keep(cart: LightCart | undefined, userId: Id, event: string, fields?: OpenRecord) {
    if (!Array.isArray(cart?.result)) return undefined;
    dispatch(viewCartLiteSuccess(cart, userId));
    trackEvent(event, { items_in_cart: cart.result.length, screen_name, ...fields });
    return cart;
  }

  /** `done` gets the cart, or nothing after a failure. */
  async function addCart(
    skuId: Id,
    userId: Id,
    done?: (cart?: LightCart) => void,
    quantity = 1,
    eventFields?: OpenRecord,
  ) {
    const reply = await send({ userId, quantity, skuId });
    if (reply?.error) showLongToast(reply.error);
    const cart = keep(reply, userId, ORDER_FLOW_EVENTS.PRODUCT_ADDED, eventFields);
    if (cart) done?.(cart);
    else done?.();
  }

  /** `done` is called only after a success. */
  async function removeCart(
    skuId: Id,
    userId: Id,
    done?: () => void,
    quantity?: number,
    eventFields?: OpenRecord,
  ) {
    const reply = await send({ userId, quantity: quantity || -1, skuId });
    if (keep(reply, userId, ORDER_FLOW_EVENTS.PRODUCT_REMOVED, eventFields)) done?.();
  }

  const countOfItem = (skuId: Id) => countInCart(lines, skuId);

  return { addCart, removeCart, countOfItem, isCartValueLoading };
}
