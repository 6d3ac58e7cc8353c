import { StyleSheet, View } from 'react-native';

import type { Order } from '@/api/records/order';
import { OrderCard } from '@/components/orders/OrderCard';
import { shareBill } from '@/components/orders/shareBill';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { writeDay } from '@/i18n/dates';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';

import { useOpenDetails } from './useOpenDetails';
import { useOrderSearch } from './useSearch';

function isOfToday({ created_at }: Order) {
  const today = writeDay(new Date()).slice(2).split('-').reverse().join('/');
  return created_at?.slice(2, 10) === today;
}

export function OrdersTab({ query, onPull }: { query: string; onPull: () => void }) {
  const t = useT();
  const { fromShop } = useRouteParams<'OrdersList'>();
  const { navigate } = useAppNavigation();
  const openDetails = useOpenDetails();
  const orders = useOrderSearch(query);
  const isTodayOnly = isOn(fromShop);

  function refresh() {
    orders.refresh();
    onPull();
  }

  return (
    <PagedList
      testID={TestIds.order_list}
      paging={{
        ...orders,
        rows: isTodayOnly ? orders.rows.filter(isOfToday) : orders.rows,
        refresh,
      }}
      pullsToRefresh
      onEndReachedThreshold={2}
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
