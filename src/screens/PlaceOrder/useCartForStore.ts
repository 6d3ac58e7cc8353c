import { useEffect, useEffectEvent } from 'react';

import { type CartPage, linesOf, sectionOf } from '@/api/records/cartPage';
import type { Id } from '@/api/reply';
import { selectCartItems, viewCartLiteSuccess } from '@/store/slices/cart';
import { store } from '@/store/store';

/** The store's cart is loaded apart from this page, and may have stayed away: then the page fills it. */
export function useCartForStore(page: CartPage | undefined, customerId: Id) {
  const fill = useEffectEvent((shown: CartPage) => {
    if (selectCartItems(store.getState()).length > 0) return;
    const result = linesOf(shown).flatMap(({ sku_id, quantity, discounted_product }) =>
      sku_id ? [{ sku_id, quantity, discounted_product }] : [],
    );
    if (result.length === 0) return;
    const total = sectionOf(shown.cartPage, 'applyCouponCode')?.total;
    const cartTotal = total === undefined ? {} : { total: Number(total) };
    store.dispatch(viewCartLiteSuccess({ result, cartTotal }, customerId));
  });

  useEffect(() => {
    if (page) fill(page);
  }, [page]);
}
