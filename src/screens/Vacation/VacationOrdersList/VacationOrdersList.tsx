import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Order } from '@/api/records/order';
import { usePaging } from '@/behaviour/usePaging';
import { OrderList } from '@/components/orders/OrderList';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { askLeaveOrders, DURING_LEAVE } from './leaveOrders';

export function VacationOrdersList() {
  const t = useT();
  const total = useRef(0);
  const paging = usePaging<Order>({
    async askPage(offset) {
      const page = await askLeaveOrders(offset);
      total.current = page.total;
      return page.orders;
    },
    isLast: (page, rows) => page.length === 0 || rows.length >= total.current,
    keyOf: ({ order_id }) => String(order_id),
    follows: ['orders', 'leave'],
  });

  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={t('screens/Vacation/VacationOrdersList/vacationOrder')} />
      <OrderList paging={paging} showPhone isProfileShow {...DURING_LEAVE} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.lineColor } });
