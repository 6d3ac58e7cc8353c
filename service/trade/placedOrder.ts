/*
 * Turns a prepared order into a placed one by grouping its lines by delivery day. The earliest day
 * keeps the order's own id, and each later day calls `newId` once.
 */
import { endOf } from '../neighbourhood/days';
import { HUBS, type Order, type PreparedOrder } from './orders';

/**
 * Line ids are built from this: order 480_123 starts at 480_123_001. Beyond 1000 lines they would
 * run into those of order 480_124.
 */
const MOST_LINES = 1000;

/** A prepared order as it enters the book: a child order and a shipment for each delivery day. */
export function placedOrder(prepared: PreparedOrder, at: string, newId: () => number): Order {
  const { id, lines } = prepared;
  const days = [...new Set(lines.map(({ deliveryDay }) => deliveryDay))].sort();
  const children = days.map((deliveryDay, index) => ({ id: index ? newId() : id, deliveryDay }));
  const lastDay = days.at(-1) ?? '';
  return {
    ...prepared,
    lines: lines.map(({ deliveryDay, ...terms }, index) => ({
      ...terms,
      id: id * MOST_LINES + index + 1,
      childId: children[days.indexOf(deliveryDay)]?.id ?? id,
    })),
    children,
    state: 'placed',
    placedAt: at,
    reached: { placed: at },
    hub: HUBS.main,
    deliveryDay: lastDay,
    dueAt: endOf(lastDay),
    shipments: children.map((child) => `PKT${child.id}`),
  };
}
