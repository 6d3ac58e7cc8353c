/*
 * Draws the top of an order's card in two columns. The date column has a fixed width of 100, and
 * the number and counts take the rest.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderSummary } from '@/api/records/order';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

const TEXTS = 'screens/SupportTree/components/OrderList/View/OrderCard';

type Props = {
  /**
   * A count that is null or undefined is shown as 1, but a 0 stays 0.
   */
  order: Pick<OrderSummary, 'order_id' | 'num_items' | 'num_quantity'>;
  /**
   * Shown as it comes, so the caller formats it. Without it the date's label stands alone.
   */
  date?: string;
};

/** An order's number, size and date, over a thin rule. */
export function OrderCardTop({ order, date }: Props) {
  // The translated words are trimmed where they meet the counts, so the spacing comes from the
  // markup and not from the texts.
  const t = useT();
  return (
    <View style={styles.top}>
      <View style={styles.left}>
        <Typography variant="body_text_3">
          {t(`${TEXTS}/orderNo`)} <Typography variant="body_text_2">{order.order_id}</Typography>
        </Typography>
        <Typography variant="caption_2" style={styles.grey}>
          {order.num_items ?? 1} {t(`${TEXTS}/items`).trim()} • {order.num_quantity ?? 1}{' '}
          {t(`${TEXTS}/quantity`).trim()}
        </Typography>
      </View>
      <Typography variant="caption_2" style={styles.date}>
        {t(`${TEXTS}/orderDate`)} <Typography variant="caption_1">{date}</Typography>
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    gap: 8,
    marginBottom: 10,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderColor: colors.tileBorder,
  },
  left: { flex: 1 },
  grey: { color: colors.lightBlack },
  date: { width: 100, textAlign: 'right', color: colors.lightBlack },
});
