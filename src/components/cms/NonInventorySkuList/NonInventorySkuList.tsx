/*
 * Fetches the products offered to the leader and shows each as a card with a picture, a price and
 * a button to its details. Until there is a list, a spinner or a retry message takes its place, in
 * the same card style. The widget takes no props and returns the cards without a wrapper, so
 * whatever contains it arranges them.
 */
import { StyleSheet, View } from 'react-native';

import { getLeaderCustomSkuList } from '@/api/catalogue';
import { recordOf } from '@/api/outcome';
import type { CustomSkuRecord } from '@/api/records/product';
import { recordsIn } from '@/api/reply';
import { useLoad } from '@/behaviour/useLoad';
import { PriceLine } from '@/components/product/PriceLine';
import { ProductPicture } from '@/components/product/ProductPicture';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { cmsStyles } from '../cmsStyles';

/**
 * The whole record goes along to the details screen, not just an id. Only the first picture is
 * used, and a product without pictures passes an undefined address.
 */
function SupplyCard({ product }: { product: CustomSkuRecord }) {
  const { navigate } = useAppNavigation();
  return (
    <View style={[styles.card, styles.product]}>
      <ProductPicture address={product.product_images?.[0]} />
      <View style={styles.column}>
        <Typography variant="body_text_3" numberOfLines={3} style={styles.name}>
          {product.product_name_hi}
        </Typography>
        <PriceLine compact price={product.payable_amount} mrp={product.mrp}>
          <Typography variant="caption_2" style={styles.unit}>
            x 1 item
          </Typography>
        </PriceLine>
        <Pressable
          role="button"
          onPress={() => navigate('CustomProductDetails', { data: product })}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Typography variant="subtitle_16" style={styles.label}>
            {product.sku_cta_text}
          </Typography>
        </Pressable>
      </View>
    </View>
  );
}

/** What the leader can buy for the own shop. The widget fetches the list itself. */
export function NonInventorySkuList() {
  // `recordOf` runs inside the loader, so `list.data` below is the record it yields and not the
  // raw answer of the service.
  const list = useLoad(async () => ({ data: recordOf(await getLeaderCustomSkuList()) }));

  if (list.isLoading) return <Spinner size="small" style={[styles.card, styles.waiting]} />;
  if (list.hasFailed) return <FailedLoad compact onRetry={list.reload} style={styles.card} />;
  // Cards are keyed by position. That is enough while `SupplyCard` keeps no state; with state, a
  // changed order would hand it to the wrong product. An empty list draws nothing.
  return recordsIn(list.data?.skus).map((product, index) => (
    <SupplyCard key={index} product={product} />
  ));
}

/**
 * The shared container style is spread first, so the values after it win where both set the same
 * one. The inner padding is in `product` and not in `card`, because the spinner and the retry
 * message wear `card` too.
 */
const styles = StyleSheet.create({
  card: {
    ...cmsStyles.entityContainer,
    marginBottom: 10,
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 1px 3px ${colors.lighterBlack}`,
  },
  waiting: { paddingVertical: 20 },
  product: { flexDirection: 'row', paddingHorizontal: 15, paddingVertical: 16 },
  column: { flex: 1, marginLeft: 16, marginTop: 4 },
  name: { lineHeight: 21, color: colors.mediumBlack },
  unit: { color: colors.lightBlack },
  button: { marginTop: 12, paddingVertical: 6, borderRadius: 6, backgroundColor: colors.primary },
  pressed: { opacity: 0.7 },
  label: { textAlign: 'center', color: colors.white },
});
