import type { Ledger } from '../ledger';
import { allLeaders } from '../neighbourhood/leaders';
import { get, post, refuse, type Route } from '../router';
import { orderOfReturn, orders, ordersOf, returnsOf, standingReturnsOf } from './books';
import { isOpen } from './orders';
import type { Return } from './returns';
import { advanceOrder } from './steps/orders';
import { pickUpReturn } from './steps/returns';

function nextMarkOf({ kind, state, moneyTo }: Return) {
  if (state === 'requested') return kind === 'wholeOrder' ? 'refused' : 'pickup';
  return state === 'pickedUp' && moneyTo === 'wallet' ? 'refund' : undefined;
}

/** The open orders, then the refused ones and the returns whose next mark needs a code. */
const rowsOf = (ledger: Ledger, phone: string) => [
  ...ordersOf(ledger, phone)
    .filter(isOpen)
    .map(({ id, buyer, state, code }) => ({
      id,
      buyer: buyer.name,
      state,
      code,
      canAdvance: state !== 'withLeader',
    })),
  ...returnsOf(ledger, phone)
    .filter((one) => nextMarkOf(one) && (one.code || one.kind === 'wholeOrder'))
    .map((one) => ({
      id: one.orderId,
      buyer: orderOfReturn(ledger, one).buyer.name,
      state: nextMarkOf(one),
      code: one.code,
      canAdvance: one.kind === 'wholeOrder',
    })),
];

/** The warehouse's and the customers' side of the orders, for the phone page and for tests. */
export const orderControls: Route[] = [
  get('/_local/orders', ({ ledger }) =>
    allLeaders(ledger)
      .map(({ phone, record }) => ({ name: record.name ?? phone, rows: rowsOf(ledger, phone) }))
      .filter(({ rows }) => rows.length > 0),
  ),
  post('/_local/orders/:id/advance', ({ ledger, params }) => {
    const order =
      ledger.open(orders).find(({ id }) => String(id) === params.id) ??
      refuse(404, 'There is no such order.');
    const refusal = standingReturnsOf(ledger, order).find(({ kind }) => kind === 'wholeOrder');
    // A refused order moves on too: the hub's driver takes it back.
    if (refusal) pickUpReturn(ledger, refusal, refusal.code);
    else advanceOrder(ledger, order);
    return order;
  }),
];
