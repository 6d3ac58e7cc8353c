/*
 * Draws grey outlines of a header and three cards, shown in the list until the real cards are
 * built. It has no props or state.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { shopStyles } from './shopStyles';

const CARDS = [0, 1, 2];
/**
 * The const assertion keeps these as literal percentages, which a style's width accepts; a plain
 * string would not pass the type check.
 */
const BARS = ['80%', '60%', '60%', '20%'] as const;

export function ShopSkeleton() {
  return (
    <View testID="shop-skeleton" style={styles.feed}>
      <View style={styles.header} />
      {CARDS.map((card) => (
        <View key={card} style={[shopStyles.card, styles.card]}>
          {BARS.map((width, index) => (
            <View key={index} style={[styles.bar, { width }]} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  feed: { width: '90%', alignSelf: 'center', gap: 12, paddingTop: 8 },
  header: { width: 80, height: 25, borderRadius: 13, backgroundColor: colors.lighterBlack },
  card: { height: 160, justifyContent: 'space-between', padding: 16 },
  bar: { height: 20, borderRadius: 4, backgroundColor: colors.lighterBlack },
});
