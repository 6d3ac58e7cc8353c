/*
 * Shows the customers of one delivery day with their payments and the day's cash. useDay supplies
 * the loaded day along with the date and tab from the route, and DayList does the sectioning,
 * calling back for each card and banner. A tap on a card leads on to the customer's orders, and
 * both taps and calls are reported as events.
 */
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_DELIVERY_EVENTS } from '@/analytics/eventGroups';
import { getDeliveryDetails } from '@/api/deliveries';
import type { DeliveryCustomer } from '@/api/records/deliveryDay';
import { listOf } from '@/api/reply';
import { NewCustomerPriorityInfoWidget } from '@/components/orders/NewCustomerPriorityInfoWidget';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { openRootHelpList } from '@/routes/openRootHelpList';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { cashOfDay } from '../amounts';
import { Cash, Help } from '../components/deliveryIcons';
import { look } from '../components/look';
import { CustomerCard } from './CustomerCard';
import { DayList } from './DayList';
import { PaymentRow } from './PaymentRow';
import { useDay } from './useDay';

/**
 * DayList builds its heading keys on this group too, as in group/section/singular, so each titled
 * section needs both forms there.
 */
const TEXTS = 'screens/MyDeliveries/DeliveryOrdersList';

function HelpButton() {
  const t = useT();
  return (
    <Touchable hitSlop={6} style={[look.row, styles.help]} onPress={openRootHelpList}>
      <Help />
      <Typography variant="body_text_4">{t(`${TEXTS}/help`)}</Typography>
    </Touchable>
  );
}

/** The customers who get, got or didn't take their orders on one day. */
export function DeliveryOrdersList() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { load, date, tab, dayLabel } = useDay(getDeliveryDetails);
  const day = load.data;
  // Stays empty until the day has loaded, which is what makes DayList show its shimmer instead of
  // a sum.
  const cash = day && cashOfDay(day, date);

  // The number of order ids decides the way. With ['7', '9'], order_id is '7' and more is ['9'],
  // so the customer's list opens; with ['7'] the order itself opens; with no ids nothing opens.
  // The list screen gets the user and the date rather than the ids.
  function openOrdersOf({ user_id, user_name, orders_list }: DeliveryCustomer) {
    const where = { screen: 'Delivery Details', tab, section: 'Deliveries' };
    const [order_id, ...more] = listOf(orders_list);
    if (more.length > 0) {
      // ORDER_TILE_CLICKED is only handed over here, for the next screen's use; this function
      // doesn't send it.
      navigate('UsersOrderList', {
        user: { user_id },
        date,
        headerTitle: user_name ?? '',
        subHeaderTitle: t(`${TEXTS}/subHeaderTitle`, { date: dayLabel }),
        eventProps: { event: MY_DELIVERY_EVENTS.ORDER_TILE_CLICKED, ...where },
      });
    } else if (order_id) {
      navigate('OrderDetails', { order_id });
    }
    // Placed after the branches so that a tap is reported even when the customer has no order to
    // open.
    trackEvent(MY_DELIVERY_EVENTS.CUSTOMER_TILE_CLICKED, { user_id, ...where });
  }

  // The tab goes out as header_tab here, while the tile event calls it tab.
  const reportCall = ({ user_id }: DeliveryCustomer) =>
    trackEvent(MY_DELIVERY_EVENTS.CUSTOMER_CALLED, { user_id, date, header_tab: tab });

  // A customer may have cash and prepaid orders on the same day and then gets a row for each. The
  // banner belongs to the first-time section alone; elsewhere the comparison gives false, which
  // React draws as nothing. The total's label picks both its wording and its icon: 'paid' shows
  // the delivered one, anything else the pending one.
  return (
    <DayList<DeliveryCustomer>
      title={t(`${TEXTS}/deliveryDetails`, { date: dayLabel })}
      headerButton={<HelpButton />}
      load={load}
      texts={TEXTS}
      counts={day?.ordersCount}
      bannerOf={(section) =>
        section === 'usersToBeDeliveredFirstTime' && (
          <NewCustomerPriorityInfoWidget
            newCxPriorityInfo={day?.metadata?.newCxPriorityInfo}
            showBottomLine={false}
          />
        )
      }
      cardOf={(customer) => (
        <CustomerCard
          leadsOn
          customer={customer}
          newWord={t(`${TEXTS}/new`)}
          onPress={() => openOrdersOf(customer)}
          onCalled={() => reportCall(customer)}
        >
          {!!customer.COD && <PaymentRow group={customer.COD} isCash />}
          {!!customer.PREPAID && <PaymentRow group={customer.PREPAID} isCash={false} />}
        </CustomerCard>
      )}
      total={
        cash && {
          icon: <Cash status={cash.label === 'paid' ? 'Delivered' : 'Delivery'} />,
          label: t(`${TEXTS}/${cash.label}`),
          sum: t(`${TEXTS}/rs`) + cash.sum,
        }
      }
    />
  );
}

/**
 * With the hitSlop of 6 above and below, the height of 32 gives a touch area 44 high.
 */
const styles = StyleSheet.create({
  help: {
    gap: 6,
    height: 32,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.silver,
  },
});
