/*
 * Shows the day's sales and two buttons with the number of customers and of orders, each leading
 * to its list. The figures come from useTodaysStats, while the parent says whether a load is
 * running. That gives three states: a spinner during a load, a dash when there are no figures for
 * today, and otherwise the numbers, with 0 for a field that is missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_SHOP } from '@/analytics/eventGroups';
import type { ShopStats } from '@/api/records/shop';
import { listOf } from '@/api/reply';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Icon } from '@/components/ui/icons/Icon';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { useTodaysStats } from '../useFigures';
import { shopStyles } from './shopStyles';

/**
 * Both lists have to be there, as one alone would give a total that is too low: one and two
 * customers make 3, but with either list missing the result is 0.
 */
const countCustomers = ({ orderedCustomers: ordered, notOrderedCustomers: others }: ShopStats) =>
  Array.isArray(ordered) && Array.isArray(others) ? ordered.length + others.length : 0;

/**
 * An undefined count means that it is still loading and draws the spinner. A count of 0 is a value
 * like any other and is shown.
 */
type CountProps = { label: string; count?: ReactNode; testID: string; onPress: () => void };

function CountButton({ label, count, testID, onPress }: CountProps) {
  return (
    <Touchable testID={testID} onPress={onPress} style={[shopStyles.row, styles.button]}>
      <Typography variant="body_text_3" style={shopStyles.ink}>
        {label}:
      </Typography>
      {count === undefined ? (
        <Spinner size="small" color={colors.color_808080} />
      ) : (
        <Typography variant="body_text_2" style={shopStyles.ink}>
          {count}
        </Typography>
      )}
      <Icon
        name="chevronRight"
        size={14}
        color={colors.primary}
        strokeWidth={3}
        style={styles.arrow}
      />
    </Touchable>
  );
}

export function Stats({ isLoading }: { isLoading: boolean }) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const today = useTodaysStats();
  // The empty object lets the lines below read fields without checks. Whether figures exist at all
  // has to be asked of today, as figure does: it keeps a real 0 apart from an unknown number,
  // which becomes a dash.
  const stats = today ?? {};
  const figure = (known: number) => (today ? known : '–');

  function openCustomers() {
    const cx_count = listOf(stats.totalCustomers).length;
    trackEvent(MY_SHOP.TODAYS_CUSTOMER_CLICKED, { screen: 'My Shop', cx_count });
    navigate('TodaysCustomers');
  }

  // The order count is reported as it stands, so it is undefined when there are no figures.
  function openOrders() {
    trackEvent(MY_SHOP.ORDERS_CLICKED, { screen: 'My Shop', today_ord_count: stats.noOfOrders });
    navigate('OrdersList', { fromShop: true, screen_name: 'today’s orders' });
  }

  // A running load hides the old sales too and leaves the ₹ sign with a spinner beside it. Sales
  // of 99.5 are shown as ₹100. A missing value becomes NaN, which || turns into 0, and figure
  // still replaces that with a dash if there are no figures for today.
  return (
    <View style={[shopStyles.card, styles.card]}>
      <View style={[shopStyles.row, styles.sales]}>
        <View style={styles.disc}>
          <Icon name="shop" color={colors.plain_amber} />
        </View>
        <View>
          <Typography variant="body_text_3" style={shopStyles.grey}>
            {t('screens/Shop/components/Stats/todaysSales')}
          </Typography>
          <View style={shopStyles.row}>
            <Typography testID="todays-sales" variant="title_20" style={shopStyles.ink}>
              ₹{!isLoading && figure(Math.round(Number(stats.totalSales)) || 0)}
            </Typography>
            {isLoading && <Spinner size="small" color={colors.plain_amber} />}
          </View>
        </View>
      </View>
      <View style={shopStyles.row}>
        <CountButton
          testID={TestIds.View_Customers}
          label={t('screens/Shop/components/Stats/customers')}
          count={isLoading ? undefined : figure(countCustomers(stats))}
          onPress={openCustomers}
        />
        <CountButton
          testID={TestIds.View_Orders}
          label={t('screens/Shop/components/Stats/orders')}
          count={isLoading ? undefined : figure(stats.noOfOrders || 0)}
          onPress={openOrders}
        />
      </View>
    </View>
  );
}

/**
 * With flex: 1 both buttons get the same width whatever their labels, and the arrow's automatic
 * left margin pushes it to the far edge.
 */
const styles = StyleSheet.create({
  card: { gap: 10, margin: 12, marginBottom: 8, padding: 12 },
  sales: { gap: 12 },
  disc: { padding: 10, borderRadius: 22, backgroundColor: colors.veryLightOrange },
  button: {
    flex: 1,
    minHeight: 42,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.lighterBlack,
  },
  arrow: { marginLeft: 'auto' },
});
