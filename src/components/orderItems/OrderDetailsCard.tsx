/*
 * Draws one item of a cart or order: picture, name, quantity, price and MRP, with a badge on top
 * when there is a discount. The figures come from itemFigures, which copes with strings, nulls and
 * missing fields, so the card only formats them. The name follows the stored language, and the
 * labels come from the translations.
 */
import { StyleSheet, View } from 'react-native';

import { rupees } from '@/api/records/money';
import type { SheetItem } from '@/api/records/sheetItem';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { readPictureAddress } from '@/components/ui/pictures/pictures';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

import { itemFigures } from './itemFigures';

export function OrderDetailsCard({ data }: { data: SheetItem }) {
  const t = useT();
  // Any language other than 'en' gets the Hindi name.
  const isEnglish = useAppSelector(selectLanguage) === 'en';
  // The discount is taken before price and MRP lose their paise, so it need not equal the
  // difference of the two figures shown: MRP 100.1 and price 85.8 come out as 100 and 85, with
  // 14.3 off.
  const { quantity, price, mrp, discount } = itemFigures(data);

  return (
    <View style={styles.card}>
      {discount > 0 && (
        <Typography variant="caption_1" style={styles.badge}>
          {`${rupees(discount)} ${t('components/PlSubTask/off')}`}
        </Typography>
      )}
      <View style={[styles.line, discount > 0 && styles.underBadge]}>
        <CachedImage
          source={{ uri: readPictureAddress(data.product_image) }}
          resizeMode="stretch"
          style={styles.picture}
        />
        <View style={styles.words}>
          <Typography variant="body_text_4" style={styles.dark}>
            {isEnglish ? data.product_name_en : data.product_name_hi}
          </Typography>
          <Typography variant="body_text_3" style={styles.quantity}>
            {`${t('components/PlSubTask/qty')}:${quantity}`}
          </Typography>
          <View style={styles.prices}>
            <Typography variant="subtitle_16" style={styles.dark}>
              {rupees(price)}
            </Typography>
            <Typography variant="body_text_3" style={styles.mrp}>
              {rupees(mrp)}
            </Typography>
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Without a badge the picture line keeps a top margin of 21; under a badge, underBadge comes later
 * in the style array and cuts it to 4.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 12, borderTopWidth: 1, borderColor: colors.mercury },
  badge: {
    alignSelf: 'flex-start',
    paddingLeft: 20,
    paddingRight: 8,
    borderBottomRightRadius: 12,
    color: colors.white,
    backgroundColor: colors.darkGreen,
  },
  line: { flexDirection: 'row', gap: 16, marginTop: 21, paddingHorizontal: 20 },
  underBadge: { marginTop: 4 },
  picture: { width: 90, height: 90, borderRadius: 8, backgroundColor: colors.placeholderBg },
  words: { flex: 1, gap: 4 },
  dark: { color: colors.mediumBlack },
  quantity: { color: colors.lightBlack },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  mrp: { color: colors.lightMediumBlack },
});
