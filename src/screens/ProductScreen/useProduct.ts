/*
 * Loads a product with its suggestions and lets the screen switch between variants. The first load
 * can fail for another try or settle on null, while a failed switch leaves the shown product in
 * place.
 */
import { useState } from 'react';

import { getProductFullDetails, getSuggestedProducts } from '@/api/catalogue';
import { isNoAnswer } from '@/api/failure';
import { bodyOf, recordOf } from '@/api/outcome';
import type { ProductDetails, ProductRecord } from '@/api/records/product';
import { recordsIn } from '@/api/reply';
import { useFreshState } from '@/behaviour/useFreshState';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useLoad } from '@/behaviour/useLoad';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { viewCartLiteRequest } from '@/store/slices/cart';
import { selectSelectedContact } from '@/store/slices/customer';

export type ShownProduct = {
  product: ProductDetails;
  suggestions: ProductRecord[];
  /** Its place among the product's `children`. */
  variantIndex: number;
};

/**
 * Asks one after the other, and a failure of either request rejects the whole.
 */
async function askProduct(slug: string) {
  const product = recordOf(await getProductFullDetails(slug));
  return { product, suggestions: recordsIn(bodyOf(await getSuggestedProducts(slug))) };
}

/** Null for a product that can't be had. It fails only where trying again may help. */
async function askFirst(slug: string): Promise<{ data: ShownProduct | null }> {
  try {
    const loaded = await askProduct(slug);
    const { children } = loaded.product;
    if (!Array.isArray(children)) return { data: null };
    const found = children.findIndex((variant) => variant?.slug === slug);
    // If no child has the asked slug, `findIndex` gives -1, which becomes 0, the first variant.
    return { data: { ...loaded, variantIndex: Math.max(0, found) } };
  } catch (error) {
    if (isNoAnswer(error)) throw error;
    return { data: null };
  }
}

export function useProduct(slug: string) {
  const dispatch = useDispatch();
  const customer = useAppSelector(selectSelectedContact);
  // A later load brings the variant that she has chosen.
  const [chosenSlug, setChosenSlug] = useFreshState(slug, slug);
  // Only the route's slug starts a new load. Choosing a variant changes `chosenSlug` but must not
  // load again, since `selectVariant` has already fetched that product.
  const load = useLoad(() => askFirst(chosenSlug), [slug]);
  const [awaitedIndex, setAwaitedIndex] = useState<number>();
  const ask = useLatestQuestion();

  async function selectVariant(variantSlug: string, variantIndex: number) {
    // Taken before the request, so that a later tap makes this one unwanted. An outdated answer
    // leaves at once and doesn't clear `awaitedIndex`, which by then belongs to the later tap.
    const isWanted = ask();
    setAwaitedIndex(variantIndex);
    if (customer) dispatch(viewCartLiteRequest(customer));
    // A failure becomes undefined: the product stays, and clearing the awaited index gives the
    // mark back to the old variant.
    const loaded = await askProduct(variantSlug).catch(() => undefined);
    if (!isWanted()) return;
    if (loaded) {
      setChosenSlug(variantSlug);
      load.update(() => ({ ...loaded, variantIndex }));
    }
    setAwaitedIndex(undefined);
  }

  return { load, awaitedIndex, selectVariant };
}
