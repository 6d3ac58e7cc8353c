import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DISCOVERY_FLOW_EVENTS, SHARING_EVENTS } from '@/analytics/eventGroups';
import { recordsIn } from '@/api/reply';
import { SelectedCustomerStrip } from '@/components/cart/SelectedCustomerStrip';
import { ProductCard } from '@/components/product/ProductCard';
import { ProductCardSkeletons } from '@/components/product/ProductCardSkeleton';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { entityShare } from '../entityShare';
import { ListingHeader } from '../ListingHeader/ListingHeader';
import { useListSharing } from '../ProductList/useListSharing';
import type { WidgetProps } from '../types';
import { useProductPages } from './useProductPages';

const SCREEN = 'DynamicCMSListing';
const ROW_HEIGHT = 199;
/** Far enough for a quick swipe on a slow phone. */
const DRAW_AHEAD = 1000;

// The service may repeat a product, and rows are only ever added at the end.
const placeOf = (_: unknown, index: number) => String(index);

function ProductRows(list: WidgetProps) {
  const { paging, retry, expectsMore } = useProductPages(list);
  const sharingOf = useListSharing(list.shareSkuTemplates);
  const onEvent = list.trackEvent;

  // Turning far below the screen it would still cost every frame of the scroll.
  const spinner = expectsMore ? (
    <Spinner
      size="small"
      animating={paging.isLoadingMore}
      hidesWhenStopped={false}
      style={styles.footer}
    />
  ) : null;

  return (
    <PagedList
      testID="sku-list"
      paging={paging}
      keyExtractor={placeOf}
      drawDistance={DRAW_AHEAD}
      // Early enough for a slow network, and for a page's rows to come beyond those that are drawn.
      onEndReachedThreshold={4}
      showsVerticalScrollIndicator={false}
      renderItem={({ item, index }) =>
        item && (
          <View style={styles.row}>
            <ProductCard data={item} index={index} trackEvent={onEvent} {...sharingOf(item)} />
          </View>
        )
      }
      footer={retry ? <FailedLoad compact onRetry={retry} /> : spinner}
    />
  );
}

/** A product list as a screen of its own. */
export function SkuListPage(list: WidgetProps) {
  const { cms_item_id, title_ref } = list;
  const { navigate } = useAppNavigation();
  const hasRows = recordsIn(list.products).length > 0;

  const arrive = useEffectEvent(() => {
    if (!cms_item_id) return;
    const viewed = { cms_item_id, cms_list_title: title_ref };
    trackEvent(DISCOVERY_FLOW_EVENTS.PRODUCT_LIST_VIEWED, viewed);
    if (!hasRows) navigate('PageNotFound', { cms_item_id, title_ref });
  });
  useEffect(() => arrive(), []);

  function share() {
    trackEvent(SHARING_EVENTS.LIST_SHARE, { screen_name: SCREEN });
    void shareOnWhatsapp(entityShare(list));
  }

  return (
    <View style={styles.page}>
      <ListingHeader
        title={list.pl_title}
        background={styles.header}
        shareOnWhatsapp={share}
        trackEvent={() =>
          trackEvent(DISCOVERY_FLOW_EVENTS.PRODUCT_SEARCH_ICON, { previous_screen: SCREEN })
        }
      />
      {hasRows ? <ProductRows {...list} /> : <ProductCardSkeletons count={5} />}
      {hasRows && <SelectedCustomerStrip screen="SKU_LIST" />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  header: { borderBottomWidth: 1, borderColor: colors.lighterBlack },
  row: { minHeight: ROW_HEIGHT },
  footer: { height: 200 },
});
