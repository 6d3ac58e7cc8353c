import { StyleSheet, View } from 'react-native';

import type { ProductVariant } from '@/api/records/product';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/windowMetrics';

/** The service's one line on a product, in the service's colours. */
export function NoteBox({ product }: { product: ProductVariant }) {
  const tint = {
    borderColor: product.custom_text_border ?? colors.mercury,
    backgroundColor: product.custom_text_background,
  };
  return (
    <View style={[styles.box, tint]}>
      <CachedImage source={product.custom_symbol} resizeMode="contain" style={styles.symbol} />
      <Typography variant="caption_1" numberOfLines={1} style={styles.text}>
        {product.custom_text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 5,
  },
  symbol: { width: normalize(16), height: normalize(16) },
  text: { flex: 1, color: colors.mediumBlack },
});
