import { StyleSheet, View } from 'react-native';

import { isAvailable, variantsOf } from '@/api/records/product';
import { Typography } from '@/components/ui/text/Typography';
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
import { tileStyles } from './tileStyles';
import { type SharingProps, type TileProps, useCardActions } from './useCardActions';
import { useShownVariant } from './useShownVariant';
import { VariantChooser } from './VariantChooser';

const SHARE_WIDTH = normalize(40);

export function HorizontalProductCard(props: TileProps & SharingProps) {
  const { data, index, disabled, horizontal, skuListData = {} } = props;
  const shown = useShownVariant(data, index);
  const { openDetails, openVariants, share } = useCardActions(props, shown);
  const { price_tl_commission: commission, grammage } = shown;

  const chooser = !!grammage && (
    <VariantChooser
      grammage={grammage}
      variants={variantsOf(data)}
      onPress={openVariants}
      style={styles.chooser}
    />
  );

  return (
    <CardBody
      disabled={disabled}
      onOpen={() => openDetails({ params: { cmsData: skuListData } })}
      style={[tileStyles.tile, styles.tile, horizontal && styles.inRow]}
    >
      <DiscountBadge discount={shown.discount} discount_type={shown.discount_type} />
      <View style={tileStyles.picture}>
        <ProductPicture address={shown.product_image} faded={!isAvailable(shown)} />
      </View>
      <Typography variant="body_text_3" numberOfLines={1} style={tileStyles.name}>
        {shown.product_name_hi}
      </Typography>
      {isAvailable(shown) ? (
        <>
          <PriceLine
            compact
            price={shown.price_tl_single_buy}
            mrp={shown.mrp}
            perUnit={shown.price_per_unit}
          />
          {commission ? <CommissionChip commission={commission} /> : null}
          <OfferLine compact product={shown} />
          <View style={styles.controls}>
            <View style={styles.choice}>{chooser}</View>
            <ProductShareButton
              width={SHARE_WIDTH}
              showCTA={false}
              paddingBottom={0}
              onPress={() => share('template')}
            />
          </View>
        </>
      ) : (
        <>
          <OfferLine compact product={shown} />
          {/* The way back from a sold-out size that was picked in the sheet. */}
          {isAvailable(data) && <View style={styles.wayBack}>{chooser}</View>}
          <OutOfStockText />
          <NotifyMe atOnce buttonWidth="100%" skuId={shown.sku_id} style={tileStyles.foot} />
        </>
      )}
    </CardBody>
  );
}

const styles = StyleSheet.create({
  tile: { marginBottom: 4 },
  inRow: { marginTop: 15, marginRight: 15 },
  controls: { flexDirection: 'row', marginTop: 'auto', paddingTop: 10 },
  choice: { flex: 1 },
  chooser: { width: '90%' },
  wayBack: { marginVertical: 6 },
});
