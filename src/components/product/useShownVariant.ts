import { use, useEffect, useEffectEvent, useRef } from 'react';

import {
  cartCountOf,
  isSameSku,
  type ProductRecord,
  type ProductVariant,
  variantsOf,
} from '@/api/records/product';
import { useFreshState } from '@/behaviour/useFreshState';
import { useAppSelector } from '@/store/hooks';
import { selectCartItems } from '@/store/slices/cart';
import { selectPickedVariant } from '@/store/slices/qtySelection';

import { CartContext } from './CartContext';

function useCartPageReload(row: string, product: ProductVariant) {
  const cartPage = use(CartContext);
  // Outside the cart page a change of the cart draws no card again.
  const count = useAppSelector((state) => cartPage && cartCountOf(product, selectCartItems(state)));
  const last = useRef({ row, count });
  const reload = useEffectEvent(() => cartPage?.updateCart?.());

  useEffect(() => {
    if (last.current.row === row && last.current.count !== count) reload();
    last.current = { row, count };
  }, [row, count]);
}

/**
 * What a card shows: its product, or the variant last picked for it in the sheet.
 * Inside the cart page, a change of that SKU's count has the page loaded again.
 */
export function useShownVariant(data: ProductRecord, index?: number): ProductVariant {
  const row = `${index}/${data.sku_id}`;
  const picked = useAppSelector((state) => selectPickedVariant(state, data.variant_identifier));
  const [kept, keep] = useFreshState(row, data.sku_id);
  if (picked !== undefined && picked !== kept) keep(picked);

  const shown = variantsOf(data).find(({ sku_id }) => isSameSku(sku_id, picked ?? kept)) ?? data;
  useCartPageReload(row, shown);
  return shown;
}
