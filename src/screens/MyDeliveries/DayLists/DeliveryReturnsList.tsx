/*
 * Shows the customers with returns on one day, each with a block per way the refund goes, over the
 * day's amount. It shares useDay, DayList and CustomerCard with the orders list, but a tap here is
 * only reported and opens nothing.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_DELIVERY_EVENTS } from '@/analytics/eventGroups';
import { getReturnDetails } from '@/api/deliveries';
import type { RefundDestination, ReturnCustomer } from '@/api/records/deliveryDay';
import { useT } from '@/i18n';

import { getReturnAmount } from '../amounts';
import { Savlo } from '../components/deliveryIcons';
import { MyDeliveriesTexts } from '../hindi';
import { CustomerCard } from './CustomerCard';
import { DayList } from './DayList';
import { RefundBlock } from './RefundBlock';
import { useDay } from './useDay';

const TEXTS = 'screens/MyDeliveries/DeliveryReturnsList';

/**
 * The order here is the order of the blocks on a card. A destination for which the customer has no
 * group is skipped.
 */
const DESTINATIONS: RefundDestination[] = [
  'cashToCustomer',
  'cashToPlSavlo',
  'cashRefundedToCustomer',
  'cashRefundedToPlSavlo',
];

/** The customers who hand back, handed back or kept their items on one day. */
export function DeliveryReturnsList() {
  const t = useT();
  const { load, tab, dayLabel } = useDay(getReturnDetails);
  const day = load.data;
  // Called on every render, so also with undefined before the day has loaded; the result is used
  // only once there is a day.
  const { amount, key } = getReturnAmount(day?.amount);

  const reportTap = ({ user_id }: ReturnCustomer) =>
    trackEvent(MY_DELIVERY_EVENTS.CUSTOMER_TILE_CLICKED, {
      user_id,
      screen: 'Delivery Details',
      tab,
      section: 'Return',
    });

  // Items that weren't returned carry no refund tag. In the total, only a cashToPlSavlo of exactly
  // 0 gives the 'Returned' icon; a missing amount keeps 'Return'. The 2 ending the label's key
  // sets it apart from the tag text that RefundBlock reads from the same group under the bare
  // name, and any other key falls back to cashToPlSavlo2.
  return (
    <DayList<ReturnCustomer>
      title={t(`${TEXTS}/returnDetails`, { date: dayLabel })}
      load={load}
      texts={TEXTS}
      counts={day?.returnsCount}
      cardOf={(customer, section) => (
        <CustomerCard
          customer={customer}
          newWord={MyDeliveriesTexts.new}
          onPress={() => reportTap(customer)}
          onCalled={() => trackEvent(MY_DELIVERY_EVENTS.DB_CALLED)}
        >
          {DESTINATIONS.map(
            (destination) =>
              !!customer[destination] && (
                <RefundBlock
                  key={destination}
                  destination={destination}
                  group={customer[destination]}
                  showsTag={section !== 'itemsNotReturned'}
                />
              ),
          )}
        </CustomerCard>
      )}
      total={
        day && {
          icon: <Savlo status={day.amount?.cashToPlSavlo === 0 ? 'Returned' : 'Return'} />,
          label: t(`${TEXTS}/${key === 'cashRefundedToPlSavlo' ? key : 'cashToPlSavlo'}2`),
          sum: t(`${TEXTS}/rs`) + (amount ?? 0),
        }
      }
    />
  );
}
