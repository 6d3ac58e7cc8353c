import {
  isSameSku,
  type ProductRecord,
  type ProductVariant,
  variantsOf,
} from '@/api/records/product';
import { useFreshState } from '@/behaviour/useFreshState';
import { useAppSelector } from '@/store/hooks';
import { selectPickedVariant } from '@/store/slices/qtySelection';

/** What a card shows: its product, or the variant last picked for it in the sheet. */
export function useShownVariant(data: ProductRecord, index?: number): ProductVariant {
  const row = `${index}/${data.sku_id}`;
  const picked = useAppSelector((state) => selectPickedVariant(state, data.variant_identifier));
  const [kept, keep] = useFreshState(row, data.sku_id);
  if (picked !== undefined && picked !== kept) keep(picked);

  return variantsOf(data).find(({ sku_id }) => isSameSku(sku_id, picked ?? kept)) ?? data;
}
