import { StyleSheet, View } from 'react-native';

import type { ProductVariant } from '@/api/records/product';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

export function OfferLine({ product, compact }: { product: ProductVariant; compact?: boolean }) {
  const { custom_symbol, custom_text } = product;
  if (!custom_symbol || !custom_text) return null;
  const size = compact ? 20 : 25;

  return (
    <View style={styles.line}>
      <CachedImage
        source={custom_symbol}
        resizeMode="contain"
        style={{ width: size, height: size }}
      />
      <Typography numberOfLines={compact ? 2 : 1} style={[styles.text, compact && styles.small]}>
        {custom_text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6 },
  text: {
    flex: 1,
    fontFamily: fontFamily.bold,
    fontSize: 13,
    lineHeight: 20,
    color: colors.lightBlack,
  },
  small: { fontSize: 12, lineHeight: 17 },
});
