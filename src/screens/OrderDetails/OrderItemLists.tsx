/*
 * Draws the child orders of an order, each with a status line and its products, and hands every
 * product the return entry that belongs to it. A return of the whole order overrides the status of
 * the single children. Entries are first narrowed to the child order where they name one, and then
 * matched to the products by position, so the order of both lists matters.
 */
import { StyleSheet, View } from 'react-native';

import type { CxRtoDetails, OrderItemList, RvpOrderItem } from '@/api/records/orderDetails';
import { recordsIn } from '@/api/reply';
import { OrderStatusIcon } from '@/components/orders/OrderStatusIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { OrderItemRow } from './OrderItemRow';

/** The first of these that a child order has is the one shown. */
const DATES = [
  ['edd', 'screens/OrderDetails/index/deliveryDate'],
  ['delivered_at', 'screens/OrderDetails/index/delivered'],
  ['cancelled_at', 'screens/OrderDetails/index/cancellationDate'],
] as const;

function DateLine({ list }: { list: OrderItemList }) {
  const t = useT();
  // A child with both edd and delivered_at shows edd, as it stands first in DATES. If none is set,
  // find gives undefined, and the empty array makes field and label undefined instead of failing.
  const [field, label] = DATES.find(([name]) => list[name]) ?? [];
  if (!field || !label) return null;
  return (
    <Typography variant="caption_2" style={styles.grey}>
      {t(label)}{' '}
      <Typography variant="caption_1" style={styles.date}>
        {list[field]}
      </Typography>
    </Typography>
  );
}

type Returning = { wholeReturn: CxRtoDetails | null | undefined; entries: RvpOrderItem[] };

function OrderItemListSection({ list, wholeReturn, entries }: Returning & { list: OrderItemList }) {
  // Colour, icon and text each fall back on their own, so a whole return that has only a text
  // still takes its colour from the child order. Once that text is there, the date line is left
  // out.
  const color = wholeReturn?.cx_rto_status_color || list.item_list_status_color || colors.black;
  return (
    <View style={styles.section}>
      <View style={styles.statusLine}>
        <View style={styles.status}>
          <OrderStatusIcon name={wholeReturn?.agg_status_icon || list.item_list_status_icon} />
          <Typography variant="body_text_4" style={[styles.statusText, { color }]}>
            {wholeReturn?.cx_rto_status_text || list.item_list_status}
          </Typography>
        </View>
        {!wholeReturn?.cx_rto_status_text && <DateLine list={list} />}
      </View>
      {recordsIn(list.items).map((item, index) => (
        <OrderItemRow
          key={index}
          item={item}
          index={index}
          entry={entries[index]}
          isGoingBack={!!wholeReturn}
          isReturned={list.status === 'RETURNED'}
        />
      ))}
    </View>
  );
}

const isEntryOf = (list: OrderItemList, { order_id }: RvpOrderItem) =>
  order_id != null && String(order_id) === String(list.order_id);

/** The child orders with their products. A product pairs with the return entry at its position. */
export function OrderItemLists(props: Returning & { lists: OrderItemList[] }) {
  const { lists, wholeReturn, entries } = props;
  // Decided once for all the children. If any entry names one of them, each child gets only its
  // own entries, perhaps none; if no entry does, each gets the full list.
  const namesChildren = entries.some((entry) => lists.some((list) => isEntryOf(list, entry)));

  return lists.map((list, index) => (
    <OrderItemListSection
      key={index}
      list={list}
      wholeReturn={wholeReturn}
      entries={namesChildren ? entries.filter((entry) => isEntryOf(list, entry)) : entries}
    />
  ));
}

/**
 * A long status may take the full width and wrap, and the date then moves to the next line.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: colors.white },
  statusLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  statusText: { flexShrink: 1 },
  grey: { color: colors.lightBlack },
  date: { color: colors.mediumBlack },
});
