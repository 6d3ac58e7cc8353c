import type {
  SupportItemNode,
  SupportListNode,
  SupportOrderRecord,
  TicketOrder,
} from '../../src/api/records/support';
import { isSuspended } from '../neighbourhood/leaders';
import type { Reader } from '../neighbourhood/reader';
import { orderRowOf } from '../orders/rows';
import { ordersOf } from '../trade/books';
import type { Order } from '../trade/orders';
import { HELP_ITEMS } from './items';
import { DISSATISFACTION_REASONS, HELP_LISTS, ROOT_LIST } from './lists';

const MOST_ORDERS = 30;

export function listNodeOf(id: string, { say, leader }: Reader): SupportListNode | undefined {
  const list = HELP_LISTS.get(id);
  if (!list) return undefined;
  const reasons = [...DISSATISFACTION_REASONS].map(([value, words]) => ({
    value,
    label: say(...words),
  }));

  return {
    title: say(...list.title),
    render: 'LIST',
    children: list.sections.map(({ title, rows }) => ({
      title: title ? say(...title) : null,
      render: 'SECTION',
      data: rows
        .filter(({ isForSuspended }) => !isForSuspended || isSuspended(leader.record))
        .map((row) => ({
          title: say(...row.title),
          render: 'LIST_ITEM',
          dataKey: list.dataKey,
          dataValue: row.value,
          nextId: '',
          ...row.next,
        })),
    })),
    ...(id === ROOT_LIST && { plTicketDisSatisfactionReasons: reasons }),
  };
}

const itemsOf = (images?: string[] | null) => images?.map((product_image) => ({ product_image }));

function offeredOrderOf(order: Order, reader: Reader): SupportOrderRecord {
  const row = orderRowOf(order, reader);
  return {
    order_id: row.order_id,
    created_at: order.placedAt,
    items: itemsOf(row.images),
    num_items: row.num_items,
    num_quantity: row.num_quantity,
    user_name: row.user_name,
    user_phone: row.user_phone,
    collectible_amount: row.payable_amount,
    payment_status: row.payment_mode,
    order_status: row.order_status,
    order_status_color: row.order_status_color,
  };
}

export function ticketOrderOf(order: Order, reader: Reader): TicketOrder {
  const row = orderRowOf(order, reader);
  const list = {
    items: itemsOf(row.images),
    item_list_status: row.order_status,
    item_list_status_icon: row.order_status_icon,
    item_list_status_color: row.order_status_color,
  };
  return { ...row, itemLists: [list] };
}

export function itemNodeOf(
  id: string,
  orderId: string,
  reader: Reader,
): SupportItemNode | undefined {
  const { say, ledger, leader } = reader;
  const item = HELP_ITEMS.get(id);
  if (!item) return undefined;
  const node = { title: say(...item.title), dataKey: id, query_item_id: orderId, ...item.next };

  if (item.offers) {
    const offered = ordersOf(ledger, leader.phone).filter(item.offers).slice(0, MOST_ORDERS);
    const children = offered.map((order) => offeredOrderOf(order, reader));
    return { ...node, render: 'ORDER_ITEMS', children };
  }
  if (!item.fields) return { ...node, item_type: 'EXIT' };

  const children = item.fields.map(({ label, content, ...field }) => ({
    ...field,
    label: label && say(...label),
    content: content && say(...content),
  }));
  return { ...node, render: 'FORM', children };
}
