import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CAT_NAV_EVENTS, CAT_NAV_SOURCES } from '@/analytics/eventGroups';
import type { BootSubCategory } from '@/api/records/boot';
import { type Id, recordsIn } from '@/api/reply';
import { useRouteParams } from '@/routes/useAppNavigation';
import type { SluggedCategory } from '@/store/categorySlugs';
import { useAppSelector } from '@/store/hooks';
import { selectFullCategoryList } from '@/store/slices/configReducer';

import { CategoryNavigationTexts } from './hindi';

const hasId =
  (id?: Id) =>
  ({ c_id }: { c_id?: Id }) =>
    id != null && String(c_id) === String(id);

/** What the leader looks at: a category, one of its sub-categories, and one of that one's pages. */
export function useShelf() {
  const route = useRouteParams<'CategoryNavigation'>();
  const categories = useAppSelector(selectFullCategoryList);
  const [picked, setPicked] = useState<{ selectedCat?: Id; selectedSubCat?: Id }>();
  const [turnedTo, turnTo] = useState<number>();

  const { selectedCat, selectedSubCat } = picked ?? route;
  const category = categories.find(hasId(selectedCat));
  const subCategory = category?.sub_categories.find(hasId(selectedSubCat));
  const types = recordsIn(subCategory?.producttype);
  const pages = [
    { name: CategoryNavigationTexts.all, address: subCategory?.c_url },
    ...types.map((type) => ({ name: type.producttype_name_hi, address: type.producttype_url })),
  ];
  const initialPage = picked ? 0 : types.findIndex(hasId(route.pTypeId)) + 1;
  const page = turnedTo ?? initialPage;

  function pick(cat?: SluggedCategory, sub?: BootSubCategory, ptype?: string) {
    setPicked({ selectedCat: cat?.c_id, selectedSubCat: sub?.c_id });
    turnTo(0);
    trackEvent(CAT_NAV_EVENTS.PRIMARY_CAT_CLICKED, {
      source: CAT_NAV_SOURCES.CAT_IN,
      cat: cat?.name_hi,
      sub: sub?.name_hi,
      ptype,
    });
  }

  return {
    categories,
    category,
    subCategory,
    pages,
    initialPage,
    page,
    /** The leader has left the page that the screen opened on. */
    hasTurned: turnedTo !== undefined,
    turnTo,
    pickCategory: (chosen: SluggedCategory) =>
      pick(chosen, chosen.sub_categories[0], CategoryNavigationTexts.all),
    pickSubCategory: (chosen: BootSubCategory) =>
      pick(category, chosen, page === 0 ? CategoryNavigationTexts.all : pages[page]?.address),
    pickPage(index: number) {
      turnTo(index);
      trackEvent(CAT_NAV_EVENTS.PTYPE_CAT_CLICKED, {
        cat: category?.name_hi,
        sub: subCategory?.name_hi,
        ptype: pages[index]?.name,
      });
    },
  };
}

export type Shelf = ReturnType<typeof useShelf>;
