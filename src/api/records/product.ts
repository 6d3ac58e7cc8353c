import type { Id, OpenRecord } from '../reply';

export type Product = OpenRecord & {
  sku_id?: Id;
  variant_identifier?: string;
  children?: Product[];
};
