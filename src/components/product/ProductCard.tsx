import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { ORDER_FLOW_EVENTS } from '@/analytics/eventGroups';
import { isAvailable, variantsOf } from '@/api/records/product';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

import { CardBody } from './CardBody';
import { CommissionChip } from './CommissionChip';
import { DiscountBadge } from './DiscountBadge';
import { NotifyMe } from './NotifyMe';
import { OfferLine } from './OfferLine';
import { OutOfStockText } from './OutOfStockText';
import { PriceLine } from './PriceLine';
import { ProductPicture } from './ProductPicture';
import { ProductShareButton } from './ProductShareButton';
import { type CardProps, type SharingProps, useCardActions } from './useCardActions';
import { useShownVariant } from './useShownVariant';
import { VariantChooser } from './VariantChooser';

/** The full-width row of every vertical product list. Lists outside our code redraw their rows. */
export const ProductCard = memo(function ProductCard(props: CardProps & SharingProps) {
  const { data, index, trackEvent, disabled, sharingTemplate } = props;
  const shown = useShownVariant(data, index);
  const { openDetails, openVariants, share } = useCardActions(props, shown);
  const { sku_id, price_tl_single_buy, product_name_hi } = shown;

  function chooseVariant() {
    const reported = { sku_id, price_tl_single_buy, product_name_hi, position: index };
    trackEvent?.(ORDER_FLOW_EVENTS.PRODUCT_BUNDLED, reported);
    openVariants();
  }

  const chooser = (
    <VariantChooser
      grammage={shown.grammage}
      variants={variantsOf(data)}
      onPress={chooseVariant}
      style={styles.chooser}
    />
  );

  return (
    <CardBody
      testID={`${TestIds.Product_Details_Infinite_List}${index ?? ''}`}
      disabled={disabled}
      onOpen={() => openDetails()}
      style={styles.card}
    >
      <DiscountBadge discount={shown.discount} discount_type={shown.discount_type} />
      <View style={styles.row}>
        <ProductPicture address={shown.product_image} faded={!isAvailable(shown)} />
        <View style={styles.column}>
          <Typography numberOfLines={2} style={styles.name}>
            {product_name_hi}
          </Typography>
          {isAvailable(shown) ? (
            <>
              <PriceLine
                price={price_tl_single_buy}
                mrp={shown.mrp}
                perUnit={shown.price_per_unit}
                style={styles.price}
              />
              <CommissionChip commission={shown.price_tl_commission} />
              <View style={styles.controls}>
                {chooser}
                <ProductShareButton
                  paddingBottom={0}
                  onPress={() => share(sharingTemplate ? 'template' : 'fixed')}
                />
              </View>
            </>
          ) : (
            <>
              {/* The way back from a sold-out size that was picked in the sheet. */}
              {isAvailable(data) && <View style={styles.wayBack}>{chooser}</View>}
              <OutOfStockText />
              <NotifyMe skuId={sku_id} buttonWidth="75%" style={styles.notify} />
            </>
          )}
        </View>
      </View>
      <OfferLine product={shown} />
    </CardBody>
  );
});

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { flex: 1, paddingBottom: 4 },
  name: { height: 40, fontSize: 15, lineHeight: 20, color: colors.mediumBlack },
  price: { marginBottom: 3 },
  controls: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 15 },
  chooser: { width: normalize(100) },
  wayBack: { marginVertical: 6 },
  notify: { alignSelf: 'flex-start' },
});
