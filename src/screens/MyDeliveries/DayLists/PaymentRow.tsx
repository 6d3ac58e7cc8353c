/*
 * Draws one payment group of a customer's day: how many packets or orders it has on the left, the
 * amount and the way of paying on the right.
 */
import { StyleSheet, View } from 'react-native';

import type { PaymentModeGroup } from '@/api/records/deliveryDay';
import { listOf } from '@/api/reply';
import { MoneyTag } from '@/components/deliveries/MoneyTag';
import { ShipmentTooltip } from '@/components/deliveries/ShipmentTooltip';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';

import { look } from '../components/look';

/**
 * Reads the same dictionary group as the orders list, so changes to its keys affect both.
 */
const TEXTS = 'screens/MyDeliveries/DeliveryOrdersList';

/** A customer's cash orders of the day, or those paid online. */
export function PaymentRow({ group, isCash }: { group: PaymentModeGroup; isCash: boolean }) {
  const t = useT();
  // One flag picks both the word and the list, so they can't disagree: with an empty
  // shipments_list the row says orders and the tooltip gets orders_list.
  const isPacked = listOf(group.shipments_list).length > 0;
  const counted = t(`${TEXTS}/${isPacked ? 'packets' : 'orders'}`);

  // The tag's two flags are opposites here: cash is filled and not done, online payment is done
  // and not filled.
  return (
    <View style={[look.row, styles.row]}>
      <View style={styles.count}>
        <Typography variant="body_text_3" style={look.label}>
          {counted}
        </Typography>
        <ShipmentTooltip
          label={counted}
          list={isPacked ? group.shipments_list : group.orders_list}
        />
      </View>
      <View style={look.upright} />
      <View style={look.filling}>
        <View style={look.row}>
          <Typography variant="body_text_3" style={look.label}>
            {t(`${TEXTS}/amount`)}
          </Typography>
          <MoneyTag
            text={t(`${TEXTS}/${isCash ? 'cashPay' : 'online'}`)}
            isFilled={isCash}
            isDone={!isCash}
          />
        </View>
        <Typography variant="body_text_2" style={look.strong}>
          {t(`${TEXTS}/rs`)}
          {group.amount}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: 16, marginTop: 12 }, count: { minWidth: 72 } });
