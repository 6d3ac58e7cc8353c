/*
 * Lets the user choose the month that the store holds as selected. The rows come from
 * last8MonthsOverview, and the one equal to selectedMonth is marked. A press runs pick, which
 * records the choice, writes it to the store and then closes the dialog through the parent's
 * setVisible.
 */
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SHOP_PERFORMANCE_EVENTS } from '@/analytics/eventGroups';
import { groupedRupees } from '@/api/records/money';
import type { MonthOverview } from '@/api/records/shop';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Dialog } from '@/components/ui/modals/Dialog';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { monthLabelOf } from '@/i18n/dates';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectShopPerformance, updateSelectedMonth } from '@/store/slices/shopPerformance';
import { colors } from '@/theme/colors';
import { width } from '@/theme/windowMetrics';

type RowProps = { item: MonthOverview; selectedSale: boolean; onPress: () => void };

/**
 * One choice among the months. Colour, text variant, icon and aria-checked all follow
 * selectedSale, so the row holds no state and can't disagree with the store.
 */
function MonthRow({ item, selectedSale, onPress }: RowProps) {
  const color = selectedSale ? colors.plain_amber : colors.lightBlack;
  const variant = selectedSale ? 'title_18' : 'body_text_1';
  return (
    <Touchable
      role="radio"
      aria-checked={selectedSale}
      testID={`${item.month}-${TestIds.tab}`}
      onPress={onPress}
      style={styles.row}
    >
      <Typography variant={variant} style={[styles.month, { color }]}>
        {monthLabelOf(item.month, 3)}
      </Typography>
      <Icon name={selectedSale ? 'checkCircle' : 'cart'} size={18} color={color} />
      <Typography variant={variant} style={[styles.total, { color }]}>
        ₹{groupedRupees(item.totalSales)}
      </Typography>
    </Touchable>
  );
}

/**
 * The month here is just the dialog's title, already worded; it has no part in deciding which row
 * is checked.
 */
type Props = { visible: boolean; setVisible: (visible: boolean) => void; month: string };

export function MonthPickerModal({ visible, setVisible, month }: Props) {
  const dispatch = useDispatch();
  const { last8MonthsOverview, selectedMonth } = useAppSelector(selectShopPerformance);

  function pick(data: string) {
    // The event carries the month's label, whereas the store gets the raw value, the form in which
    // item.month is compared with selectedMonth.
    trackEvent(SHOP_PERFORMANCE_EVENTS.MONTH_SELECTED, { Selected_Month: monthLabelOf(data) });
    dispatch(updateSelectedMonth({ data }));
    setVisible(false);
  }

  // Reversing works in place, so it runs on a copy; the array itself belongs to the store and
  // mustn't be changed. The overview's last month comes first: a list ending in June, July opens
  // with July, then June.
  return (
    <Dialog
      visible={visible}
      title={month}
      backdropTestID={TestIds.press_out_of_innerContainer}
      onClose={() => setVisible(false)}
      style={styles.card}
    >
      {[...last8MonthsOverview].reverse().map((item) => (
        <MonthRow
          key={item.month}
          item={item}
          selectedSale={item.month === selectedMonth}
          onPress={() => pick(item.month)}
        />
      ))}
    </Dialog>
  );
}

/**
 * The total's minimum width and right alignment line up sums of different lengths along the right
 * edge.
 */
const styles = StyleSheet.create({
  card: { width: 0.9 * width },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.shadow,
  },
  month: { flex: 1 },
  total: { minWidth: 84, textAlign: 'right' },
});
