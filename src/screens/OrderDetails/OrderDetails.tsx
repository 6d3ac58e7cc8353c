/*
 * Puts together the page of one order: header, optional cards, overview, bill, products, timeline
 * and bottom bar. The outer component works out which order is meant and mounts the inner one
 * under that id. The inner one loads the order through useOrder and draws the body only inside
 * Loaded, which hands it the order and its return data. Its parts change nothing in that data
 * themselves but call back into the load, by startAfresh or refresh.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { recordsIn } from '@/api/reply';
import { NewCustomerPriorityInfoWidget } from '@/components/orders/NewCustomerPriorityInfoWidget';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { isRouteName } from '@/routes/tree';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useBackKey } from '@/routes/useBackKey';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedOrder } from '@/store/slices/orders';
import { colors } from '@/theme/colors';

import { CancelControl } from './Cancellation/CancelControl';
import { DeliveryMarkingCard } from './DeliveryMarkingCard';
import { OrderTrackingTimeline } from './DeliveryTimeline/OrderTrackingTimeline';
import { OrderBill } from './OrderBill';
import { OrderDetailsBottomBar } from './OrderDetailsBottomBar';
import { OrderItemLists } from './OrderItemLists';
import { OrderOverview } from './OrderOverview';
import { useMarking } from './useMarking';
import { useOrder } from './useOrder';

/** The way to the route that the opener named, if it named one. */
function useWayBack() {
  const { goBackScreenName } = useRouteParams<'OrderDetails'>();
  const { navigate } = useAppNavigation();
  // A name that is no route, such as 'Nowhere', leaves this undefined. The header then gets no
  // handler, and the back key below is passed false as its second argument.
  const leave = isRouteName(goBackScreenName) ? () => navigate(goBackScreenName) : undefined;

  useBackKey(() => {
    leave?.();
    return true;
  }, !!leave);
  return leave;
}

function OneOrder({ orderId }: { orderId: string }) {
  const t = useT();
  const leave = useWayBack();
  const open = useOrder(orderId);
  // The card and the timeline share this one marking, so what is marked in one half is known to
  // the other. A separate call in each would let the second still offer it.
  const marking = useMarking(orderId);
  const title = t('screens/OrderDetails/index/order');

  return (
    <View style={styles.screen}>
      <ScreenHeader
        headertitle={orderId ? `${title} - ${orderId}` : title}
        numberOfLines={1}
        goingBackHandler={leave}
        alwaysEnable={!!leave}
        rightComponent={<CancelControl open={open} />}
      />
      <Loaded load={open.load}>
        {({ order, returns }) => (
          <>
            <ScrollView testID={TestIds.order_scroll_view} contentContainerStyle={styles.page}>
              {!!order.is_new_user && (
                <NewCustomerPriorityInfoWidget
                  newCxPriorityInfo={order.metadata?.newCxPriorityInfo}
                />
              )}
              {!!returns.markingCard && (
                <DeliveryMarkingCard
                  headerCard={returns.markingCard}
                  order_id={orderId}
                  marking={marking}
                  onMarked={open.startAfresh}
                />
              )}
              <View style={styles.sheet}>
                <OrderOverview order={order} />
                <OrderBill order={order} />
              </View>
              <OrderItemLists
                lists={recordsIn(order.itemLists)}
                wholeReturn={order.cx_rto_details}
                entries={returns.entries}
              />
              <OrderTrackingTimeline
                orderId={orderId}
                marking={marking}
                reloadOrder={open.load.refresh}
              />
            </ScrollView>
            <OrderDetailsBottomBar wholeReturn={order.cx_rto_details} open={open} />
          </>
        )}
      </Loaded>
    </View>
  );
}

export function OrderDetails() {
  const { order_id } = useRouteParams<'OrderDetails'>();
  const selectedOrder = useAppSelector(selectSelectedOrder);
  // The route's order_id wins over the order selected in the store, and an empty one counts as
  // missing because of the ||. Making it text and trimming it gives 12 and ' 12 ' the same key, so
  // the same order is not mounted afresh over a difference in form.
  const orderId = String(order_id || selectedOrder).trim();
  // Nothing of one order may stay for the next: no return data, no dialog, no late reply.
  return <OneOrder key={orderId} orderId={orderId} />;
}

/**
 * The gap of 8 lets the screen's background show between the blocks, which separates them without
 * borders.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.lineColor },
  page: { gap: 8 },
  sheet: { backgroundColor: colors.white },
});
