/*
 * Shows the product being returned, with its picture, name and price, and lets the user step the
 * quantity. The quantity belongs to the parent: a press is checked here and reported only if the
 * new value is allowed.
 */
import { StyleSheet, View } from 'react-native';

import { rupeesAsSent } from '@/api/records/money';
import type { RvpOrderItem } from '@/api/records/orderDetails';
import { QuantityStepper } from '@/components/product/QuantityStepper';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = { item: RvpOrderItem; quantity: number; onChange: (quantity: number) => void };

export function ReturnedProduct({ item, quantity, onChange }: Props) {
  function step(by: number) {
    const wanted = quantity + by;
    // Keeps the quantity from 1 to the number ordered. With 3 ordered, a step from 3 to 4 or from
    // 1 to 0 is dropped. A missing number counts as 1, so neither button changes anything.
    if (wanted > 0 && wanted <= (item.quantity ?? 1)) onChange(wanted);
  }

  // Only a null or undefined price is left out; a price of 0 is still shown.
  return (
    <View style={styles.card}>
      <Typography variant="subtitle_16">{item.quantity_selection_text}</Typography>
      <View style={styles.row}>
        <CachedImage source={item.product_image} resizeMode="contain" style={styles.picture} />
        <View style={styles.texts}>
          <Typography variant="body_text_3">{item.short_name}</Typography>
          {item.price != null && (
            <Typography variant="body_text_2">{rupeesAsSent(item.price)}</Typography>
          )}
        </View>
        <QuantityStepper
          width={100}
          count={quantity}
          onPressMinus={() => step(-1)}
          onPressPlus={() => step(1)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderBottomWidth: 8, borderBottomColor: colors.lineColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 60, height: 60 },
  texts: { flex: 1, gap: 2 },
});
