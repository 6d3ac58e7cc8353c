/*
 * Gathers four catalogue components into one widget table. The shorthand makes each import's name
 * its key, so renaming an import renames the entry.
 */
import { Categories } from './Categories/Categories';
import { NonInventorySkuList } from './NonInventorySkuList/NonInventorySkuList';
import { ProductList } from './ProductList/ProductList';
import { SkuListPage } from './SkuListPage/SkuListPage';
import type { WidgetTable } from './types';

export const catalogueWidgets: WidgetTable = {
  Categories,
  NonInventorySkuList,
  ProductList,
  SkuListPage,
};
