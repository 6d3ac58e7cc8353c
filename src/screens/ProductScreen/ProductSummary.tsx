/*
 * Shows a product's name, its price or an out-of-stock notice, and a row with the commission and
 * the share button. Sharing passes through several stages: the press asks for storage permission,
 * then the leader gate is checked, the message is filled in, the event is reported, and the
 * message goes to WhatsApp with the product's picture. Stock and availability are asked
 * separately, and each controls a different part of the block.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHARING_EVENTS } from '@/analytics/eventGroups';
import { isAvailable, isOutOfStock, type ProductDetails } from '@/api/records/product';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { CommissionChip } from '@/components/product/CommissionChip';
import { CONTROL_HEIGHT, CONTROL_REACH, controlStyles } from '@/components/product/controlStyles';
import { NotifyMe } from '@/components/product/NotifyMe';
import { PriceLine } from '@/components/product/PriceLine';
import { filledProductTemplate } from '@/components/product/shareMessage';
import { pageStyles } from '@/components/productPage/pageStyles';
import { ProductName } from '@/components/productPage/ProductTexts';
import { runWithStoragePermission } from '@/components/sharing/runWithStoragePermission';
import { shareOnWhatsapp } from '@/components/sharing/shareOnWhatsapp';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

type Props = { product: ProductDetails };

/**
 * The button is disabled for a product that isn't available, so `share` starts only from an
 * available one.
 */
function ShareButton({ product }: Props) {
  const t = useT();
  const { canLeaderUseApp } = useLeaderGate();
  const { name: leaderName, user_id: leaderId } = useAppSelector(selectUser);

  // Runs as the callback of the permission request, not directly from the press.
  function share() {
    // Has to come first: a leader who is turned away here must neither be counted as sharing nor
    // send a message.
    if (!canLeaderUseApp()) return;
    const { sku_id, price_tl_single_buy, product_name_hi, shareSkuTemplate } = product;
    // The template belongs to the product; the leader's name and id are handed over with it for
    // the message. With the template `__slug: __discount_price off`, a product with slug dal-1 and
    // a discount price of 51 gives `dal-1: 51 off`.
    const message = filledProductTemplate(product, shareSkuTemplate, { leaderName, leaderId });
    trackEvent(SHARING_EVENTS.PRODUCT_SHARE, {
      screen_name: 'ProductDetails',
      sku_id,
      price_tl_single_buy,
      product_name: product_name_hi,
    });
    // The event is reported before this call and its result isn't awaited, so the event tells that
    // sharing began, not that a message was sent.
    void shareOnWhatsapp({ message, image: product.product_image });
  }
  const press = useFirstPress(() => void runWithStoragePermission(share));

  return (
    <Touchable
      testID="share-product"
      disabled={!isAvailable(product)}
      hitSlop={CONTROL_REACH}
      onPress={press}
      style={[controlStyles.row, styles.share]}
    >
      <Icon name="whatsApp" size={18} color={colors.whatsAppGreen} />
      <Typography variant="body_text_2" style={styles.shareLabel}>
        {t('screens/ProductScreen/share')}
      </Typography>
    </Touchable>
  );
}

/**
 * Takes the place of the price line. The notify button is as wide as the share button below it,
 * both `normalize(140)`, so the two line up; change them together.
 */
function OutOfStockRow({ product }: Props) {
  const t = useT();
  return (
    <View style={[pageStyles.row, styles.soldOutRow]}>
      <Typography variant="body_text_3" style={styles.soldOut}>
        {t('screens/ProductScreen/outOfStock')}
      </Typography>
      <NotifyMe
        showsWait
        skuId={product.sku_id}
        buttonWidth={normalize(140)}
        noteText={t('screens/ProductScreen/willNotify')}
      />
    </View>
  );
}

/**
 * Out of stock swaps the price for the notice, while not available fades the earning row and
 * disables sharing. The fading is only a look; the button does its own check. `!!` keeps a falsy
 * unit price such as 0 from being rendered as bare text outside a text element, which React Native
 * rejects. A missing commission is shown as 0.
 */
export function ProductSummary({ product }: Props) {
  const { price_tl_single_buy, mrp, price_per_unit, price_tl_commission } = product;
  return (
    <View style={pageStyles.block}>
      <ProductName product={product} />
      {isOutOfStock(product) ? (
        <OutOfStockRow product={product} />
      ) : (
        <>
          <PriceLine price={price_tl_single_buy} mrp={mrp} priceSize={normalize(18)} />
          {!!price_per_unit && (
            <Typography variant="caption_2" numberOfLines={2} style={pageStyles.grey}>
              ({price_per_unit})
            </Typography>
          )}
        </>
      )}
      <View style={[pageStyles.row, styles.earning, !isAvailable(product) && styles.faded]}>
        <CommissionChip
          commission={price_tl_commission ?? 0}
          height={CONTROL_HEIGHT}
          fontSize={16}
        />
        <ShareButton product={product} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  soldOutRow: { minHeight: CONTROL_HEIGHT, marginTop: 8 },
  soldOut: { flex: 1, color: colors.plain_red },
  earning: { marginTop: 12 },
  faded: { opacity: 0.3 },
  share: { width: normalize(140), gap: 6, borderColor: colors.whatsAppGreen },
  shareLabel: { color: colors.whatsAppGreen },
});
