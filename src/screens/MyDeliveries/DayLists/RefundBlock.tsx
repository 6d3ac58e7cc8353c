/*
 * Draws the returns of one customer that share a refund destination: a line of figures with an
 * optional tag, then a row per product. The parent picks the group and decides whether the tag
 * shows; the block only formats what it's given.
 */
import { StyleSheet, View } from 'react-native';

import type { RefundDestination, RefundGroup, ReturnProduct } from '@/api/records/deliveryDay';
import { recordsIn } from '@/api/reply';
import { MoneyTag } from '@/components/deliveries/MoneyTag';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { look } from '../components/look';

const TEXTS = 'screens/MyDeliveries/DeliveryReturnsList';

/**
 * A missing value leaves the label standing over an empty text, while a 0 is still shown because
 * it's passed as the text's content.
 */
function RefundFact({ label, value }: { label: string; value?: string | number | null }) {
  return (
    <View>
      <Typography variant="body_text_3" style={look.label}>
        {label}
      </Typography>
      <Typography variant="body_text_2" style={look.strong}>
        {value}
      </Typography>
    </View>
  );
}

/**
 * The quantity is a Typography nested in another, so it flows in the same line of text with a
 * weight of its own.
 */
function ProductRow({ product }: { product: ReturnProduct }) {
  const t = useT();
  return (
    <View style={[look.row, styles.product]}>
      <CachedImage
        source={{ uri: product.product_image }}
        resizeMode="contain"
        accessibilityLabel="Product Image"
        style={styles.picture}
      />
      <View style={look.filling}>
        <Typography variant="body_text_3">{product.short_name}</Typography>
        <View style={look.row}>
          <Typography variant="body_text_2" style={look.strong}>
            {t(`${TEXTS}/rs`)}
            {product.price_after_discount}
          </Typography>
          <View style={[look.upright, styles.short]} />
          <Typography variant="body_text_3" style={look.label}>
            Qty • <Typography style={look.strong}>{product.quantity}</Typography>
          </Typography>
        </View>
      </View>
    </View>
  );
}

/**
 * The destination is more than a label: its spelling also sets the look of the tag.
 */
type Props = { group: RefundGroup; destination: RefundDestination; showsTag: boolean };

/** Those of a customer's returns whose money goes the same way. */
export function RefundBlock({ group, destination, showsTag }: Props) {
  const t = useT();
  // The tag's look is read from the name. cashToPlSavlo ends in PlSavlo and so is filled but not
  // done; cashRefundedToCustomer begins with cashRefunded and so is done but not filled. A new
  // destination has to follow this pattern. A missing refund amount becomes an empty string, as
  // adding it directly would print "undefined" or "null" after the currency. Products are keyed by
  // position, which works because a product row holds no state.
  return (
    <>
      <View style={[look.row, styles.figures]}>
        <RefundFact label={t(`${TEXTS}/return`)} value={group.returnItemsCount} />
        <View style={look.upright} />
        <RefundFact
          label={t(`${TEXTS}/refund`)}
          value={t(`${TEXTS}/rs`) + (group.refundAmount ?? '')}
        />
        {showsTag && (
          <View style={styles.tag}>
            <MoneyTag
              text={t(`${TEXTS}/${destination}`)}
              isFilled={destination.endsWith('PlSavlo')}
              isDone={destination.startsWith('cashRefunded')}
            />
          </View>
        )}
      </View>
      {recordsIn(group.returnItemsList).map((product, index) => (
        <ProductRow key={index} product={product} />
      ))}
    </>
  );
}

/**
 * The divider in a product row is given its own height of 14, listed after the shared style so
 * that it wins.
 */
const styles = StyleSheet.create({
  figures: { gap: 12, paddingVertical: 12, borderBottomWidth: 1, borderColor: colors.shadow },
  tag: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  product: { gap: 12, marginTop: 10 },
  picture: { width: 60, height: 60 },
  short: { height: 14 },
});
