/*
 * Builds the starting returns on top of the named orders. Each entry of plans names an order,
 * perhaps one of its lines, and the days on which its states were reached. firstReturns finds the
 * order and returnOf opens the return through lineReturn or wholeOrderReturn, then replays the
 * states. Ids follow the position in plans, both here and in returnIds, so an entry put in the
 * middle shifts the ids of all later ones.
 */
import { dayFromToday } from '../../neighbourhood/days';
import type { Order } from '../orders';
import {
  FIRST_RETURN_ID,
  lineReturn,
  type Return,
  type ReturnState,
  wholeOrderReturn,
} from '../returns';
import { momentOn } from './moments';
import { FIRST_CODE, orderIds } from './orders';

/** In the order of their states: the day, counted from today, on which each was reached. */
type Days = Partial<Record<ReturnState, number>> & { requested: number };

/** Without a line, the whole order goes back. */
type Plan = Partial<Return> & { order: keyof typeof orderIds; line?: number; days: Days };

const plans = () =>
  ({
    refunded: { order: 'refunded', line: 0, days: { requested: -6, pickedUp: -5, refunded: -5 } },
    wholeRefunded: { order: 'refusedEarlier', days: { requested: -6, pickedUp: -5, refunded: -5 } },
    cancelled: { order: 'withClosedReturns', line: 0, days: { requested: -4, cancelled: -3 } },
    rejected: {
      order: 'withClosedReturns',
      line: 1,
      days: { requested: -4, rejected: -3 },
      rejectReason: 'पैकेट खुला हुआ और इस्तेमाल किया हुआ है',
    },
    toRefund: {
      order: 'awaitingRefund',
      line: 0,
      quantity: 2,
      days: { requested: -3, pickedUp: -1 },
    },
    toRefundWithCode: {
      order: 'awaitingRefund',
      line: 1,
      days: { requested: -3, pickedUp: 0 },
      code: FIRST_CODE,
    },
    refundedOnline: {
      order: 'paidOnlineWithReturns',
      line: 0,
      days: { requested: -3, pickedUp: -2, refunded: -2 },
    },
    toPickUp: {
      order: 'awaitingPickup',
      line: 0,
      days: { requested: -2 },
      pickupDay: dayFromToday(0),
      comment: 'पैकेट फटा हुआ मिला',
    },
    toPickUpWithCode: {
      order: 'awaitingPickup',
      line: 1,
      days: { requested: -2 },
      pickupDay: dayFromToday(0),
      code: FIRST_CODE,
    },
    toPickUpPrepaid: {
      order: 'paidOnlineWithReturns',
      line: 2,
      days: { requested: -2 },
      pickupDay: dayFromToday(0),
    },
    replacementAhead: {
      order: 'paidOnlineWithReturns',
      line: 1,
      kind: 'replacement',
      reason: 'WRONG_ITEM',
      days: { requested: -1 },
      pickupDay: dayFromToday(2),
    },
    whole: { order: 'refused', days: { requested: 0 } },
    wholeWithCode: { order: 'refusedWithCode', days: { requested: 0 } },
  }) satisfies Record<string, Plan>;

/** The approved leader's returns, for tests and people to look for. */
export const returnIds = Object.fromEntries(
  Object.keys(plans()).map((name, index) => [name, FIRST_RETURN_ID + index]),
) as Record<keyof ReturnType<typeof plans>, number>;

function returnOf(id: number, order: Order, { order: _name, line, days, ...fields }: Plan): Return {
  const requested = momentOn(days.requested, 17);
  // An index beyond the basket also gives undefined, and the whole order would then go back.
  const returned = line === undefined ? undefined : order.lines[line];
  const kind = fields.kind === 'replacement' ? 'replacement' : 'refund';
  // Kind and quantity must be known before lineReturn runs, since it derives the amount and
  // `moneyTo` from them. The plan's fields, spread at the end, would not recompute either.
  const request = { kind, quantity: fields.quantity ?? 1, reason: 'DAMAGED' } as const;
  const opened = returned
    ? lineReturn(id, order, returned, request, requested)
    : wholeOrderReturn(id, order, requested);
  // Each step is an hour later than the one before, which keeps two states of one day apart:
  // `refunded` is requested at 17 on day -6, picked up at 18 and refunded at 19 on day -5. The
  // last key leaves its state standing, so the order of keys in `days` matters.
  for (const [step, [state, day]] of Object.entries(days).entries()) {
    opened.state = state as ReturnState;
    opened.reached[opened.state] = momentOn(day, 17 + step);
  }
  // A line return already picked up has that day as its pickup day. Those still waiting state
  // theirs in the plan.
  if (returned && days.pickedUp !== undefined) opened.pickupDay = dayFromToday(days.pickedUp);
  return { ...opened, ...fields };
}

/**
 * The index is that of the plan, not of the result, so ids still match returnIds if an order is
 * absent and its return is left out.
 */
export const firstReturns = (orders: Order[]): Return[] =>
  Object.values<Plan>(plans()).flatMap((plan, index) =>
    orders
      .filter(({ id }) => id === orderIds[plan.order])
      .map((order) => returnOf(FIRST_RETURN_ID + index, order, plan)),
  );
