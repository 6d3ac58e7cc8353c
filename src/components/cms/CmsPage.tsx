/*
 * Draws a page entity as a vertical feed. The children that came with the entity are the first
 * page; `usePaging` asks for later ones by offset, from the same entity id. Each child is drawn by
 * `CmsWidget` with a tracker made for the current route.
 */
import { createScreenTracker } from '@/analytics/screenTracker';
import { recordOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';
import { listOf } from '@/api/reply';
import { usePaging } from '@/behaviour/usePaging';
import { SelectedCustomerStrip } from '@/components/cart/SelectedCustomerStrip';
import { PagedFeed } from '@/components/ui/lists/PagedFeed';

import { childKey } from './childKey';
import { CmsWidget } from './CmsWidget';
import { ListingHeader } from './ListingHeader/ListingHeader';
import { usePageRoute } from './pageRoute';
import type { WidgetProps } from './types';

/**
 * The size of the pages asked for here; the first may have any length.
 */
const PAGE_SIZE = 15;

/** An entity's children one under another, and more of them as the leader scrolls. */
export function CmsPage(page: WidgetProps) {
  const { cms_item_id, fromCart = false } = page;
  const first = listOf(page.list_items);
  const { routeName, isRootRoute } = usePageRoute();
  const trackEvent = createScreenTracker(routeName);
  const paging = usePaging({
    first,
    async askPage(offset) {
      const request = { id: cms_item_id ?? '', limit: PAGE_SIZE, offset };
      return listOf(recordOf(await getCMSEntityById(request)).list_items);
    },
  });
  // Looks at the first page only. An `SKU_LIST` that arrives with a later one doesn't bring up the
  // customer strip.
  const sellsProducts = first.some((child) => child?.type === 'SKU_LIST');
  const header = (
    <ListingHeader title={page.pl_title} showSearch={false} showWhatsappLogo={false} />
  );

  // An item's own fields are spread last and win over `id`, `isRoot` and the rest; an empty item
  // draws nothing. The footer is null only for a page with `standsAboveMore`; otherwise the prop
  // stays undefined and the choice is left to `PagedFeed`.
  return (
    <>
      <PagedFeed
        paging={paging}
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
        ListHeaderComponent={page.show_back_btn_header ? header : null}
        footer={page.standsAboveMore ? null : undefined}
      />
      {sellsProducts && !isRootRoute && <SelectedCustomerStrip screen="HOME" />}
    </>
  );
}
