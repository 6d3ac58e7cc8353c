/*
 * Lists the items of a return, each as a picture with its name, amount and quantity. The list is
 * drawn from the entry by recordsIn, and each record in it becomes one card. The cards come
 * without a wrapper, so the parent's layout sets the space between them, and an empty list draws
 * nothing.
 */
import { StyleSheet, View } from 'react-native';

import type { RrdEntry, RrdItem } from '@/api/records/delivery';
import { formatMoney } from '@/api/records/money';
import { recordsIn } from '@/api/reply';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

function ItemCard({ item }: { item: RrdItem }) {
  const t = useT();
  // The same row style serves twice, for the picture beside the words and for the amount beside
  // the quantity. A missing quantity shows as 0.
  return (
    <View style={styles.row}>
      <CachedImage
        source={{ uri: item.product_image }}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.words}>
        <Typography variant="body_text_3">{item.short_name}</Typography>
        <View style={styles.row}>
          <Typography variant="body_text_3">
            {t('screens/RRD/Refund/rs')}
            <Typography variant="body_text_2">{formatMoney(item.amount)}</Typography>
          </Typography>
          <View style={styles.rule} />
          <Typography variant="body_text_3">
            {'Qty • '}
            <Typography variant="body_text_2">{item.quantity ?? 0}</Typography>
          </Typography>
        </View>
      </View>
    </View>
  );
}

export function ReturnedItems({ entry }: { entry: RrdEntry }) {
  // The position serves as key, which is enough as long as a card keeps no state of its own that
  // would have to follow its item.
  return recordsIn(entry.return_req_items).map((item, index) => (
    <ItemCard key={index} item={item} />
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 60, height: 60, borderRadius: 8 },
  words: { flex: 1, gap: 4 },
  rule: { width: 1, height: 14, backgroundColor: colors.blank_grey },
});
