/*
 * Shows orders as a vertical paged list or a horizontal strip, with group-buy offers ahead of
 * them, and decides what a press on a card does. OrderList turns its settings into the three card
 * handlers, which open the order, go to the rating or share the bill; opening and sharing also
 * send an event. Both layouts draw their cards through the same row function.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { CUSTOMER_PAGE, MY_ORDERS_EVENTS } from '@/analytics/eventGroups';
import type { GroupBuyOffer, Order } from '@/api/records/order';
import { type Id, type OpenRecord, recordsIn } from '@/api/reply';
import type { Paging } from '@/behaviour/usePaging';
import { shareTextonWhatsApp } from '@/components/sharing/shares';
import { PagedList } from '@/components/ui/lists/PagedList';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { GroupBuyOffers } from './GroupBuyOffers';
import { OrdersTexts } from './hindi';
import { NoOrders } from './NoOrders';
import { OrderCard, type OrderCardHandlers } from './OrderCard';
import { OrderStrip } from './OrderStrip';
import { useOpenOrder } from './useOpenOrder';

type HandlerSettings = {
  /** The owner's share label: it chooses the share event. */
  waText?: string;
  /** The customer whose orders these are. */
  userId?: Id | null;
  /** The event of a card's press: its name under `event`, and what else it carries. */
  eventProps?: OpenRecord;
  isVacationOrder?: boolean;
};

export type OrderListProps = HandlerSettings & {
  /** From `useOrderPages`, or `{ rows }` for orders in hand. */
  paging: Paging<Order>;
  horizontal?: boolean;
  showUserName?: boolean;
  showPhone?: boolean;
  /** Every card takes the full width. */
  isProfileShow?: boolean;
  activeGroupBuyOffers?: GroupBuyOffer[];
  /** Stands ahead of the offers, in their strip. */
  ListHeaderComponent?: ReactNode;
  testID?: string;
};

function useCardHandlers(settings: HandlerSettings): OrderCardHandlers {
  const { waText, userId = null, eventProps, isVacationOrder } = settings;
  const { navigate } = useAppNavigation();
  const openOrder = useOpenOrder();

  return {
    navigateToDetails(order_id) {
      openOrder(order_id, isVacationOrder);
      const event = eventProps?.event ?? MY_ORDERS_EVENTS.ORDER_CARD_CLICK;
      // eventProps is spread last, so an order_id of its own would win, and its event name goes
      // along in the payload as well.
      trackEvent(String(event), { order_id, ...eventProps });
    },
    navigateToRating: (params) => navigate('RateOrder', params),
    onWaShare(text, phone, order_id) {
      // Without a phone nothing goes to WhatsApp, but the share event is still sent; it doesn't
      // wait for the sharing either.
      if (phone) void shareTextonWhatsApp(text, phone);
      if (waText === OrdersTexts.shareBill) {
        trackEvent(CUSTOMER_PAGE.CX_DETAIL_SHARE_BILL, { cx_id: userId, order_id });
      } else trackEvent(MY_ORDERS_EVENTS.ORDER_SHARE, { order_id });
    },
  };
}

/**
 * An order without an id is keyed by its position.
 */
const keyOf = ({ order_id }: Order, index: number) => String(order_id ?? index);

/** Order cards, one under the other or as a strip. */
export function OrderList(props: OrderListProps) {
  const { paging, showUserName = true, showPhone, isProfileShow, ListHeaderComponent } = props;
  const handlers = useCardHandlers(props);
  const offers = recordsIn(props.activeGroupBuyOffers);
  const hasRows = paging.rows.length > 0;

  // Once there were several, cards stay narrow: the next one shows at the strip's edge.
  const [hadSeveral, setHadSeveral] = useState(false);
  // Setting state while rendering makes React draw again at once, and the check of hadSeveral
  // keeps that from looping. The flag never goes back: a list that shrinks from 3 orders to 1
  // keeps the narrow width.
  if (!hadSeveral && paging.rows.length > 1) setHadSeveral(true);
  const inset = hadSeveral ? styles.oneOfSeveral : styles.onlyOne;

  // The header lives inside the offer strip, so without orders or without offers it isn't drawn
  // either.
  const offerStrip =
    hasRows && offers.length > 0 ? (
      <GroupBuyOffers offers={offers} header={ListHeaderComponent} />
    ) : null;

  // Only the strip passes a key; PagedList gets its keys from keyExtractor.
  const row = (item: Order, index: number, key?: string) => (
    <View key={key} style={[styles.row, !isProfileShow && inset]}>
      <OrderCard {...{ item, index, showUserName, showPhone }} {...handlers} />
    </View>
  );

  // An empty strip falls through to the list below, which has the view for no orders.
  if (props.horizontal && hasRows) {
    return (
      <>
        {offerStrip}
        <OrderStrip testID={props.testID} paging={paging}>
          {paging.rows.map((order, index) => row(order, index, keyOf(order, index)))}
        </OrderStrip>
      </>
    );
  }

  // Hiding the customer names also turns the empty view from an invitation into a plain message.
  return (
    <PagedList
      testID={props.testID}
      paging={paging}
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.1}
      style={styles.list}
      contentContainerStyle={hasRows && styles.rows}
      keyExtractor={keyOf}
      ListHeaderComponent={offerStrip}
      empty={<NoOrders invitesToOrder={showUserName} />}
      renderItem={({ item, index }) => row(item, index)}
    />
  );
}

/**
 * Where normalize leaves numbers as they are, a lone card spans 15 to 345 of 360, with equal
 * margins, and one of several spans 15 to 330, which leaves 30 free.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: colors.lineColor },
  rows: { paddingBottom: 50 },
  row: { paddingTop: 8 },
  onlyOne: { width: normalize(360) - 15, paddingLeft: 15 },
  oneOfSeveral: { width: normalize(330), paddingLeft: 15 },
});
