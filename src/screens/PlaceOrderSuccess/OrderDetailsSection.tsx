import { StyleSheet, View } from 'react-native';

import type { BillingLine, SplitOrder } from '@/api/records/payment';
import { listOf, recordsIn } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

const MOST_PICTURES = 4;

function Pictures({ photos }: { photos: readonly string[] }) {
  const leftOut = photos.length - MOST_PICTURES;
  return (
    <View style={styles.pictures}>
      {photos.slice(0, MOST_PICTURES).map((photo, index) => (
        <View key={index} testID="ordered-product" style={styles.tile}>
          <CachedImage source={photo} resizeMode="contain" style={styles.picture} />
        </View>
      ))}
      {leftOut > 0 && (
        <View style={styles.tile}>
          <Typography variant="subtitle_16" style={styles.muted}>{`+${leftOut}`}</Typography>
        </View>
      )}
    </View>
  );
}

function OrderBlock({ order }: { order: SplitOrder }) {
  const t = useT();
  const items = `${order.num_items ?? 0} ${t('screens/PlaceOrderSuccess/OrderDetailsSection/items')}`;
  const units = `${order.num_quantity ?? 0}${t('screens/PlaceOrderSuccess/OrderDetailsSection/quantity')}`;

  return (
    <View style={styles.order}>
      <Typography variant="body_text_3">
        {t('screens/PlaceOrderSuccess/OrderDetailsSection/orderNo')}
        {'|  '}
        <Typography testID="order-number" variant="body_text_2">
          {order.order_id}
        </Typography>
      </Typography>
      {!!order.edd && (
        <Typography variant="body_text_3">
          {t('screens/PlaceOrderSuccess/OrderDetailsSection/deliveryDate')}
          <Typography variant="body_text_2">{order.edd}</Typography>
        </Typography>
      )}
      <Typography variant="body_text_3" style={styles.muted}>{`${items} • ${units}`}</Typography>
      <Pictures photos={listOf(order.item_photos)} />
    </View>
  );
}

function PriceRow({ line, isLast }: { line: BillingLine; isLast: boolean }) {
  const variant = line.bold ? 'body_text_2' : 'body_text_3';
  return (
    <View style={[styles.priceRow, isLast && styles.lastRow]}>
      <Typography variant={variant} style={styles.label}>
        {String(line.text ?? '').trim()}
      </Typography>
      <Typography
        variant={line.amountGreen ? 'body_text_2' : variant}
        style={line.amountGreen && styles.green}
      >
        {String(line.value ?? '').trim()}
      </Typography>
    </View>
  );
}

type Props = {
  splitOrders?: SplitOrder[];
  billingDetails?: BillingLine[];
  goToOrdersList: () => void;
};

export function OrderDetailsSection({ splitOrders, billingDetails, goToOrdersList }: Props) {
  const t = useT();
  const lines = recordsIn(billingDetails);

  return (
    <>
      {recordsIn(splitOrders).map((order, index) => (
        <OrderBlock key={index} order={order} />
      ))}
      <View style={styles.prices}>
        <Typography role="heading" variant="subtitle_16">
          {t('screens/PlaceOrderSuccess/OrderDetailsSection/priceDetails')}
        </Typography>
        {lines.map((line, index) => (
          <PriceRow key={index} line={line} isLast={index === lines.length - 1} />
        ))}
      </View>
      <Touchable onPress={goToOrdersList} style={styles.link}>
        <Typography variant="body_text_2" style={styles.linkText}>
          {t('screens/PlaceOrderSuccess/OrderDetailsSection/viewOrderDetails')}
        </Typography>
        <Icon name="chevronRight" size={16} color={colors.primary} strokeWidth={2.5} />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  order: { gap: 4, padding: 16, borderBottomWidth: 6, borderBottomColor: colors.primaryBg },
  muted: { color: colors.lightBlack },
  pictures: { flexDirection: 'row', gap: 6, marginTop: 6 },
  tile: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.tileBorder,
  },
  picture: { width: 54, height: 54 },
  prices: { gap: 10, padding: 16 },
  priceRow: { flexDirection: 'row', gap: 12 },
  lastRow: { paddingTop: 10, borderTopWidth: 1, borderTopColor: colors.lighterBlack },
  label: { flex: 1 },
  green: { color: colors.progressGreen },
  link: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopWidth: 1,
    borderBottomWidth: 6,
    borderColor: colors.primaryBg,
  },
  linkText: { color: colors.primary },
});
