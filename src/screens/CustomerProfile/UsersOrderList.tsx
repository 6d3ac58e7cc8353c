import { StyleSheet, View } from 'react-native';

import type { Id } from '@/api/reply';
import { OrderList } from '@/components/orders/OrderList';
import { useOrderPages } from '@/components/orders/useOrderPages';
import { PageNotFound } from '@/components/pageNotFound/PageNotFound';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { unlessText } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

function OrdersOf({ userId, name }: { userId: Id; name?: string | null }) {
  const t = useT();
  const { date, headerTitle, subHeaderTitle, eventProps } = useRouteParams<'UsersOrderList'>();
  const paging = useOrderPages({ userId, date: date ?? '' });
  const title = name ? `${name}'s Orders` : t('screens/CustomerProfile/UsersOrderList/usersOrders');

  return (
    <View style={styles.screen}>
      <ScreenHeader
        headertitle={headerTitle || title}
        subHeaderTitle={subHeaderTitle}
        numberOfLines={2}
      />
      <OrderList
        isProfileShow
        paging={paging}
        userId={userId}
        waText={t('screens/CustomerProfile/UsersOrderList/shareBill')}
        eventProps={unlessText(eventProps)}
      />
    </View>
  );
}

/** One customer's orders: all, or those of one delivery day. */
export function UsersOrderList() {
  const user = unlessText(useRouteParams<'UsersOrderList'>().user);
  // Asked without a customer, the service lists everybody's orders.
  if (!user?.user_id) return <PageNotFound />;
  return <OrdersOf userId={user.user_id} name={user.user_name} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.lineColor } });
