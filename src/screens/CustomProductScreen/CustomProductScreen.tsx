/*
 * Shows one custom product and lets the leader choose a quantity and pay for it. The route's data
 * decides between the product page and page-not-found. The quantity lives in CustomProduct: above
 * zero it brings up the bottom strip, whose press builds an order from product and quantity and
 * passes it to usePayment. While an order of this product is unconfirmed, a panel to confirm it
 * replaces details and strip alike.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type CustomSkuRecord, isOutOfStock } from '@/api/records/product';
import { listOf } from '@/api/reply';
import { usePayment } from '@/behaviour/payment/usePayment';
import { CartBottomStrip } from '@/components/cart/CartBottomStrip';
import { UnconfirmedOrder } from '@/components/payment/UnconfirmedOrder';
import { BuyButton } from '@/components/product/BuyButton';
import { BAND_BELOW } from '@/components/product/controlStyles';
import { PriceLine } from '@/components/product/PriceLine';
import { QuantityStepper } from '@/components/product/QuantityStepper';
import { pageStyles } from '@/components/productPage/pageStyles';
import { PictureSlider } from '@/components/productPage/PictureSlider';
import { ProductName, ProductNote, TextSection } from '@/components/productPage/ProductTexts';
import { ScrollingPage } from '@/components/productPage/ScrollingPage';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { unlessText } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { customOrder, customPurchase, totalOf } from './customPurchase';

/**
 * Shared by the buy button and the stepper, so the row does not shift when one replaces the other.
 */
const CONTROL_WIDTH = 140;

type QuantityProps = {
  quantity: number;
  /**
   * The highest quantity allowed; null or absent means no limit.
   */
  most?: number | null;
  isLocked: boolean;
  onChange: (quantity: number) => void;
};

function QuantityControl({ quantity, most, isLocked, onChange }: QuantityProps) {
  const t = useT();

  function addOne() {
    // With a limit of 2, going from 1 to 2 passes, and from 2 to 3 shows the toast and leaves the
    // quantity alone.
    if (quantity + 1 <= (most ?? Infinity)) onChange(quantity + 1);
    else showShortToast(t('screens/CustomProductScreen/CannotAddProducts'));
  }

  // Zero is the state "not chosen": minus at 1 sets 0, which brings the buy button back.
  return quantity === 0 ? (
    <BuyButton
      width={CONTROL_WIDTH}
      testID={TestIds.Add_Product_To_Cart}
      onPress={() => onChange(1)}
    />
  ) : (
    <QuantityStepper
      count={quantity}
      width={CONTROL_WIDTH}
      disabled={isLocked}
      onPressMinus={() => onChange(quantity - 1)}
      onPressPlus={addOne}
    />
  );
}

function CustomProduct({ product }: { product: CustomSkuRecord }) {
  const t = useT();
  const leaderName = useAppSelector((state) => selectUser(state).name);
  const [quantity, setQuantity] = useState(0);
  // The sku_id ties an unconfirmed order to this product, so that other products can still be
  // ordered.
  const { isPaying, unconfirmed, pay, repeat } = usePayment(customPurchase, product.sku_id ?? '');

  async function order() {
    // With any other kind of ending the quantity stays, and the leader can try again without
    // choosing anew.
    const { kind } = await pay(customOrder(product, quantity));
    // A page that stays open must not offer the same order again.
    if (kind === 'completed' || kind === 'unconfirmed') setQuantity(0);
  }

  // An out-of-stock product keeps its texts and a faded picture but loses price and controls, so
  // its quantity cannot leave zero from here.
  const details = (
    <>
      <PictureSlider pictures={listOf(product.product_images)} faded={isOutOfStock(product)} />
      <View style={pageStyles.block}>
        <ProductName product={product} />
        {!isOutOfStock(product) && (
          <View style={[pageStyles.row, styles.offer]}>
            <PriceLine
              price={product.payable_amount}
              mrp={product.mrp}
              perUnit={product.price_per_unit}
              style={styles.price}
            />
            <QuantityControl
              quantity={quantity}
              most={product.moq}
              isLocked={isPaying}
              onChange={setQuantity}
            />
          </View>
        )}
      </View>
      <ProductNote product={product} />
      <TextSection
        heading={t('screens/CustomProductScreen/prodDescription')}
        text={product.product_description_hi}
      />
    </>
  );

  // The strip needs a quantity and no unconfirmed order. Its cross sets the quantity to zero,
  // which removes the strip and turns the stepper back into the buy button.
  return (
    <View testID={TestIds.Product_Screen_Details} style={pageStyles.page}>
      <ScrollingPage title={product.short_name_hi} showSearch={false}>
        {unconfirmed ? <UnconfirmedOrder order={unconfirmed} onRepeat={repeat} /> : details}
      </ScrollingPage>
      {quantity > 0 && !unconfirmed && (
        <CartBottomStrip
          name={leaderName}
          item={quantity}
          total={totalOf(product, quantity)}
          askForLocation={false}
          isBusy={isPaying}
          orderClick={() => void order()}
          onCrossClick={() => setQuantity(0)}
        />
      )}
    </View>
  );
}

function NoProduct() {
  const { replace } = useAppNavigation();
  // Replacing the route, rather than adding one, keeps "back" from returning to this blank page
  // and being sent on again. The effect event lets the effect run on mount alone and still call
  // the current replace.
  const apologise = useEffectEvent(() => replace('PageNotFound'));
  useEffect(() => apologise(), []);
  return null;
}

export function CustomProductScreen() {
  // A link can carry nothing but text, which is no product record; unlessText sorts that out, and
  // a record without a sku_id is turned away as well. The key remounts the page for another
  // product, so no quantity is carried over from the last one.
  const product = unlessText(useRouteParams<'CustomProductDetails'>().data);
  return product?.sku_id ? <CustomProduct key={product.sku_id} product={product} /> : <NoProduct />;
}

const styles = StyleSheet.create({
  // The controls bring a band of their own below them.
  offer: { alignItems: 'flex-start', marginTop: 10, marginBottom: -BAND_BELOW / 2 },
  price: { flex: 1 },
});
