/*
 * Draws one customer of today's list: name, a line about orders, the wallet balance and a ribbon
 * for new customers. The order line takes the first case that fits: today's sales, then no orders
 * at all, then the time since the last order. A press opens the customer's profile and reports the
 * click.
 */
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CX_PAGE_NAME_CLICKED } from '@/analytics/eventConstants';
import { withTwoDecimals } from '@/api/records/money';
import type { ShopCustomer } from '@/api/records/shop';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Icon } from '@/components/ui/icons/Icon';
import { NewCustomerRibbon } from '@/components/ui/icons/NewCustomerRibbon';
import { Typography } from '@/components/ui/text/Typography';
import { type Translate, useT } from '@/i18n';
import { readDate } from '@/i18n/dates';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { ConnectedByPZ } from '../components/ConnectedByPZ';
import { WalletPicture } from '../components/shopIcons';
import { shopStyles } from '../components/shopStyles';
import { ShopTexts } from '../hindi';

const TEXTS = 'screens/Shop/TodaysCustomers/components/CustomerCard';
const MONTHS_FROM_DAYS = 31;

/**
 * Both differences count full units. The limit of 31 days makes sure that at least one month is
 * over: an order of 1 January is 30 days old on 31 January and shown in days, and on 1 February it
 * is one month old. With a limit of 30 it could read "0 months". In the days case lastOrdered from
 * the record goes before the computed number, which fills in only when it is null or missing.
 */
function ageOf(t: Translate, lastOrder: Date, lastOrdered: ShopCustomer['lastOrdered']) {
  const days = differenceInDays(new Date(), lastOrder);
  return days < MONTHS_FROM_DAYS
    ? t(`${TEXTS}/days`, { days: lastOrdered ?? days })
    : t(`${TEXTS}/months`, { months: differenceInMonths(new Date(), lastOrder) });
}

function OrderLine({ data }: { data: ShopCustomer }) {
  const t = useT();
  // The record's total_orders is itself an object with a total_orders count inside. If it is
  // missing, the count is 0 and the line falls through to the last order.
  const { total_orders = 0, total_sales } = data.total_orders ?? {};
  const lastOrder = readDate(data.last_order_date);
  const line = (label: string, value: string, look: object) => (
    <Typography variant="body_text_3" style={[shopStyles.rest, shopStyles.grey]}>
      {label}
      <Typography variant="body_text_2" style={look}>
        {value}
      </Typography>
    </Typography>
  );

  if (total_orders > 0) {
    // 250.5 is shown as 250.50. If the sales give no text, the line still needs a figure, hence
    // '0'.
    const sales = withTwoDecimals(total_sales) || '0';
    return line(t(`${TEXTS}/order`), sales, shopStyles.green);
  }
  // Comes after the check for orders, so a customer with orders shows sales even without a
  // readable date. It also makes sure that ageOf gets a real date.
  if (!lastOrder) return line('', t(`${TEXTS}/noOrders`), shopStyles.red);
  return line(t(`${TEXTS}/lastOrder`), ageOf(t, lastOrder, data.lastOrdered), shopStyles.ink);
}

export function CustomerCard({ data }: { data: ShopCustomer }) {
  const { navigate } = useAppNavigation();
  const { user_id, name, last_order_date, wallet_balance } = data;

  // Only the id is passed on, along with the request to fetch the profile, so the next screen
  // doesn't depend on this row's partial record.
  function openProfile() {
    navigate('CustomerProfile', { user: { user_id }, fetchProfile: true });
    trackEvent(CX_PAGE_NAME_CLICKED, { screen: 'todays_cx', name, Order_recency: last_order_date });
  }

  // The balance may be missing, text or a number. Number() turns null, '' and '0.00' into 0 and
  // other words into NaN, and all of these hide the wallet. The double negation matters: a bare 0
  // would itself be rendered, and React Native allows no text outside a text element.
  return (
    <Touchable onPress={openProfile} style={styles.card}>
      <View style={shopStyles.row}>
        <Typography
          variant="subtitle_16"
          numberOfLines={1}
          style={[shopStyles.rest, shopStyles.ink]}
        >
          {name}
        </Typography>
        <ConnectedByPZ show={data.is_connected_by_pz} />
      </View>
      <View style={shopStyles.row}>
        <OrderLine data={data} />
        {!!Number(wallet_balance) && (
          <>
            <WalletPicture size={styles.wallet} />
            <Typography variant="body_text_2" style={shopStyles.ink}>
              {wallet_balance}
            </Typography>
          </>
        )}
        <Icon name="chevronRight" size={16} color={colors.lightMediumBlack} strokeWidth={2.5} />
      </View>
      {!!data.isNew && <NewCustomerRibbon word={ShopTexts.new} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 4,
    paddingVertical: 14,
    paddingLeft: 32,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.shadow,
  },
  wallet: { width: 24, height: 24 },
});
