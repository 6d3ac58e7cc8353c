/*
 * Shows the children that came with an entity and asks for further ones by the entity's id.
 * `usePaging` is given both the rows in hand and the way to get more, `PagedList` draws what it
 * returns, and each child becomes a `CmsWidget` that shares one event tracker.
 */
import { createScreenTracker } from '@/analytics/screenTracker';
import { bodyOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';

import { SelectedCustomerStrip } from '../Cart/SelectedCustomerStrip';
import { PagedList } from '../ui/PagedList';
import { usePaging } from '../ui/usePaging';
import { childKey } from './childKey';
import { CmsWidget } from './CmsWidget';
import { ListingHeader } from './ListingHeader/ListingHeader';
import { usePageRoute } from './pageRoute';
import type { WidgetProps } from './types';

const PAGE_SIZE = 15;

/** An entity's children one under another, and more of them as the leader scrolls. */
export function CmsPage(page: WidgetProps) {
  const { cms_item_id, list_items, fromCart = false } = page;
  const { routeName, isRootRoute } = usePageRoute();
  const trackEvent = createScreenTracker(routeName);
  const paging = usePaging({
    first: list_items ?? [],
    async askPage(offset) {
      const request = { id: cms_item_id ?? '', limit: PAGE_SIZE, offset };
      // A reply without `list_items` counts as an empty page, not as a failure.
      return bodyOf(await getCMSEntityById(request)).list_items ?? [];
    },
  });
  // Looks only at the direct children that came with the entity: a `SKU_LIST` on a page loaded
  // later doesn't bring up the customer strip.
  const sellsProducts = list_items?.some((child) => child?.type === 'SKU_LIST');
  const header = (
    <ListingHeader title={page.pl_title} showSearch={false} showWhatsappLogo={false} />
  );

  // Each item's own fields are spread last, so they win over `isRoot`, `fromCart` and the others
  // set before them. An empty child draws nothing.
  return (
    <>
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
        ListHeaderComponent={page.show_back_btn_header ? header : null}
      />
      {sellsProducts && !isRootRoute && <SelectedCustomerStrip screen="HOME" />}
    </>
  );
}
