import { createScreenTracker } from '@/analytics/screenTracker';
import { bodyOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';

import { PagedList } from '../ui/PagedList';
import { ScreenHeader } from '../ui/ScreenHeader';
import { usePaging } from '../ui/usePaging';
import { childKey } from './childKey';
import { CmsWidget } from './CmsWidget';
import { usePageRoute } from './pageRoute';
import type { WidgetProps } from './types';

const PAGE_SIZE = 15;

/** An entity's children one under another, and more of them as the leader scrolls. */
export function CmsPage(page: WidgetProps) {
  const { cms_item_id, list_items, fromCart = false } = page;
  const { routeName } = usePageRoute();
  const trackEvent = createScreenTracker(routeName);
  const paging = usePaging({
    first: list_items ?? [],
    async askPage(offset) {
      const request = { id: cms_item_id ?? '', limit: PAGE_SIZE, offset };
      return bodyOf(await getCMSEntityById(request)).list_items ?? [];
    },
  });

  return (
    <PagedList
      paging={paging}
      keepsRows
      keyExtractor={childKey}
      renderItem={({ item }) =>
        item && (
          <CmsWidget
            id={item.cms_item_id}
            trackEvent={trackEvent}
            isRoot
            fromCart={fromCart}
            {...item}
          />
        )
      }
      ListHeaderComponent={
        page.show_back_btn_header ? <ScreenHeader headertitle={page.pl_title ?? ''} /> : null
      }
    />
  );
}
