import { useState } from 'react';

import { bodyOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';
import type { CmsEntity } from '@/api/records/entity';
import type { ProductRecord } from '@/api/records/product';
import { listOf } from '@/api/reply';
import { usePaging } from '@/behaviour/usePaging';

/** The entity's own products, then ten more at a time until `productCount` are held. */
export function useProductPages({ cms_item_id, products, productCount }: CmsEntity) {
  const [hasRunDry, setRunDry] = useState(false);
  const paging = usePaging<ProductRecord | null>({
    first: listOf(products),
    isLast: (_, rows) => rows.length >= (Number(productCount) || Infinity),
    async askPage(offset) {
      const page = bodyOf(await getCMSEntityById({ id: cms_item_id ?? '', offset })).products;
      if (!Array.isArray(page)) throw new Error('The page has no products');
      if (page.length === 0) setRunDry(true);
      return page;
    },
  });

  return {
    // After a failure only the leader's own press asks again.
    paging: { ...paging, loadMore: paging.moreFailed ? undefined : paging.loadMore },
    retry: paging.moreFailed ? paging.loadMore : undefined,
    expectsMore: !paging.hasEnded && !hasRunDry,
  };
}
