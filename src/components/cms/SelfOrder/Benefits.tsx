/*
 * Shows the advantages of ordering as a strip of tiles that scrolls sideways, built from a fixed
 * list of icon and text pairs.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { CmsTexts } from '../hindi';

/**
 * The icon name doubles as the React key, so two entries must not share one. "as const" keeps the
 * names as literal types instead of plain strings.
 */
const BENEFITS = [
  ['rupee', CmsTexts.cashOnDelivery],
  ['refresh', CmsTexts.returnsWithoutQuestions],
  ['cart', CmsTexts.smallOrders],
  ['truck', CmsTexts.freeDelivery],
] as const;

export function Benefits() {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {BENEFITS.map(([icon, text]) => (
        <View key={icon} style={styles.tile}>
          <View style={styles.disc}>
            <Icon name={icon} color={colors.primary} />
          </View>
          <Typography variant="caption_2" style={styles.text}>
            {text}
          </Typography>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Four tiles of 120 with three gaps of 10 and 15 of padding at each end come to 540 units, wider
 * than a usual phone in portrait, hence the scrolling.
 */
const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: 15, paddingBottom: 20 },
  tile: {
    width: 120,
    height: 120,
    alignItems: 'center',
    gap: 8,
    paddingTop: 16,
    paddingHorizontal: 6,
    borderRadius: 20,
    backgroundColor: colors.shadowLighter,
  },
  disc: { padding: 10, borderRadius: 22, backgroundColor: colors.white },
  text: { lineHeight: 18, textAlign: 'center', color: colors.mediumBlack },
});
