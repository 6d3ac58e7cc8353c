/*
 * Sorts a leader's deliveries and pickups by day and, if asked, by hub, and tells how far each has
 * come. Progress is derived from the state and dates at the time of the call, so open work turns
 * into missed work once its day has passed, without anything being written.
 */
import type { Ledger } from '../ledger';
import { type Day, dayFromToday, dayOf } from '../neighbourhood/days';
import { orderOfReturn, ordersOf, returnsOf } from './books';
import { errandsOf } from './errands';
import { sumOf } from './money';
import { type Order, payableOf } from './orders';
import { type Return, stands } from './returns';

export type Progress = 'open' | 'missed' | 'done';

export type DayReturn = { returned: Return; order: Order; progress: Progress };

/** Without a hub, the work from all of them. */
export type DayAtHub = { day: Day; hub?: string };

const isFrom = (order: Order, hub?: string) => !hub || order.hub === hub;

export const deliveriesOn = (ledger: Ledger, phone: string, { day, hub }: DayAtHub) =>
  ordersOf(ledger, phone)
    .filter(({ state, isDeliveredByCompany }) => state !== 'cancelled' && !isDeliveredByCompany)
    .filter((order) => order.deliveryDay === day && isFrom(order, hub));

export function progressOf({ state, deliveryDay, notDeliveredReason }: Order): Progress {
  if (state === 'delivered') return 'done';
  // A reason for not delivering makes the order missed even while its day is still today. Days
  // compare correctly as text because the year comes first.
  const isMissed = state === 'returned' || notDeliveredReason || deliveryDay < dayFromToday(0);
  return isMissed ? 'missed' : 'open';
}

/** Nobody pays for an order that was refused at the door. */
export const cashOf = (orders: Order[]) =>
  sumOf(
    orders.filter(({ payment, state }) => payment === 'cash' && state !== 'returned'),
    payableOf,
  );

/**
 * The day it was really picked up wins over the planned one: planned for the 5th and fetched on
 * the 7th, a return is listed on the 7th. Without either, the day of the request is used.
 */
const pickupDayOf = ({ reached, pickupDay }: Return) =>
  reached.pickedUp ? dayOf(reached.pickedUp) : (pickupDay ?? dayOf(reached.requested));

function pickupProgressOf(returned: Return): Progress {
  if (returned.reached.pickedUp) return 'done';
  // A return that no longer stands is missed at once, even if its pickup day is still ahead.
  return stands(returned) && pickupDayOf(returned) >= dayFromToday(0) ? 'open' : 'missed';
}

/**
 * The hub is known only from the order, so that filter has to come after the order is looked up.
 */
export const returnsOn = (ledger: Ledger, phone: string, { day, hub }: DayAtHub): DayReturn[] =>
  returnsOf(ledger, phone)
    .filter((returned) => pickupDayOf(returned) === day)
    .map((returned) => ({
      returned,
      order: orderOfReturn(ledger, returned),
      progress: pickupProgressOf(returned),
    }))
    .filter(({ order }) => isFrom(order, hub));

/** What lies with the leader and waits for its customer, the latest day first. */
export const ordersToHandOver = (ledger: Ledger, phone: string) =>
  errandsOf(ledger, phone)
    .filter(({ kind, doneAt }) => kind === 'delivery' && !doneAt)
    .map(({ order }) => order)
    .sort((one, other) => other.deliveryDay.localeCompare(one.deliveryDay));
