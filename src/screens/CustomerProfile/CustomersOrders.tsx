/*
 * Shows a customer's orders as a horizontal strip, under a heading with a link to the full list.
 * One paging object serves both: OrderList draws from it, and its rows decide whether the link is
 * shown.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE } from '@/analytics/eventGroups';
import type { KnownCustomer } from '@/api/records/customer';
import type { Id } from '@/api/reply';
import { OrderList } from '@/components/orders/OrderList';
import { useOrderPages } from '@/components/orders/useOrderPages';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

export function CustomersOrders({ user, userId }: { user: KnownCustomer; userId: Id }) {
  const t = useT();
  const { navigate } = useAppNavigation();
  const paging = useOrderPages({ userId });

  // Hands on the whole customer record and not just the id, so the next screen has the name before
  // it loads anything.
  function seeAll() {
    navigate('UsersOrderList', { user, fetchProfile: true, isProfileShow: true });
    trackEvent(CUSTOMER_PAGE.CX_DETAIL_ALL_ORDERS, { cx_id: userId });
  }

  // The link needs at least two rows; with one or none it stays away. Name and phone are switched
  // off in the list, as the profile around it already shows whose orders these are.
  return (
    <View>
      <View style={styles.header}>
        <Icon name="parcel" size={20} />
        <Typography role="heading" variant="entityHeading" style={styles.title}>
          {t('screens/CustomerProfile/index/totalOrders')}
        </Typography>
        {paging.rows.length > 1 && (
          <Touchable style={styles.link} onPress={seeAll}>
            <Typography variant="body_text_4" style={styles.linkText}>
              {t('screens/CustomerProfile/index/seeAllOrders')}
            </Typography>
            <Icon name="chevronRight" size={18} color={colors.primary} />
          </Touchable>
        )}
      </View>
      <View style={styles.strip}>
        <OrderList
          horizontal
          paging={paging}
          showUserName={false}
          showPhone={false}
          userId={userId}
          waText={t('screens/CustomerProfile/index/shareBill')}
        />
      </View>
    </View>
  );
}

/**
 * The header is 44 high with or without its link, and the strip keeps 210 even while empty, so
 * what lies beneath does not jump when the first rows arrive.
 */
const styles = StyleSheet.create({
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { flex: 1, marginBottom: 0, paddingHorizontal: 8 },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  linkText: { color: colors.primary },
  strip: { minHeight: 210 },
});
