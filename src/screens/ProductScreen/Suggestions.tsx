/*
 * Shows the products that are often bought together with the current one as a row of cards that
 * scrolls sideways. Tapping through to a card replaces the current screen. Cart events from the
 * cards pass through a filter here and are reported under the product of the page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { type TrackEvent, trackEvent } from '@/analytics/AnalyticsTracker';
import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { HorizontalProductCard } from '@/components/product/HorizontalProductCard';
import { MARGIN, pageStyles } from '@/components/productPage/pageStyles';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { getAddedProductListIds, selectCart } from '@/store/slices/cart';
import { store } from '@/store/store';

import type { ShownProduct } from './useProduct';

/**
 * Typed as plain strings so that `includes` accepts any event name.
 */
const REPORTED: string[] = [ORDER_FLOW_EVENTS.PRODUCT_ADDED, ORDER_FLOW_EVENTS.PRODUCT_REMOVED];

export function Suggestions({ product, suggestions }: Omit<ShownProduct, 'variantIndex'>) {
  const t = useT();
  // With nothing to suggest, an empty space of 40 still closes the page.
  if (suggestions.length === 0) return <View style={styles.end} />;

  // The order of the spread matters. A card may supply its own `products_in_cart`, but the page's
  // product overrides its sku and name: a card's sku 7 on the page of sku 3 is reported as 3. The
  // cart is read from the store when the event happens, so the list is current and cart changes
  // don't redraw this row.
  const report: TrackEvent = (name, payload) => {
    if (!REPORTED.includes(name)) return;
    trackEvent(name, {
      products_in_cart: getAddedProductListIds(selectCart(store.getState())),
      ...payload,
      sku_id: product.sku_id,
      product_name: product.product_name_hi,
    });
  };

  return (
    <View testID="suggestions" style={pageStyles.banded}>
      <Typography role="heading" variant="subtitle_16" style={[pageStyles.ink, styles.heading]}>
        {t('screens/ProductScreen/frequentlyBoughtTogether')}
      </Typography>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {suggestions.map((suggestion, index) => (
          <HorizontalProductCard
            key={suggestion.sku_id ?? index}
            horizontal
            data={suggestion}
            index={index}
            navigateMethod="replace"
            sharingTemplate={product.shareSkuTemplate}
            trackEvent={report}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingTop: 12, paddingHorizontal: MARGIN },
  cards: { paddingLeft: MARGIN, paddingBottom: 16 },
  end: { height: 40 },
});
