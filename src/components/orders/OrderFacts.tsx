/*
 * Supplies the parts that order cards are built from: a heading with number, counts and date, and
 * the facts below it. OrderFacts draws up to four blocks (pictures, name with amount, phone with
 * payment mode, status), and its flags can leave out the last three. The texts come ready from the
 * order; the amount is turned into a number here, which helps decide whether money is shown at
 * all.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { wholeRupees } from '@/api/records/money';
import type { OrderSummary } from '@/api/records/order';
import { openWhatsAppChat } from '@/components/sharing/shares';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { OrderStatusIcon } from './OrderStatusIcon';
import { showLimitedImages } from './showLimitedImages';

type OfOrder = { item: OrderSummary };

/**
 * Only a missing count becomes 1; a 0 is shown as it is. The date is printed as received, merely
 * trimmed.
 */
export function OrderHeading({ item }: OfOrder) {
  const t = useT();
  return (
    <View style={styles.heading}>
      <View>
        <Typography variant="body_text_3">
          {t('OrderList/orderCard/orderNo')}
          <Typography variant="body_text_2">{item.order_id}</Typography>
        </Typography>
        <Typography variant="caption_2" style={styles.grey}>
          {item.num_items ?? 1} {t('OrderList/orderCard/items')} • {item.num_quantity ?? 1}{' '}
          {t('OrderList/orderCard/qty')}
        </Typography>
      </View>
      <Typography variant="caption_2" style={styles.date}>
        {t('OrderList/orderCard/orderDate')}{' '}
        <Typography variant="caption_1" style={styles.black}>
          {item.created_at?.trim()}
        </Typography>
      </Typography>
    </View>
  );
}

/**
 * The label is the same in both cases, so icon and colour alone tell whether the commission was
 * received.
 */
function CommissionTag({ isReceived }: { isReceived: boolean }) {
  const t = useT();
  const color = isReceived ? colors.plain_green : colors.plain_red;
  return (
    <View style={styles.tag}>
      <OrderStatusIcon name={isReceived ? 'OrderSuccessful' : 'OrderCancelled'} size={14} />
      <Typography variant="caption_2" style={{ color }}>
        {t('OrderList/orderCard/commission')}
      </Typography>
    </View>
  );
}

/**
 * The commission tag appears only with is_delivered_by_pzo. There a missing is_commission_received
 * counts as received, and an explicit false turns the tag red.
 */
function StatusRow({ item }: OfOrder) {
  const t = useT();
  const color = item.order_status_color || colors.mediumBlack;
  return (
    <View style={styles.statusRow}>
      <View style={styles.status}>
        <OrderStatusIcon name={item.order_status_icon} />
        <Typography variant="body_text_4" style={[styles.fitting, { color }]}>
          {item.order_status}
        </Typography>
      </View>
      {!!item.is_delivered_by_pzo && (
        <>
          <Typography variant="caption_2" style={styles.byCompany}>
            {t('OrderList/orderCard/deliveredByPZO')}
          </Typography>
          <CommissionTag isReceived={item.is_commission_received ?? true} />
        </>
      )}
    </View>
  );
}

export type OrderFactsProps = OfOrder & { showUserName?: boolean; showPhone?: boolean };

type Props = OrderFactsProps & {
  showStatus?: boolean;
  /** Shows amount and payment also when nothing is to be paid. */
  showZero?: boolean;
};

/** The middle of every order card: pictures, customer, amount and status. */
export function OrderFacts(props: Props) {
  // The defaults also apply when a caller passes undefined, as OrderCard does with a showPhone it
  // was not given.
  const { item, showUserName = true, showPhone = true, showStatus = true, showZero } = props;
  // '249.9' becomes 249.9 and is shown as ₹249; null, an empty string or text that isn't a number
  // becomes 0.
  const amount = Number(item.payable_amount) || 0;
  // The amount stands in the name line and the payment mode in the phone line, so hiding a line
  // hides its half even with showZero.
  const showAmount = amount > 0 || showZero;
  // Six pictures end in a "+2"; a falsy result drops the strip together with its margin.
  const pictures = showLimitedImages(item.images, 4);

  return (
    <>
      {pictures && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.pictures}>
          {pictures}
        </ScrollView>
      )}
      {showUserName && (
        <View style={styles.line}>
          <Typography variant="subtitle_16" numberOfLines={1} style={styles.fitting}>
            {item.user_name}
          </Typography>
          {showAmount && <Typography variant="title_18">{wholeRupees(amount)}</Typography>}
        </View>
      )}
      {showPhone && (
        <View style={styles.line}>
          <Touchable style={styles.phone} onPress={() => openWhatsAppChat(item.user_phone)}>
            <Typography variant="body_text_3" style={styles.grey}>
              +91 - {item.user_phone}
            </Typography>
          </Touchable>
          {showAmount && (
            <Typography variant="caption_2" style={[styles.fitting, styles.grey]}>
              {item.payment_mode}
            </Typography>
          )}
        </View>
      )}
      {showStatus && <StatusRow item={item} />}
    </>
  );
}

/**
 * Without "as const" the two values would widen to string, and the styles that spread them would
 * no longer fit React Native's types.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', justifyContent: 'space-between', gap: 8, marginBottom: 10 },
  date: { flexShrink: 1, textAlign: 'right', color: colors.lightBlack },
  pictures: { flexGrow: 0, marginBottom: 8 },
  line: { ...row, justifyContent: 'space-between', gap: 12 },
  phone: { paddingVertical: 3 },
  statusRow: { ...row, flexWrap: 'wrap', gap: 6, marginTop: 6 },
  status: { ...row, gap: 8, maxWidth: '100%' },
  byCompany: { color: colors.primary },
  tag: {
    ...row,
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: colors.shadowLighter,
  },
  fitting: { flexShrink: 1 },
  grey: { color: colors.lightBlack },
  black: { color: colors.mediumBlack },
});
