import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type Amount, formatMoney } from '@/api/records/money';
import { mrpDiffers } from '@/api/records/product';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

export type PriceLineProps = PropsWithChildren<{
  price?: Amount;
  mrp?: Amount;
  /** The unit-price note, shown in parentheses. */
  perUnit?: string | null;
  /** Smaller, on one line, and without an MRP that equals the price. */
  compact?: boolean;
  priceSize?: number;
  mrpSize?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** A text stays as the service wrote it. */
const written = (amount?: Amount) => (typeof amount === 'number' ? formatMoney(amount) : amount);

/** The price with its paise smaller, and the MRP, struck through where it differs. */
export function PriceLine(props: PriceLineProps) {
  const { price, mrp, perUnit, compact = false, style, children } = props;
  const { priceSize = compact ? 16 : 18, mrpSize = compact ? 12 : 15 } = props;
  const [whole, paise] = (written(price) ?? '').split('.');
  const isStruck = mrpDiffers(mrp, price);
  const showsMrp = Boolean(mrp) && (isStruck || !compact);

  return (
    <View style={[styles.line, !compact && styles.wrapping, style]}>
      <Typography style={[styles.price, { fontSize: priceSize, lineHeight: priceSize * 1.5 }]}>
        ₹{whole}
        {paise ? <Typography style={[styles.price, styles.paise]}>.{paise}</Typography> : null}
      </Typography>
      {showsMrp && (
        <Typography style={[styles.aside, { fontSize: mrpSize }, isStruck && styles.struck]}>
          ₹{written(mrp)}
        </Typography>
      )}
      {perUnit ? (
        <Typography
          numberOfLines={compact ? 1 : 2}
          style={[styles.aside, compact ? styles.compactNote : styles.note]}
        >
          ({perUnit})
        </Typography>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', columnGap: 6 },
  wrapping: { flexWrap: 'wrap' },
  price: { fontFamily: fontFamily.bold, color: colors.mediumBlack },
  paise: { fontSize: 12, lineHeight: 18 },
  aside: { color: colors.lightBlack, lineHeight: 20 },
  struck: { textDecorationLine: 'line-through' },
  note: { fontSize: 13, flexShrink: 1 },
  compactNote: { fontSize: 11, flex: 1, textAlign: 'center' },
});
