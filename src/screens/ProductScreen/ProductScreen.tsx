/*
 * Shows one product with its pictures, price, variants, texts and suggestions. The route gives the
 * slug, `useProduct` loads the data, and the sections below receive the product as props. Choosing
 * a variant keeps the old product on the page, dimmed, until the new one arrives or fails. A
 * product that can't be had sends the leader to page-not-found, but only while this screen has the
 * focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { SelectedCustomerStrip } from '@/components/cart/SelectedCustomerStrip';
import { pageStyles } from '@/components/productPage/pageStyles';
import { ProductNote, TextSection } from '@/components/productPage/ProductTexts';
import { ScrollingPage } from '@/components/productPage/ScrollingPage';
import { withStaleRefresh } from '@/components/refresh/withStaleRefresh';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { REFRESH_KEYS } from '@/store/slices/refresh';

import { AttributeBand, DeliveryRow } from './DetailRows';
import { GoToCustomerAppRow } from './GoToCustomerAppRow';
import { ProductPictures } from './ProductPictures';
import { ProductSummary } from './ProductSummary';
import { Suggestions } from './Suggestions';
import { type ShownProduct, useProduct } from './useProduct';
import { VariantStrip } from './VariantStrip';

function ProductPage({ slug, previousScreen }: { slug: string; previousScreen?: string }) {
  const t = useT();
  const { replace } = useAppNavigation();
  const { load, awaitedIndex, selectVariant } = useProduct(slug);
  // Null alone stands for a product that can't be had; undefined must not lead away from the
  // screen.
  const isMissing = load.data === null;
  const isFocused = useIsFocused();

  // An effect event reads the current slug and previous screen without making them dependencies,
  // so a change in them alone doesn't set off the replacement.
  const apologise = useEffectEvent(() => replace('PageNotFound', { slug, previousScreen }));
  // If the leader has moved on to another screen, the replacement waits until this one has the
  // focus again. Without that check a late refusal could replace the screen she is on now.
  useEffect(() => {
    if (isMissing && isFocused) apologise();
  }, [isMissing, isFocused]);

  // The awaited index wins over the loaded one, so the tapped chip is marked at once; `??` is
  // needed because index 0 is a valid choice. The key on the suggestions mounts them afresh for
  // another sku, which also resets their scroll position.
  const details = ({ product, suggestions, variantIndex }: ShownProduct) => (
    <View
      testID="product-details"
      aria-busy={awaitedIndex !== undefined}
      style={awaitedIndex !== undefined && styles.dimmed}
    >
      <ProductPictures product={product} />
      <ProductSummary product={product} />
      <GoToCustomerAppRow product={product} />
      <VariantStrip
        variants={product.children}
        chosenIndex={awaitedIndex ?? variantIndex}
        onChoose={(variantSlug, index) => void selectVariant(variantSlug, index)}
      />
      <AttributeBand attributes={product.attributes} />
      <DeliveryRow schedule={product.deliverySchedule} />
      <ProductNote product={product} />
      <TextSection
        heading={t('screens/ProductScreen/prodDescription')}
        text={product.product_description_hi}
      />
      <TextSection
        heading={t('screens/ProductScreen/prodPolicy')}
        text={product.product_policy_hi}
      />
      <Suggestions key={product.sku_id} product={product} suggestions={suggestions} />
    </View>
  );

  // The title and the customer strip depend on loaded data, so neither shows product content for a
  // load that gave null.
  return (
    <View testID={TestIds.Product_Screen_Details} style={pageStyles.page}>
      <ScrollingPage title={load.data?.product.short_name_hi}>
        <Loaded load={load}>{(shown) => shown && details(shown)}</Loaded>
      </ScrollingPage>
      {load.data && <SelectedCustomerStrip screen="CART_SCREEN" />}
    </View>
  );
}

function ProductOfRoute() {
  const { slug = '', previousScreen } = useRouteParams<'ProductDetails'>();
  // The key remounts the page for another slug, so no awaited variant or old product carries over
  // from the one before.
  return <ProductPage key={slug} slug={slug} previousScreen={previousScreen} />;
}

export const ProductScreen = withStaleRefresh(REFRESH_KEYS.refresh.pdp)(ProductOfRoute);

const styles = StyleSheet.create({ dimmed: { opacity: 0.4 } });
