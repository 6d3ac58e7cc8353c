import { catalogueEntries } from './catalogue';
import type { Entry } from './entry';
import { fixedPageEntries } from './fixedPages';
import { helpEntries } from './help';
import { overviewEntries } from './overviews';
import { pictureBannerEntries } from './pictureBanners';
import { sellingTipEntries } from './sellingTips';

export const familyEntries: Entry[] = [
  ...pictureBannerEntries,
  ...overviewEntries,
  ...catalogueEntries,
  ...sellingTipEntries,
  ...helpEntries,
  ...fixedPageEntries,
];
