import { StyleSheet, View } from 'react-native';

import type { CartPageLine } from '@/api/records/cartPage';
import type { Id } from '@/api/reply';
import { useIsPaying } from '@/behaviour/payment/paying';
import { DiscountBadge } from '@/components/product/DiscountBadge';
import { PriceLine } from '@/components/product/PriceLine';
import { ProductPicture } from '@/components/product/ProductPicture';
import { QuantityStepper } from '@/components/product/QuantityStepper';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

import { NoteBox } from './NoteBox';
import { useLineCount } from './useLineCount';

type Props = { data: CartPageLine; customerId: Id; isCurrent: boolean };

export function CartItemRow({ data, customerId, isCurrent }: Props) {
  const isPaying = useIsPaying();
  const { count, step, isCartValueLoading } = useLineCount(data, customerId, isCurrent);

  return (
    <View testID="cart-line" style={styles.row}>
      <View style={styles.product}>
        <ProductPicture address={data.product_image} size={normalize(100)} />
        <View style={styles.words}>
          <Typography variant="body_text_4" numberOfLines={2} style={styles.name}>
            {data.short_name_hi ?? 'NA'}
          </Typography>
          <PriceLine
            price={data.price_tl_single_buy}
            mrp={data.mrp ?? 'NA'}
            perUnit={data.price_per_unit}
          />
          <View style={styles.controls}>
            <View style={styles.grammage}>
              <Typography variant="body_text_3" numberOfLines={1}>
                {data.grammage}
              </Typography>
            </View>
            {!data.discounted_product && (
              <QuantityStepper
                width={normalize(100)}
                count={count}
                isCartValueLoading={isCartValueLoading}
                disabled={isPaying}
                onPressMinus={() => step(-1)}
                onPressPlus={() => step(1)}
              />
            )}
          </View>
        </View>
      </View>
      {!!data.custom_symbol && !!data.custom_text && <NoteBox product={data} />}
      <DiscountBadge discount={data.discount} discount_type={data.discount_type} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.lighterBlack,
    backgroundColor: colors.white,
  },
  product: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, justifyContent: 'space-between' },
  name: { color: colors.mediumBlack },
  controls: {
    height: normalize(30),
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 8,
  },
  grammage: {
    width: 90,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.mercury,
  },
});
