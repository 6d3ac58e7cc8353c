/*
 * Draws one order as a card with its date, product pictures, a button to choose it and its facts.
 * It holds no state: `isChosen` only adds the coloured border, and a press is passed to
 * `onChoose`, so the list above decides what a choice means.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { SupportOrderRecord } from '@/api/records/support';
import { recordsIn } from '@/api/reply';
import { OrderFacts } from '@/components/orders/OrderFacts';
import { showLimitedImages } from '@/components/orders/showLimitedImages';
import { Button } from '@/components/ui/buttons/Button';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { OrderCardTop } from '../components/OrderCardTop';
import { orderDate } from '../supportDates';

type Props = { order: SupportOrderRecord; isChosen: boolean; onChoose: () => void };

export function SupportOrderCard({ order, isChosen, onChoose }: Props) {
  const t = useT();
  // Used twice: as the button's text and, followed by the order's id, as its spoken name. Without
  // the id, a screen reader would read the same words on each card.
  const choose = t('screens/SupportTree/components/OrderList/View/OrderCard/chooseOrder');
  const pictures = recordsIn(order.items).map(({ product_image }) => product_image);

  // The facts get the order with two fields replaced. These must stand after the spread to win
  // over the order's own: with a `collectible_amount` of 250 and a `payable_amount` of 300,
  // `OrderFacts` is given 250.
  return (
    <View style={[styles.card, isChosen && styles.chosen]}>
      <OrderCardTop order={order} date={orderDate(order.created_at)} />
      <View style={styles.choice}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {showLimitedImages(pictures, 3)}
        </ScrollView>
        <Button
          btnText={choose}
          aria-label={`${choose} ${order.order_id ?? ''}`}
          buttonWidth={120}
          fontSize={14}
          onPress={onChoose}
        />
      </View>
      <OrderFacts
        showZero
        item={{
          ...order,
          payable_amount: order.collectible_amount,
          payment_mode: order.payment_status,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '95%',
    alignSelf: 'center',
    marginBottom: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  chosen: { borderWidth: 2, borderColor: colors.primary },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
});
