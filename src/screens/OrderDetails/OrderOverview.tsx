import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CX_PAGE_NAME_CLICKED } from '@/analytics/eventConstants';
import type { OrderDetailsRecord } from '@/api/records/orderDetails';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ChevronRightIcon } from '@/components/ui/icons/ChevronRightIcon';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { shownAmount } from './shownAmount';

type OfOrder = { order: OrderDetailsRecord };

function OrderFact(props: { label: string; value: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={props.style}>
      <Typography variant="caption_2" style={styles.grey}>
        {props.label}
      </Typography>
      <Typography variant="subtitle_16">{props.value}</Typography>
    </View>
  );
}

function CustomerBox({ order }: OfOrder) {
  const { screen, order_id = '' } = useRouteParams<'OrderDetails'>();
  const { navigate } = useAppNavigation();

  function openProfile() {
    trackEvent(CX_PAGE_NAME_CLICKED, { screen, order_id });
    navigate('CustomerProfile', { user: { user_id: order.user_id }, fetchProfile: true });
  }

  return (
    <View style={styles.customer}>
      <Touchable style={styles.nameRow} onPress={openProfile}>
        <Typography variant="subtitle_16" style={styles.name}>
          {order.user_name}
        </Typography>
        <View style={styles.chevron}>
          <ChevronRightIcon strokeColor={colors.primary} />
        </View>
      </Touchable>
      <Typography variant="body_text_3" style={styles.grey}>
        +91 - {order.user_phone}
      </Typography>
      {!!order.user_address && (
        <Typography variant="body_text_3" style={styles.grey}>
          {order.user_address}
        </Typography>
      )}
    </View>
  );
}

/** What the order earns, when it was placed, and for whom. */
export function OrderOverview({ order }: OfOrder) {
  const t = useT();
  return (
    <View style={styles.overview}>
      <View testID={TestIds.sales_view} style={styles.earnings}>
        <OrderFact
          label={t('screens/OrderDetails/index/sales')}
          value={shownAmount(order.total_sales)}
          style={styles.half}
        />
        <OrderFact
          label={t('screens/OrderDetails/index/commission')}
          value={shownAmount(order.total_commission)}
          style={[styles.half, styles.secondHalf]}
        />
      </View>
      <View style={styles.orderLine}>
        <OrderFact label={t('screens/OrderDetails/index/orderNo')} value={String(order.order_id)} />
        <OrderFact
          label={t('screens/OrderDetails/index/orderDate')}
          value={order.created_at?.trim() ?? ''}
          style={styles.atEnd}
        />
      </View>
      <CustomerBox order={order} />
    </View>
  );
}

const styles = StyleSheet.create({
  overview: { gap: 16, padding: 16 },
  earnings: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.lighterBlack,
  },
  half: { flex: 1, alignItems: 'center' },
  secondHalf: { borderLeftWidth: 1, borderColor: colors.lighterBlack },
  orderLine: { flexDirection: 'row', justifyContent: 'space-between' },
  atEnd: { alignItems: 'flex-end' },
  customer: { gap: 2, padding: 12, borderRadius: 10, backgroundColor: colors.primaryBg },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  name: { flex: 1 },
  chevron: { padding: 5, borderRadius: 14, backgroundColor: colors.white },
  grey: { color: colors.lightBlack },
});
