import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_ORDERS_EVENTS } from '@/analytics/eventGroups';
import type { Id } from '@/api/reply';
import { useOpenOrder } from '@/components/orders/useOpenOrder';
import { useRouteParams } from '@/routes/useAppNavigation';

/** What a press on a card of either tab does. */
export function useOpenDetails() {
  const { screen_name } = useRouteParams<'OrdersList'>();
  const openOrder = useOpenOrder();

  return function openDetails(order_id: Id, isVacationOrder?: boolean | null) {
    openOrder(order_id, isVacationOrder);
    trackEvent(MY_ORDERS_EVENTS.ORDER_CARD_CLICK, { screen_name, order_id });
  };
}
