import type { Day } from '../neighbourhood/days';
import { type Order, type OrderLine, paidFor, payableOf } from './orders';

export type ReturnState = 'requested' | 'pickedUp' | 'refunded' | 'cancelled' | 'rejected';

/** What the leader tells about the units of one line that go back. */
export type LineReturnRequest = {
  kind: 'refund' | 'replacement';
  quantity: number;
  /** The reason's key, such as "DAMAGED". */
  reason: string;
  comment?: string;
  photos?: string[];
  pickupDay?: Day;
  /** Pickup, refund and cancel are marked only with this code from the customer. */
  code?: string;
};

export type Return = Omit<LineReturnRequest, 'kind'> & {
  id: number;
  leaderPhone: string;
  orderId: number;
  kind: LineReturnRequest['kind'] | 'wholeOrder';
  /** A whole order's return has none. */
  lineId?: number;
  /** What the goods cost the buyer. */
  amount: number;
  /** Cash comes back through the leader's wallet, an online payment directly. Else none is owed. */
  moneyTo?: 'wallet' | 'customer';
  state: ReturnState;
  /** When each state was reached. Undoing a mark takes its time away. */
  reached: Partial<Record<ReturnState, string>> & { requested: string };
  rejectReason?: string;
  /** Why the customer refused a whole order, as the leader reported it. */
  reportedReason?: string;
  /** The row that the pickup wrote into the leader's wallet. */
  walletRowId?: number;
};

export const FIRST_RETURN_ID = 3001;

/** Neither cancelled nor rejected. */
export const stands = ({ state }: Return) => state !== 'cancelled' && state !== 'rejected';

const requested = (id: number, order: Order, at: string) =>
  ({
    id,
    leaderPhone: order.leaderPhone,
    orderId: order.id,
    state: 'requested',
    reached: { requested: at },
  }) as const;

export function lineReturn(
  id: number,
  order: Order,
  line: OrderLine,
  request: LineReturnRequest,
  at: string,
): Return {
  const moneyTo = order.payment === 'cash' ? 'wallet' : 'customer';
  return {
    ...request,
    ...requested(id, order, at),
    lineId: line.id,
    amount: paidFor(order, line, request.quantity),
    ...(request.kind === 'refund' && { moneyTo }),
  };
}

export const wholeOrderReturn = (id: number, order: Order, at: string): Return => ({
  ...requested(id, order, at),
  kind: 'wholeOrder',
  reason: 'CUSTOMER_REFUSED',
  quantity: order.lines.reduce((sum, { quantity }) => sum + quantity, 0),
  amount: payableOf(order),
  code: order.code,
  ...(order.payment === 'online' && { moneyTo: 'customer' }),
});

/** The order's lines that go back, each with the quantity that does. */
export const returnedLinesOf = (order: Order, { lineId, quantity }: Return): OrderLine[] =>
  lineId === undefined
    ? order.lines
    : order.lines.filter(({ id }) => id === lineId).map((line) => ({ ...line, quantity }));
