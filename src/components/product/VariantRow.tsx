/*
 * Draws one size in the selection sheet, with its picture, grammage and one action. A press on the
 * row is reported through onChoose, and the sheet stores the choice. Stock decides the rest: an
 * available size has its price and a share button, while a sold-out one has a faded picture, the
 * sold-out text and a notify button, but can still be chosen.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { isAvailable, type ProductVariant } from '@/api/records/product';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize, width } from '@/theme/windowMetrics';

import { CardBody } from './CardBody';
import { DiscountBadge } from './DiscountBadge';
import { ProductTexts } from './hindi';
import { NotifyMe } from './NotifyMe';
import { OfferLine } from './OfferLine';
import { PriceLine } from './PriceLine';
import { ProductPicture } from './ProductPicture';
import { ProductShareButton } from './ProductShareButton';
import { useCardActions } from './useCardActions';

/**
 * Also the unit by which QtySelectionSheet limits its list. For the row it is a minimum, so one
 * with more text grows and fewer rows are then in view.
 */
export const ROW_HEIGHT = 86.91;

type Props = { variant: ProductVariant; onChoose: () => void };

export function VariantRow({ variant, onChoose }: Props) {
  // The variant is passed both as the card's data and as the shown size, so a share carries this
  // row's size whatever the card behind shows.
  const { share } = useCardActions({ data: variant, trackEvent }, variant);
  const isInStock = isAvailable(variant);

  // `!!` matters for price_per_unit: an empty text would otherwise be left as a bare child of a
  // View, which React Native rejects. The share button drops its text and the band below to sit
  // centred in the line. With atOnce the notify promise shows at the press, and it is withdrawn
  // when the request fails.
  return (
    <CardBody onOpen={onChoose} style={styles.row}>
      <DiscountBadge discount={variant.discount} discount_type={variant.discount_type} />
      <View style={styles.line}>
        <View style={!isInStock && styles.faded}>
          <ProductPicture address={variant.product_image} size={normalize(60)} />
        </View>
        <View style={styles.texts}>
          <Typography variant="body_text_3" style={styles.size}>
            {variant.grammage}
          </Typography>
          {isInStock && (
            <PriceLine
              price={variant.price_tl_single_buy}
              mrp={variant.mrp}
              priceSize={16}
              mrpSize={12}
            />
          )}
          {isInStock && !!variant.price_per_unit && (
            <Typography variant="caption_2" numberOfLines={2} style={styles.perUnit}>
              ({variant.price_per_unit})
            </Typography>
          )}
        </View>
        {isInStock ? (
          <ProductShareButton
            width={normalize(40)}
            showCTA={false}
            paddingBottom={0}
            onPress={() => share('fixed')}
          />
        ) : (
          <View style={styles.soldOut}>
            <Typography variant="body_text_3" style={styles.soldOutText}>
              {ProductTexts.outOfStock}
            </Typography>
            <NotifyMe atOnce skuId={variant.sku_id} buttonWidth={width * 0.4} />
          </View>
        )}
      </View>
      <OfferLine product={variant} />
    </CardBody>
  );
}

/**
 * `texts` takes the width left between the picture and the action.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: normalize(15),
    paddingVertical: normalize(10),
    borderBottomWidth: 1,
    borderColor: colors.lighterBlack,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  faded: { opacity: 0.4 },
  texts: { flex: 1 },
  size: { color: colors.mediumBlack },
  perUnit: { color: colors.lightBlack },
  soldOut: { alignItems: 'flex-end', gap: 6 },
  soldOutText: { textAlign: 'right', color: colors.plain_red },
});
