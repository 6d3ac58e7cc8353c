import { getDeliveriesList } from '@/api/deliveries';
import { recordOf } from '@/api/outcome';
import type { DeliveriesListPage, DeliveryListOrder } from '@/api/records/deliveryDay';
import { recordsIn } from '@/api/reply';
import { usePaging } from '@/behaviour/usePaging';
import { readDate } from '@/i18n/dates';

const FIRST_PAGE = 50;
const LATER_PAGE = 10;

/** One for each order, since their number is the next offset: a day's first carries its title. */
type Row = { order: DeliveryListOrder; title?: string; page: DeliveriesListPage };

const dayOf = ({ delivered_at }: DeliveryListOrder) => String(delivered_at ?? '');

const timeOf = (day: string) => readDate(day)?.getTime() ?? 0;

/** The latest day first. Days that can't be read keep their order, at the end. */
export function rowsOf(page: DeliveriesListPage): Row[] {
  const orders = recordsIn(page.orders);
  const days = [...new Set(orders.map(dayOf))].sort((one, other) => timeOf(other) - timeOf(one));
  return days.flatMap((day) =>
    orders
      .filter((order) => dayOf(order) === day)
      .map((order, index) => ({ order, page, title: index ? undefined : day.replace(',', '') })),
  );
}

/** The next order of its day takes over its title. */
const without = (rows: readonly Row[], { order_id }: DeliveryListOrder) =>
  rows.flatMap((row, index) => {
    if (row.order.order_id === order_id) return [];
    const above = rows[index - 1];
    return above?.order.order_id === order_id ? { ...row, title: row.title ?? above?.title } : row;
  });

export function useDeliveriesList() {
  const paging = usePaging<Row>({
    async askPage(offset) {
      const page = recordOf(await getDeliveriesList(offset ? LATER_PAGE : FIRST_PAGE, offset));
      return offset === 0 && page.count === 0 ? [] : rowsOf(page);
    },
    follows: ['deliveries'],
    isLast: (added, rows) => added.length === 0 || rows.length >= (rows[0]?.page.count ?? 0),
  });
  return {
    paging,
    reasons: recordsIn(paging.rows[0]?.page.undeliveredReasons),
    drop: (order: DeliveryListOrder) => paging.update((rows) => without(rows, order)),
  };
}
