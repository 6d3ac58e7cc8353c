import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { VACATION_EVENTS } from '@/analytics/eventGroups';
import type { Order } from '@/api/records/order';
import { useFirstPress } from '@/behaviour/useFirstPress';
import { OrderList } from '@/components/orders/OrderList';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { DURING_LEAVE, FROM_LEAVE } from './leaveOrders';

const ONE_SWIPE_MS = 1000;

type Props = { orders: Order[]; onEndReached: () => void };

export function HorizontalOrdersList({ orders, onEndReached }: Props) {
  const t = useT();
  const { navigate } = useAppNavigation();
  // The strip signals its end at every step of a swipe.
  const loadMore = useFirstPress(onEndReached, ONE_SWIPE_MS);
  if (orders.length === 0) return null;

  function viewAll() {
    trackEvent(VACATION_EVENTS.VIEW_ALL_ORDERS, FROM_LEAVE);
    navigate('VacationOrdersList');
  }

  return (
    <View style={styles.band}>
      <View style={styles.header}>
        <Typography role="heading" variant="body_text_4" style={styles.title}>
          {t('screens/Vacation/VacationOrdersList/vacationOrder')}
        </Typography>
        <Touchable style={styles.link} onPress={viewAll}>
          <Typography variant="body_text_4" style={styles.linkText}>
            {t('screens/Vacation/VacationOrdersList/viewAll')}
          </Typography>
          <Icon name="chevronRight" size={16} color={colors.primary} />
        </Touchable>
      </View>
      <OrderList
        horizontal
        showUserName={false}
        showPhone={false}
        paging={{ rows: orders, loadMore }}
        {...DURING_LEAVE}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.lineColor },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 6,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  linkText: { color: colors.primary },
});
