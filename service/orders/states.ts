/*
 * Lays out an order as a timeline: first the states it has reached, each with its time, then,
 * while it is open, those still ahead. Every state in STATES is put to reachedState and then to
 * comingState, which answer with a list of one row or none, so flatMap drops what doesn't apply.
 * Both look at order.reached, so no state can appear in both halves.
 */
import type {
  OrderStateDetail,
  OrderStateInfo,
  OrderStatesReply,
} from '../../src/api/records/orderStates';
import type { Words } from '../neighbourhood/language';
import type { Reader } from '../neighbourhood/reader';
import { isOpen, type Order, type OrderState, payableOf, WAY_TO_LEADER } from '../trade/orders';
import { refusalOf } from './details';
import { callBox, DRIVER, missingPacketBox, refusalBox } from './stateBoxes';
import { dayText, isLate, STATUSES, timeText } from './wording';

/**
 * States without words here, such as placed or cancelled, are never announced in advance.
 */
const TO_COME: Partial<Record<OrderState, Words>> = {
  packed: ['पैक होगा', 'To be packed'],
  atHub: ['हब पहुँचेगा', 'To reach the hub'],
  onTheWay: ['आपके लिए निकलेगा', 'To leave for your shop'],
  withLeader: ['आप तक पहुँचेगा', 'To reach you'],
  delivered: ['ग्राहक को डिलीवरी', 'Delivery to the customer'],
};

const GREEN = { icon: 'tick-green', connecting_color: 'plain-green' };
const RED = { icon: 'cross-red', connecting_color: 'plain-red' };

/** What stands under the state that the order is in. */
function boxOf(order: Order, reader: Reader): OrderStateInfo | undefined {
  const { say } = reader;
  if (order.state === 'onTheWay') return callBox(say);
  if (order.state === 'withLeader') return missingPacketBox(order, say);
  if (order.state === 'cancelled')
    return { heading: say('कारण', 'Reason'), data: order.cancelReason };
  // All the remaining states come this far, and refusalOf decides whether there is a refusal to
  // show.
  const refusal = refusalOf(order, reader);
  return refusal && refusalBox(refusal, say);
}

function reachedState(order: Order, state: OrderState, reader: Reader): OrderStateDetail[] {
  const at = order.reached[state];
  if (!at) return [];
  const isCurrent = state === order.state;
  // The dot replaces the tick because it is spread after it. withLeader keeps its tick, since the
  // dot then belongs to the toDeliver row that comingState adds.
  const isUnderWay = isCurrent && isOpen(order) && state !== 'withLeader';
  return [
    {
      status: state,
      ...(state === 'cancelled' || state === 'returned' ? RED : GREEN),
      ...(isUnderWay && { icon: 'dot-green' }),
      status_message: {
        data: reader.say(...STATUSES[state].words),
        delivery_boy_username: DRIVER.username,
      },
      date: { data: timeText(at) },
      data: { total_amount: payableOf(order) },
      info: isCurrent ? boxOf(order, reader) : undefined,
    },
  ];
}

function comingState(order: Order, state: OrderState, { say }: Reader): OrderStateDetail[] {
  const words = TO_COME[state];
  if (!words || !isOpen(order) || order.reached[state]) return [];
  const coming = {
    icon: 'blank-grey',
    connecting_color: 'blank-grey',
    status_message: { data: say(...words) },
  };
  // Only the delivery carries a date; the earlier steps are announced without one.
  if (state !== 'delivered') return [coming];

  const day = dayText(order.deliveryDay);
  const delivery = { ...coming, date: { data: say(`${day} तक`, `By ${day}`) } };
  // Once the leader has the packet, the last grey row becomes the step to act on, with a submit
  // action and an amber look if it is late.
  if (order.state !== 'withLeader') return [delivery];
  return [
    {
      ...delivery,
      status: 'toDeliver',
      icon: isLate(order) ? 'alert-amber' : 'dot-green',
      connecting_color: isLate(order) ? 'plain-amber' : 'plain-green',
      info: { is_actionable: true, action: 'submit' },
    },
  ];
}

const STATES: OrderState[] = [...WAY_TO_LEADER, 'delivered', 'cancelled', 'returned'];

export function orderStatesOf(order: Order, reader: Reader): OrderStatesReply {
  const states = [
    ...STATES.flatMap((state) => reachedState(order, state, reader)),
    ...STATES.flatMap((state) => comingState(order, state, reader)),
  ];
  // Coming rows have no status and so add nothing to status_seq, except toDeliver. The shipments
  // are held back until the order has been packed.
  return {
    status_seq: states.flatMap(({ status }) => status ?? []),
    order_state_details: states,
    total_amount: payableOf(order),
    items: order.reached.packed ? order.shipments : [],
    old_order: false,
  };
}
