import { useRef } from 'react';

import { getProductByCategory } from '@/api/catalogue';
import { recordOf } from '@/api/outcome';
import type { ProductRecord } from '@/api/records/product';
import { recordsIn } from '@/api/reply';
import { usePaging } from '@/behaviour/usePaging';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { viewCartLiteRequest } from '@/store/slices/cart';
import { selectSelectedContact } from '@/store/slices/customer';

const PAGE_SIZE = 10;

/** The products at one address. A page may come short, so offset and end go by the pages asked. */
export function useCategoryProducts(address: string) {
  const dispatch = useDispatch();
  const customer = useAppSelector(selectSelectedContact);
  const loaded = useRef<{ upTo: number; count?: number }>({ upTo: 0 });

  return usePaging<ProductRecord>({
    async askPage(rowsHeld) {
      const offset = rowsHeld === 0 ? 0 : loaded.current.upTo;
      const reply = getProductByCategory({ category_url: address, offset, limit: PAGE_SIZE });
      if (offset === 0 && customer) dispatch(viewCartLiteRequest(customer));
      const { result, count } = recordOf(await reply);
      loaded.current = { upTo: offset + PAGE_SIZE, count };
      return recordsIn(result);
    },
    isLast(page) {
      const { upTo, count } = loaded.current;
      return count == null ? page.length === 0 : upTo > count;
    },
    keyOf: ({ sku_id }) => String(sku_id),
  });
}
