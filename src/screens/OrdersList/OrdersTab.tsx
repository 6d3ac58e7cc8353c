import { StyleSheet, View } from 'react-native';

import type { Order } from '@/api/records/order';
import type { Paging } from '@/behaviour/usePaging';
import { OrderCard } from '@/components/orders/OrderCard';
import { shareBill } from '@/components/orders/shareBill';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { dayNumber } from '@/i18n/dates';
import { useToday } from '@/i18n/useDates';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { useOpenDetails } from './useOpenDetails';
import { type SearchText, useOrderSearch } from './useSearch';

/** `created_at` reads "DD/MM/YY" behind two blanks. */
function dayOf({ created_at }: Order) {
  const [day = NaN, month = NaN, year] = (created_at ?? '').slice(2, 10).split('/').map(Number);
  return dayNumber(new Date(2000 + Number(year), month - 1, day));
}

/** The orders of today. The service lists the newest first: behind an older one none follows. */
const ofToday = (orders: Paging<Order>, today: number): Paging<Order> => ({
  ...orders,
  rows: orders.rows.filter((order) => dayOf(order) === today),
  hasEnded: orders.hasEnded || orders.rows.slice(-1).some((order) => dayOf(order) !== today),
});

export function OrdersTab(search: SearchText) {
  const t = useT();
  const { fromShop } = useRouteParams<'OrdersList'>();
  const { navigate } = useAppNavigation();
  const openDetails = useOpenDetails();
  const orders = useOrderSearch(search);
  const today = useToday();
  const isTodayOnly = isOn(fromShop);

  return (
    <PagedList
      testID={TestIds.order_list}
      paging={isTodayOnly ? ofToday(orders, today) : orders}
      pullsToRefresh
      onEndReachedThreshold={isTodayOnly ? 0.5 : 2}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ order_id }, index) => String(order_id ?? index)}
      empty={<EmptyView message={t('screens/OrdersList/index/noOrders')} />}
      footer={isTodayOnly && !orders.moreFailed ? null : undefined}
      renderItem={({ item, index }) => (
        <View style={styles.row}>
          <OrderCard
            item={item}
            index={index}
            navigateToDetails={openDetails}
            navigateToRating={(params) => navigate('RateOrder', params)}
            onWaShare={shareBill}
          />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingTop: 8 } });
