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

  /** Gives the reply, and the cart if it brought one. */
  async function send(change: Change, event: string, fields?: OpenRecord) {
    const chosenBefore = chosenCustomerId();
    setLoading(true);
    const answer = await setCartItem(change)
      .then((accepted) => ({ cart: bodyOf(accepted), knowsUpTo: accepted?.knowsUpTo }))
      .catch(() => undefined);
    const reply = answer?.cart;
    setLoading(false);
    // The one cart in the store is another customer's by now.
    if (chosenCustomerId() !== chosenBefore) return {};
    if (!Array.isArray(reply?.result)) return { reply };
    dispatch(viewCartLiteSuccess(reply, change.userId, answer?.knowsUpTo));
    trackEvent(event, { items_in_cart: reply.result.length, screen_name, ...fields });
    return { reply, cart: reply };
  }

  /** `done` gets the cart, or nothing after a failure. */
  async function addCart(
    skuId: Id,
    userId: Id,
    done?: (cart?: LightCart) => void,
    quantity = 1,
    eventFields?: OpenRecord,
  ) {
    const change = { userId, quantity, skuId };
    const { reply, cart } = await send(change, ORDER_FLOW_EVENTS.PRODUCT_ADDED, eventFields);
    if (reply?.error) showLongToast(reply.error);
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
    const change = { userId, quantity: quantity || -1, skuId };
    const { cart } = await send(change, ORDER_FLOW_EVENTS.PRODUCT_REMOVED, eventFields);
    if (cart) done?.();
  }

  const countOfItem = (skuId: Id) => countInCart(lines, skuId);

  return { addCart, removeCart, countOfItem, isCartValueLoading };
}
