/*
 * Turns a day's delivery or return details into the texts, figures and press handler of a
 * `DayCard`. The card's `place` steers both kinds: its tab fixes the state and the group of texts,
 * and its date and hub go into the route. `useCardTexts` supplies the wording and `useOpenDayList`
 * the press, which reports an event and then navigates. Sums for returns come from the amounts
 * module, which also names the label that fits them.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_DELIVERY_EVENTS } from '@/analytics/eventGroups';
import type { DeliveryBoyInfo, DeliveryDetails, ReturnDetails } from '@/api/records/deliveryDay';
import { withTwoDecimals } from '@/api/records/money';
import { useT } from '@/i18n';
import { writeDay } from '@/i18n/dates';
import { useAppNavigation } from '@/routes/useAppNavigation';

import { plannedRefundOf, refundOf } from '../amounts';
import { DayCard } from './DayCard';
import { Cash, Delivered, Order, Packets, Returned, ReturnOrder, Savlo } from './deliveryIcons';
import { PartnerRow } from './PartnerRow';

/**
 * The keys are the tab names that travel in routes and events, the values the folders of their
 * texts; the two need not match.
 */
const TEXT_GROUPS = {
  'Current day': 'ReturnsOrders',
  Upcoming: 'UpcomingReturnsOrders',
  Past: 'PrevReturnsOrders',
};

/**
 * The keys also go out as `section` in the event, so renaming one alters what is reported.
 */
const DAY_LISTS = { Deliveries: 'DeliveryOrdersList', Return: 'DeliveryReturnsList' } as const;

/** Where a card stands. Only today's belong to one hub. */
export type Place = {
  tab: keyof typeof TEXT_GROUPS;
  /**
   * When missing, the day of the press is used.
   */
  date?: string | null;
  /**
   * Limits the day list to one hub; the week tabs leave it out.
   */
  spokeName?: string | null;
};

/** Each tab has texts of its own; some of today's depend on the card's state. */
function useCardTexts(tab: Place['tab'], state?: string | null) {
  // For today, the state "Delivered" and the key "orders" read `ReturnsOrders/Delivered/orders`;
  // the coming tab reads `UpcomingReturnsOrders/orders` whatever the state.
  const t = useT();
  const text = (key: string, count?: number) =>
    t(`screens/MyDeliveries/components/${TEXT_GROUPS[tab]}/${key}`, { count });
  return {
    text,
    stateText: (key: string) => text(tab === 'Current day' ? `${state}/${key}` : key),
    // Null and 0 give no note. A count of 1 reads the key itself, and 3 reads the key with
    // `Plural` added, with 3 put into the text.
    noteOn: (key: string, count?: number | null) =>
      count ? text(count === 1 ? key : `${key}Plural`, count) : undefined,
  };
}

function useOpenDayList({ tab, date, spokeName }: Place, section: keyof typeof DAY_LISTS) {
  const { navigate } = useAppNavigation();
  return function openDayList() {
    trackEvent(MY_DELIVERY_EVENTS.VIEW_DETAILS_CLICKED, { screen: 'Delivery Page', tab, section });
    // Worked out at the press, not while rendering, so a card left open past midnight does not
    // send yesterday's date.
    const day = { date: date || writeDay(new Date()), tab };
    navigate(DAY_LISTS[section], spokeName ? { ...day, spokeName } : day);
  };
}

type DeliveryProps = { details: DeliveryDetails; place: Place; partner?: DeliveryBoyInfo | null };

export function DeliveryCard({ details, place, partner }: DeliveryProps) {
  const { tab } = place;
  // Only today's details say how far the work has come; in the other tabs the state follows from
  // the tab.
  const state = { 'Current day': details.state, Upcoming: 'Delivery', Past: 'Delivered' }[tab];
  const { text, stateText, noteOn } = useCardTexts(tab, state);
  const open = useOpenDayList(place, 'Deliveries');
  const isAhead = tab === 'Upcoming';
  // Coming deliveries have this state as well, which turns their band green, so the partner's row
  // below needs the `isAhead` check too.
  const isUnderWay = state === 'Delivery';
  // Without a code there is no badge. Only the Today tab passes a partner, so the week tabs never
  // show one.
  const code = partner?.pl_cx_otp;

  const packets = { icon: <Packets />, label: stateText('packets'), value: details.noOfShipments };
  const orders = { icon: <Order />, label: stateText('orders'), value: details.noOfOrders };
  const cash = {
    icon: <Cash status={state} />,
    label: stateText('cashPay'),
    value: text('rs') + withTwoDecimals(details.totalPayableAmount),
  };

  return (
    <DayCard
      icon={!isAhead && <Delivered status={state} />}
      title={stateText('delivery')}
      isUnderWay={isUnderWay}
      badge={code ? `${text('Delivery/delivery')} OTP : ${code}` : undefined}
      note={isUnderWay ? undefined : noteOn('deliveryNotTaken', details.usersUnableToDeliver)}
      figures={isAhead ? [orders, cash] : [packets, orders, cash]}
      footer={text('viewDetails')}
      onPress={open}
    >
      {isUnderWay && !isAhead && <PartnerRow partner={partner} />}
    </DayCard>
  );
}

export function ReturnCard({ details, place }: { details: ReturnDetails; place: Place }) {
  const { tab } = place;
  const state = { 'Current day': details.state, Upcoming: 'Return', Past: 'Returned' }[tab];
  const { text, stateText, noteOn } = useCardTexts(tab, state);
  const open = useOpenDayList(place, 'Return');
  const isAhead = tab === 'Upcoming';

  // Coming returns are judged by what is planned, the others by what was handed over. If all 3 of
  // 3 items were kept, a wallet sum of 120 becomes `willComeToSavlo` with 0.
  const { label, amount } = isAhead ? plannedRefundOf(details) : refundOf(details);
  // These two labels are worded per state in today's texts, while the refund keys lie directly in
  // the tab's group.
  const wordsOf = label === 'willComeToSavlo' || label === 'willGoToCustomer' ? stateText : text;
  const items = {
    icon: <ReturnOrder />,
    label: stateText('returnProducts'),
    value: details.noOfProducts,
  };
  // A null amount, as for money going to customers, leaves the label without a sum, while 0 is
  // still written out. With no label the text is empty, but the figure keeps its place.
  const money = {
    icon: <Savlo status={state} />,
    label: label ? wordsOf(label) : '',
    value: amount === null ? null : text('rs') + amount,
  };

  return (
    <DayCard
      icon={!isAhead && <Returned status={state} />}
      title={stateText('return')}
      isUnderWay={state === 'Return'}
      note={isAhead ? undefined : noteOn('itemsNotReturned', details.itemsNotReturned)}
      figures={[items, money]}
      footer={text('viewDetails')}
      onPress={open}
    />
  );
}
