import { StyleSheet } from 'react-native';

import { CONTEST_EVENTS } from '@/analytics/eventGroups';
import { wholeRupees, withTwoDecimals } from '@/api/records/money';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Pressable } from '@/components/ui/press/Pressable';
import { useT } from '@/i18n';

import { contestStyles } from '../contestStyles';
import {
  type CardProps,
  cardStyles,
  CustomerName,
  DateLine,
  ItemCount,
  LabelledFact,
} from './cardParts';
import { trackOrderedEvent } from './taskEvents';

export function ContestOrderedCard({ customer, onPressOrder }: CardProps) {
  const t = useT();
  const { order_id, created_at, total_cart_value, expected_commission, items } =
    customer.order_details ?? {};
  const order = { cart_value: total_cart_value, cart_items: items?.length, order_id };
  const sale = Number(total_cart_value) ? wholeRupees(total_cart_value) : '';
  const commission = expected_commission == null ? '' : `₹${withTwoDecimals(expected_commission)}`;

  const reportName = () =>
    trackOrderedEvent(CONTEST_EVENTS.CX_NAME_CLICKED, { order_id, user_id: customer.cx_id ?? '' });

  function openItems() {
    if (!items?.length) return;
    onPressOrder(customer);
    trackOrderedEvent(CONTEST_EVENTS.CART_VIEWED, order);
  }

  // A press on the card itself is only counted, so to a screen reader it is no control.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => trackOrderedEvent(CONTEST_EVENTS.ORDER_CLICKED, order)}
      style={[contestStyles.card, cardStyles.card]}
    >
      <CustomerName customer={customer} onPress={reportName} />
      <DateLine label={t('screens/Contest/orderedOn')} date={created_at} />
      <Touchable onPress={openItems} style={[contestStyles.row, cardStyles.itemsRow, styles.sale]}>
        <LabelledFact label={t('screens/Contest/sale')} value={sale} />
        <LabelledFact label={t('screens/Contest/commission')} value={commission} />
        <ItemCount count={items?.length} />
      </Touchable>
    </Pressable>
  );
}

const styles = StyleSheet.create({ sale: { gap: 24 } });
