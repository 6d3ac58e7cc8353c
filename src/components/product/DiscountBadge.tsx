import { StyleSheet, View } from 'react-native';

import type { ProductVariant } from '@/api/records/product';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { ProductTexts } from './hindi';

const WIDTH = 58;
const WIDTH_BY_DIGITS: Record<number, number> = { 3: 62, 4: 68, 5: 74 };

/** Lies over the top left corner of its owner. */
export function DiscountBadge(props: Pick<ProductVariant, 'discount' | 'discount_type'>) {
  const isFlat = props.discount_type === 'flat_off';
  if (!isFlat && props.discount_type !== 'percent_off') return null;
  const discount = String(props.discount ?? '');
  const width = (isFlat && WIDTH_BY_DIGITS[discount.length]) || WIDTH;

  return (
    <View testID="discount-badge" style={[styles.badge, { width }]}>
      <Typography numberOfLines={1} style={styles.text}>
        {(isFlat ? `₹${discount}` : `${discount}%`) + ProductTexts.off}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -2,
    left: 0,
    zIndex: 1,
    height: 23.2,
    paddingLeft: 2,
    borderTopRightRadius: 3,
    borderBottomRightRadius: 12,
    backgroundColor: colors.darkGreen,
  },
  text: {
    marginTop: 1,
    paddingRight: 4,
    fontFamily: fontFamily.bold,
    fontSize: 10,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.white,
  },
});
