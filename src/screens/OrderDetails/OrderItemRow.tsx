/*
 * Draws one product of an order with its picture, price, quantity and commission, and with what
 * can be done about a return. The return entry decides whether the return button appears and which
 * notes go with it. The row and the product name both open the product, while the return button
 * leads to the selection of the product with the entry as its parameter.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderItem, RvpOrderItem } from '@/api/records/orderDetails';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Pressable } from '@/components/ui/press/Pressable';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { OrderDetailsTexts } from './hindi';
import { InfoIcon } from './InfoIcon';
import { shownAmount } from './shownAmount';

function Note({ text }: { text: string | null | undefined }) {
  // Null or empty text draws nothing at all, so no icon is left standing alone and callers can
  // pass optional fields as they are.
  if (!text) return null;
  return (
    <View style={styles.note}>
      <InfoIcon fill={colors.lightMediumBlack} />
      <Typography variant="caption_2" style={styles.noteText}>
        {text}{' '}
      </Typography>
    </View>
  );
}

type Props = {
  item: OrderItem;
  /**
   * Used only for the test id; the entry has already been picked by the caller.
   */
  index: number;
  /**
   * Undefined when there are fewer entries than products, which leaves the row without a return
   * button or notes.
   */
  entry: RvpOrderItem | undefined;
  /** The customer has asked to send the whole order back. */
  isGoingBack: boolean;
  /**
   * Hides the note that the return window has expired, which would say nothing useful about a
   * product already returned.
   */
  isReturned: boolean;
};

/**
 * The red tag follows isGoingBack and the button follows enable_return, so the two are independent
 * and can appear together, with the same text. With the button comes a note that prefers
 * return_time_text and falls back on replace_time_text. The note on the expired window depends on
 * neither of them, only on its text and isReturned.
 */
export function OrderItemRow({ item, index, entry, isGoingBack, isReturned }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  // Shared by the row and the name, so both lead to the same place. A null slug is turned into
  // undefined.
  const openProduct = () => navigate('ProductDetails', { slug: item.slug ?? undefined });

  return (
    // A button can't hold a button: for a screen reader the name opens the product.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={`${TestIds.product_no_}${index}`}
      style={styles.row}
      onPress={openProduct}
    >
      <View style={styles.product}>
        <CachedImage
          source={{ uri: item.product_image }}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.facts}>
          <Touchable onPress={openProduct}>
            <Typography variant="body_text_3" numberOfLines={1}>
              {item.name}
            </Typography>
          </Touchable>
          <View style={styles.line}>
            <Typography variant="subtitle_16">{shownAmount(item.total_after_discount)}</Typography>
            <Typography variant="caption_2" style={styles.grey}>
              Qty: <Typography style={styles.black}>{item.quantity}</Typography>
            </Typography>
          </View>
          <View style={styles.line}>
            {isGoingBack && (
              <Typography variant="caption_2" style={[styles.tag, styles.returnTag]}>
                {OrderDetailsTexts.return}
              </Typography>
            )}
            <Typography variant="caption_2" style={styles.tag}>
              {t('screens/OrderDetails/index/commission')}
              <Typography variant="caption_1" style={styles.commission}>
                {shownAmount(item.commission)}
              </Typography>
            </Typography>
            {!!entry?.enable_return && (
              <Touchable
                style={styles.returnButton}
                onPress={() => navigate('SelectProduct', { rvpData: entry })}
              >
                <Typography variant="body_text_4" style={styles.returnLabel}>
                  {OrderDetailsTexts.return}
                </Typography>
              </Touchable>
            )}
          </View>
          {!!entry?.enable_return && (
            <Note text={entry.return_time_text || entry.replace_time_text} />
          )}
        </View>
      </View>
      {!isReturned && <Note text={entry?.return_window_expired_text} />}
    </Pressable>
  );
}

/**
 * The tag of a whole return is styled with tag and then returnTag, and the later one wins, so its
 * background replaces the grey one. The automatic left margin pushes the return button to the far
 * end of its line, also when the line wraps.
 */
const styles = StyleSheet.create({
  row: { gap: 8, padding: 16, borderTopWidth: 1, borderColor: colors.lighterBlack },
  product: { flexDirection: 'row', gap: 12 },
  picture: { width: 100, height: 100 },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.shadowLighter,
  },
  commission: { lineHeight: 16 },
  returnTag: {
    borderWidth: 1,
    borderColor: colors.plain_red,
    color: colors.plain_red,
    backgroundColor: colors.wrongAnswerTint,
  },
  returnButton: {
    width: 95,
    height: 30,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.color_D9D9D9,
  },
  returnLabel: { fontSize: 12 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  noteText: { flex: 1, fontStyle: 'italic', color: colors.lightBlack },
  grey: { color: colors.lightBlack },
  black: { color: colors.black },
});
