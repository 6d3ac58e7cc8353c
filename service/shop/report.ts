/*
 * Turns a list of orders into three sales tables: by customer, by product type and by item. Each
 * groups its rows by a key, sums up each group and puts the highest sales first. The customer
 * table works on whole orders, the other two on single order lines, which `linesIn` pairs with
 * their buyer and the money paid for them.
 */
import type {
  CustomerSalesRow,
  ItemSalesRow,
  ProductTypeSalesRow,
} from '../../src/api/records/shop';
import { categories, type Shelf } from '../catalogue/shelves';
import type { Say } from '../neighbourhood/language';
import { nameOf } from '../orders/bill';
import { sumOf } from '../trade/money';
import { commissionOn, type Order, paidFor, payableOf, skuOf } from '../trade/orders';

/**
 * A group has at least one row, and the type says so: `own[0]` needs no check for undefined.
 */
type Group<Row> = [Row, ...Row[]];

/**
 * Each row goes in front of its group, so rows a1, b1, a2 give [a2, a1] and [b1]. The first row of
 * a group is thus the last one passed in, and that is the one the customer table takes the name
 * from. Groups keep the order in which their keys first appeared.
 */
function groupsOf<Row>(rows: Row[], keyOf: (row: Row) => unknown) {
  const groups = new Map<unknown, Group<Row>>();
  for (const row of rows) groups.set(keyOf(row), [row, ...(groups.get(keyOf(row)) ?? [])]);
  return [...groups.values()];
}

/**
 * Sorts the array it is given in place, which does no harm here because the callers pass one
 * freshly made by `map`. Equal sales keep their order.
 */
const bestFirst = <Row extends { sales: number }>(rows: Row[]) =>
  rows.sort((one, other) => other.sales - one.sales);

const linesIn = (orders: Order[]) =>
  orders.flatMap((order) =>
    order.lines.map((line) => ({ line, buyerId: order.buyer.id, paid: paidFor(order, line) })),
  );

const moneyOf = (sold: ReturnType<typeof linesIn>) => ({
  sales: sumOf(sold, ({ paid }) => paid),
  commissions: commissionOn(sold.map(({ line }) => line)),
});

/** The category, the sub-category and the product type. */
function trailTo(url: string, shelves = categories): Shelf[] {
  // The added slash makes only whole segments match: `/a` fits `/a/b` but not `/ab`. The search
  // then goes on among that shelf's own shelves and stops where none fits.
  const shelf = shelves.find((one) => `${url}/`.startsWith(`${one.url}/`));
  return shelf ? [shelf, ...trailTo(url, shelf.shelves)] : [];
}

/** `formerBuyers` ordered before these orders' month. */
export const salesByCustomer = (orders: Order[], formerBuyers: Set<number>): CustomerSalesRow[] =>
  bestFirst(
    groupsOf(orders, ({ buyer }) => buyer.id).map((own) => ({
      userId: own[0].buyer.id,
      userName: own[0].buyer.name,
      noOfOrders: own.length,
      sales: sumOf(own, payableOf),
      commission: commissionOn(own.flatMap(({ lines }) => lines)),
      isNew: !own[0].buyer.isLeader && !formerBuyers.has(own[0].buyer.id),
    })),
  );

export const salesByProductType = (orders: Order[], say: Say): ProductTypeSalesRow[] =>
  bestFirst(
    groupsOf(linesIn(orders), ({ line }) => skuOf(line).goods.shelfUrl).map((sold) => {
      // The group shares one shelf address, so any of its lines will do. A trail shorter than
      // three shelves leaves the later names undefined, hence the `?.` below.
      const [category, sub, type] = trailTo(skuOf(sold[0].line).goods.shelfUrl);
      return {
        ...moneyOf(sold),
        productTypeId: type?.id,
        productType: type && say(type.hi, type.en),
        noOfCustomers: new Set(sold.map(({ buyerId }) => buyerId)).size,
        primaryCategoryId: category?.id,
        subCategoryId: sub?.id,
        subCategoryName: sub?.en,
        superCategoryName: category?.en,
      };
    }),
  );

/**
 * Grouped by `skuId`, so the slug and the name of the first line hold for the whole group.
 * Quantities are added up across lines: 2 and 3 of one item count as 5.
 */
export const salesByItem = (orders: Order[], say: Say): ItemSalesRow[] =>
  bestFirst(
    groupsOf(linesIn(orders), ({ line }) => line.skuId).map((sold) => ({
      ...moneyOf(sold),
      skuId: sold[0].line.skuId,
      slug: skuOf(sold[0].line).slug,
      productName: nameOf(sold[0].line, say),
      noOfQuantities: sumOf(sold, ({ line }) => line.quantity),
    })),
  );
