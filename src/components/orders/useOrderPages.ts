import { getAllOrders, type OrderFilter } from '@/api/orders';
import { recordOf } from '@/api/outcome';
import type { Order } from '@/api/records/order';
import { recordsIn } from '@/api/reply';
import { usePaging } from '@/behaviour/usePaging';

const PAGE_SIZE = 10;

/** Some of the leader's orders, page by page, apart from the `orders` slice. */
export const useOrderPages = (filter: Pick<OrderFilter, 'userId' | 'date' | 'vacationMode'>) =>
  usePaging<Order>({
    askPage: async (offset) =>
      recordsIn(recordOf(await getAllOrders({ ...filter, offset, limit: PAGE_SIZE })).orders),
    isLast: (page) => page.length < PAGE_SIZE,
    keyOf: ({ order_id }) => String(order_id),
    about: [filter],
    follows: ['orders'],
  });
