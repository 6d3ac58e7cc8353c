/*
 * Builds a starting set of orders dated relative to today, each from a short plan. firstOrders
 * joins two groups: a routine history generated from HABITS, with ids handed out in sequence, and
 * the plans in NAMED, with fixed ids. orderOf has placedOrder create each order as freshly placed,
 * then lays the plan's own fields and the times from timesOf over it. The returns pick their
 * orders by orderIds and their lines by position, so changing a named plan or the basket rule
 * changes them too.
 */
import { allSkus } from '../../catalogue/shelves';
import type { Ledger } from '../../ledger';
import { firstCustomers } from '../../neighbourhood/customers';
import { dayFromToday } from '../../neighbourhood/days';
import { leaderPhones } from '../../neighbourhood/leaderPhones';
import { leaderByPhone } from '../../neighbourhood/leaders';
import { FIRST_LEAVE } from '../leave';
import {
  type Buyer,
  customerAsBuyer,
  HUBS,
  leaderAsBuyer,
  lineTermsOf,
  type Order,
  type OrderState,
  WAY_TO_LEADER,
} from '../orders';
import { placedOrder } from '../placedOrder';
import { momentOn } from './moments';

/** The approved leader's orders that tests and people look for. All others have lower ids. */
export const orderIds = {
  closedWindow: 480_101,
  refunded: 480_102,
  refusedEarlier: 480_103,
  withClosedReturns: 480_104,
  awaitingRefund: 480_105,
  awaitingPickup: 480_106,
  paidOnlineWithReturns: 480_107,
  rated: 480_108,
  byCompany: 480_109,
  returnable: 480_110,
  ownHome: 480_111,
  late: 480_112,
  cancelled: 480_113,
  toDeliver: 480_114,
  needsCode: 480_115,
  deliveredToday: 480_116,
  refused: 480_117,
  refusedWithCode: 480_118,
  onTheWay: 480_119,
  atHub: 480_120,
  packed: 480_121,
  placed: 480_122,
  twoChildren: 480_123,
};

export const FIRST_CODE = '4821';

const DAYS_IN_TRADE = 180;
/**
 * Everyday ids count up from here and must stay below 480_101, the lowest named id, which leaves
 * room for 9,100 orders.
 */
const FIRST_EVERYDAY_ID = 471_001;
/**
 * Added to the order's id for its second child: 480_123 gives 485_123. One fixed offset serves two
 * delivery days at most, as a third would get the same id again.
 */
const SECOND_CHILD_OFFSET = 5000;
const LEADER = 0;

/** Days count from today. An order is placed the day before its delivery, today at the latest. */
type Plan = Partial<Order> & { buyerId: number; day: number; state: OrderState; placed?: number };

const online = { payment: 'online' } as const;
const delivered = { state: 'delivered' } as const;
const withLeader = { state: 'withLeader' } as const;

/**
 * The Record type demands a plan for each key of orderIds. `atHub` sets `placed` itself: by
 * default an order for tomorrow is placed today, and as momentOn moves future days to today, its
 * packing at hour 20 would come after its arrival at the hub at hour 6.
 */
const NAMED: Record<keyof typeof orderIds, Plan> = {
  closedWindow: { ...delivered, buyerId: 70001, day: -11 },
  refunded: { ...delivered, buyerId: 70008, day: -7 },
  refusedEarlier: { ...online, buyerId: 70009, day: -6, state: 'returned' },
  withClosedReturns: { ...delivered, buyerId: 70002, day: -5 },
  awaitingRefund: { ...delivered, buyerId: 70004, day: -4 },
  awaitingPickup: { ...delivered, buyerId: 70001, day: -3 },
  paidOnlineWithReturns: { ...delivered, ...online, buyerId: 70006, day: -3 },
  rated: { ...delivered, buyerId: 70007, day: -2, rating: { stars: 4, reasons: [] } },
  byCompany: { ...delivered, buyerId: 70009, day: -2, isDeliveredByCompany: true },
  returnable: { ...delivered, buyerId: 70001, day: -1, coupon: { code: 'PELO50', discount: 50 } },
  ownHome: { ...delivered, buyerId: LEADER, day: -1 },
  late: {
    ...withLeader,
    buyerId: 70002,
    day: -1,
    notDeliveredReason: 'CX_NOT_AT_HOME',
    complaint: 'ऑर्डर अभी तक नहीं मिला',
  },
  cancelled: { buyerId: 70008, day: 0, state: 'cancelled', cancelReason: 'ग़लती से ऑर्डर हो गया' },
  toDeliver: { ...withLeader, buyerId: 70001, day: 0 },
  needsCode: { ...withLeader, ...online, buyerId: 70005, day: 0, code: FIRST_CODE },
  deliveredToday: { ...delivered, buyerId: 70007, day: 0, cashbackUsed: 20 },
  refused: { buyerId: 70010, day: 0, state: 'returned' },
  refusedWithCode: { ...online, buyerId: 70006, day: 0, state: 'returned', code: FIRST_CODE },
  onTheWay: { buyerId: 70013, day: 0, state: 'onTheWay', hub: HUBS.second },
  atHub: { buyerId: 70003, day: 1, placed: -1, state: 'atHub' },
  packed: { ...online, buyerId: 70004, day: 1, state: 'packed' },
  placed: { buyerId: 70002, day: 2, state: 'placed' },
  twoChildren: { buyerId: 70006, day: 3, state: 'placed' },
};

/** Customer, and the days since which that customer has ordered, and no longer has. */
const HABITS = [
  ...[70001, 70002, 70004, 70005, 70006, 70007, 70008].map((id) => [id, DAYS_IN_TRADE, 4] as const),
  [70003, 60, 9],
  [70009, DAYS_IN_TRADE, 20],
  [70010, DAYS_IN_TRADE, 50],
] as const;

function everydayPlans(): Plan[] {
  const past = HABITS.flatMap(([buyerId, since, until]) => {
    // The customer's id sets the rhythm, so that customers don't all order on the same days. 70001
    // orders every 6 days: (180 - 4) / 6 gives 29 orders, from day -6 back to day -174. Every
    // fourth one is paid online.
    const pause = 5 + (buyerId % 5);
    return Array.from({ length: Math.floor((since - until) / pause) }, (_, turn): Plan => {
      const day = -(until + (buyerId % 3) + turn * pause);
      return { ...delivered, ...(turn % 4 === 3 && online), buyerId, day };
    });
  });
  // The day right after the past leave gets a delivery of its own, whatever the rhythms yield.
  const duringLeave = { ...delivered, buyerId: 70005, day: FIRST_LEAVE.behind + 1 };
  // Day 5 is left out because it is FIRST_LEAVE.ahead. All three were placed yesterday, and the
  // day also picks the buyer: day 4 gives 70005.
  const ahead = [4, 6, 7].map((day): Plan => ({
    buyerId: 70001 + day,
    day,
    placed: -1,
    state: 'placed',
  }));
  // The busy leader's customers each have one order left from yesterday and two for today. The
  // plan carries her phone, which replaces the approved leader's in orderOf.
  const busy = firstCustomers()
    .filter(({ leaderPhone }) => leaderPhone === leaderPhones.busy)
    .flatMap(({ id, leaderPhone }) =>
      [-1, 0, 0].map((day) => ({ ...withLeader, leaderPhone, buyerId: id, day })),
    );
  // The rhythms know nothing of leave, so orders that land on the past leave day are dropped here.
  return [...past.filter(({ day }) => day !== FIRST_LEAVE.behind), duringLeave, ...ahead, ...busy];
}

/** Two to six products, other ones in each order. */
const basketOf = (id: number) =>
  Array.from({ length: 2 + (id % 5) }, (_, line) => (id * 31 + line * 53) % allSkus.length)
    .flatMap((place) => allSkus[place] ?? [])
    .map((sku, line) => lineTermsOf(sku, line === 0 ? 2 : 1));

/**
 * Gives the time of each state after `placed`, which placedOrder has already recorded. The hours
 * rise along the way, so the times stay in order even when momentOn squeezes them into a day that
 * isn't over.
 */
function timesOf({ day, state }: Plan, placed: number): Order['reached'] {
  const times: [OrderState, string][] = [
    ['packed', momentOn(placed, 20)],
    ['atHub', momentOn(day, 6)],
    ['onTheWay', momentOn(day, 8)],
    ['withLeader', momentOn(day, 10)],
  ];
  // Cancelling happens on the day of placing, before the packing at hour 20, so no other step was
  // reached.
  if (state === 'cancelled') return { cancelled: momentOn(placed, 19) };
  // `times` lacks `placed`, so the index of a state in WAY_TO_LEADER equals the number of entries
  // to keep: `atHub` is 2 and keeps `packed` and `atHub`. States outside the way give -1; they
  // keep all four and add their own at hour 17.
  const steps = WAY_TO_LEADER.findIndex((one) => one === state);
  return Object.fromEntries(
    steps < 0 ? [...times, [state, momentOn(day, 17)]] : times.slice(0, steps),
  );
}

function orderOf(id: number, plan: Plan, buyer: Buyer): Order {
  const { buyerId: _buyerId, day, placed = Math.min(day - 1, 0), ...fields } = plan;
  // Only `twoChildren` is split: its id gives 2 + 3 = 5 lines, of which three come on day 1 and
  // two on day 3.
  const lines = basketOf(id).map((line, index) => ({
    ...line,
    deliveryDay: dayFromToday(id === orderIds.twoChildren && index < 3 ? day - 2 : day),
  }));
  // The hour of placing runs from 9 to 18 with the last two digits of the id, so it stays before
  // the cancelling at 19 and the packing at 20.
  const order = placedOrder(
    { id, leaderPhone: leaderPhones.approved, buyer, payment: 'cash', cashbackUsed: 0, lines },
    momentOn(placed, 9 + (id % 100) / 11),
    () => id + SECOND_CHILD_OFFSET,
  );
  // `reached` comes last and is merged, because the plan's fields alone would leave only the time
  // of placing.
  return { ...order, ...fields, reached: { ...order.reached, ...timesOf(plan, placed) } };
}

/** The oldest first. */
export function firstOrders(ledger: Ledger): Order[] {
  const herself = leaderAsBuyer(leaderByPhone(ledger, leaderPhones.approved));
  const buyers = new Map(firstCustomers().map((one) => [one.id, customerAsBuyer(one)]));
  // A buyerId without a customer falls back to the leader herself, which is what LEADER relies on.
  const build = (id: number, plan: Plan) => orderOf(id, plan, buyers.get(plan.buyerId) ?? herself);
  // Sorted before the ids are given, so that everyday ids rise with the delivery day. The final
  // sort goes by the time of placing; ISO strings in UTC compare in time order.
  const everyday = everydayPlans().sort((one, other) => one.day - other.day);
  return [
    ...everyday.map((plan, index) => build(FIRST_EVERYDAY_ID + index, plan)),
    ...Object.entries(orderIds).map(([name, id]) => build(id, NAMED[name as keyof typeof NAMED])),
  ].sort((one, other) => one.placedAt.localeCompare(other.placedAt));
}
