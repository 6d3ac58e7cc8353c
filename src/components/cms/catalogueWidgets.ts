/*
 * Gathers the catalogue widgets into one table. Three come with it, while `SkuListPage` is fetched
 * by a dynamic import and shows a `LoadingView` until its code arrives.
 */
import { createElement } from 'react';

import { lazyPart } from '@/components/ui/feedback/lazyPart';
import { LoadingView } from '@/components/ui/feedback/LoadingView';

import { Categories } from './Categories/Categories';
import { NonInventorySkuList } from './NonInventorySkuList/NonInventorySkuList';
import { ProductList } from './ProductList/ProductList';
import type { WidgetTable } from './types';

// It brings the recycling list along, which Home can do without.
const SkuListPage = lazyPart(async () => (await import('./SkuListPage/SkuListPage')).SkuListPage, {
  waiting: createElement(LoadingView),
});

/**
 * `SkuListPage` is the lazy wrapper here, so importing the page directly would undo the split.
 */
export const catalogueWidgets = {
  Categories,
  NonInventorySkuList,
  ProductList,
  SkuListPage,
} satisfies WidgetTable;
