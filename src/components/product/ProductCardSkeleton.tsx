/*
 * Draws placeholders with the outline of a product card, singly or as a run of rows, without
 * taking any product data.
 */
import { StyleSheet, View } from 'react-native';

import { FadeIn } from '@/components/ui/motion/FadeIn';
import { colors } from '@/theme/colors';

import { ProductPicture } from './ProductPicture';

/**
 * Offsets inside the 120-high bars box: the last bar ends at 70 + 30 = 100. `top` is also the
 * React key, so two bars must not share it.
 */
const BARS = [
  { top: 0, width: 230, height: 25 },
  { top: 40, width: 150, height: 15 },
  { top: 70, width: 180, height: 30 },
];

export function ProductCardSkeleton() {
  return (
    <FadeIn testID="product-card-skeleton" duration={400} style={styles.row}>
      <View style={styles.square}>
        <ProductPicture size={64} />
      </View>
      <View style={styles.bars}>
        {BARS.map((bar) => (
          <View key={bar.top} style={[styles.bar, bar]} />
        ))}
      </View>
    </FadeIn>
  );
}

export function ProductCardSkeletons({ count }: { count: number }) {
  return Array.from({ length: count }, (_, index) => <ProductCardSkeleton key={index} />);
}

/**
 * The square is 64 + 2 × 36 = 136 high; flex-end sets its foot level with the bars box, which
 * therefore starts 16 lower.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingVertical: 6 },
  square: { padding: 36, backgroundColor: colors.placeholderBg },
  bars: { flex: 1, height: 120, marginHorizontal: 15 },
  bar: {
    position: 'absolute',
    maxWidth: '100%',
    borderRadius: 2,
    backgroundColor: colors.skeletonBar,
  },
});
