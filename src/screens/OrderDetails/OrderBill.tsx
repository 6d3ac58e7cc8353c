/*
 * Draws the bill of one order: a heading, a line for each price row, an optional note on the
 * refund and a share button. The rows come from the order record through recordsIn, and each is
 * spread into PriceLine, which settles its own weight and colour. The share button stands in a
 * band that is drawn even when the order has no phone number to send the bill to.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderDetailsRecord, PriceRow } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { shareBill } from '@/components/orders/shareBill';
import { ShareButton } from '@/components/orders/ShareButton';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { WhatsappIcon } from '@/components/ui/icons/WhatsappIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { shownAmount } from './shownAmount';

const weight = (isBold: boolean | null | undefined) => (isBold ? 'body_text_2' : 'body_text_3');

function PriceLine({ text, bold, amountGreen, ...row }: PriceRow) {
  // Only null and undefined turn into an empty text here, so an amount of 0 still shows as '0'.
  // Trimming comes first because ' FREE ' must also match 'FREE' below and turn bold.
  const amount = String(row.amount ?? '').trim();
  return (
    <View style={styles.line}>
      <Typography variant={weight(bold)} style={styles.label}>
        {text?.trim()}
      </Typography>
      <Typography variant={weight(bold || amount === 'FREE')} style={amountGreen && styles.green}>
        {amount}
      </Typography>
    </View>
  );
}

export function OrderBill({ order }: { order: OrderDetailsRecord }) {
  const t = useT();
  const { user_phone, share_message, order_id } = order;
  // Null fields go on as empty strings. The phone number is not empty when this runs, as the
  // button is drawn only with a user_phone.
  const share = useFirstPress(() =>
    shareBill(share_message ?? '', user_phone ?? '', order_id ?? ''),
  );
  // An order with cx_rto_details shows its refund rows in place of its price rows, not below them.
  const rows = recordsIn(order.cx_rto_details ? order.refundDetails : order.priceDetails);

  return (
    <View style={styles.bill}>
      <Typography role="heading" variant="subtitle_16">
        {t('screens/OrderDetails/index/priceDetails')}
      </Typography>
      {rows.map((row, index) => (
        <PriceLine key={index} {...row} />
      ))}
      {!!order.show_refundable_amount && (
        <Typography variant="body_text_3" style={styles.grey}>
          <Typography variant="body_text_2">{shownAmount(order.refundable_amount)}</Typography>{' '}
          {t('screens/OrderDetails/index/willBeRefunded')}
        </Typography>
      )}
      <View style={styles.band}>
        {!!user_phone && (
          <Touchable style={styles.share} onPress={share}>
            <ShareButton
              icon={<WhatsappIcon width={20} height={20} />}
              waText={t('screens/OrderDetails/index/shareBill')}
              textColor={colors.black}
            />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The band's horizontal margin of -16 cancels the bill's 16, so its background reaches both edges
 * of the parent.
 */
const styles = StyleSheet.create({
  bill: {
    gap: 8,
    marginHorizontal: 16,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: colors.lighterBlack,
  },
  line: { flexDirection: 'row', gap: 16 },
  label: { flex: 1 },
  green: { color: colors.progressGreen },
  grey: { color: colors.lightBlack },
  band: {
    marginTop: 8,
    marginHorizontal: -16,
    padding: 16,
    paddingBottom: 8,
    backgroundColor: colors.lineColor,
  },
  share: {
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.mediumBlack,
    backgroundColor: colors.white,
  },
});
