import { VACATION_EVENTS } from '@/analytics/eventGroups';
import { getAllOrders } from '@/api/orders';
import { recordOf } from '@/api/outcome';
import { recordsIn } from '@/api/reply';

export const FROM_LEAVE = { Screen: 'vacation' };

/** What the strip and the full list both tell `OrderList`. */
export const DURING_LEAVE = {
  isVacationOrder: true,
  eventProps: { event: VACATION_EVENTS.VACATION_ORDER_CLICKED, ...FROM_LEAVE },
};

export async function askLeaveOrders(offset: number) {
  const { orders, count } = recordOf(await getAllOrders({ offset, limit: 10, vacationMode: true }));
  return { orders: recordsIn(orders), total: Number(count) || 0 };
}
