/**
 * What a write can touch, in the leader's words. "orders" are also their returns and ratings,
 * "deliveries" the work at the door, "customers" also those whom Pelorin offers her, and "wallet" the
 * savings plan. "day" is a new day, or her return after a while, and "retry" asks again for whatever
 * has failed.
 */
export type Change =
  | 'orders'
  | 'deliveries'
  | 'wallet'
  | 'cart'
  | 'customers'
  | 'tasks'
  | 'wall'
  | 'leave'
  | 'tickets'
  | 'day'
  | 'retry';

/** An order that moves on or back takes the work at the door and the commission with it. */
export const ORDER_STATE: readonly Change[] = ['orders', 'deliveries', 'wallet'];
