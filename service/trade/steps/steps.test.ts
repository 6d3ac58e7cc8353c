/*
 * Runs the order and return steps against a fresh in-memory ledger, first in a few fixed cases and
 * then in a long random sequence. The fixed cases pin down exact figures. The random ones check
 * rules that must hold after each step: the balance matches the wallet rows, commissions match
 * deliveries, stock stays at 0 or above, and refused or repeated steps change nothing. The helpers
 * at the top fetch rows of one leader from whichever ledger the current test uses.
 */
import { allSkus } from '../../catalogue/shelves';
import { stock, stockOf } from '../../catalogue/terms';
import { Ledger } from '../../ledger';
import { carts } from '../../neighbourhood/carts';
import { customersOf } from '../../neighbourhood/customers';
import { dayFromToday, now } from '../../neighbourhood/days';
import { leaderPhones } from '../../neighbourhood/leaderPhones';
import { newPaymentId } from '../../neighbourhood/payments';
import { Answer } from '../../router';
import { ordersOf, returnsOf, walletOf, withdrawableOf } from '../books';
import { cashback, cashbackOf } from '../cashback';
import { errandsOf } from '../errands';
import { orderIds } from '../firstDay/orders';
import { returnIds } from '../firstDay/returns';
import { monthFigures, monthOf } from '../months';
import {
  customerAsBuyer,
  isOpen,
  lineTermsOf,
  type Order,
  type PreparedOrder,
  skuOf,
} from '../orders';
import type { Return } from '../returns';
import type { WalletRow } from '../wallet';
import { advanceOrder, bookOrder, cancelOrder, deliverOrder, undoDelivery } from './orders';
import * as returnSteps from './returns';
import { writeWalletRow } from './wallet';

const PHONE = leaderPhones.approved;

let ledger: Ledger;
// A new ledger for each test, so steps in one can't shift the figures of another.
beforeEach(() => {
  ledger = new Ledger();
});

/**
 * Stops at the missing row itself, instead of letting undefined surface later in some step.
 */
function found<Row>(row: Row | undefined): Row {
  if (row === undefined) throw new Error('The first day lacks what this test needs.');
  return row;
}

const order = (id: number) => found(ordersOf(ledger, PHONE).find((one) => one.id === id));
const returned = (id: number) => found(returnsOf(ledger, PHONE).find((one) => one.id === id));
const balance = () => withdrawableOf(ledger, PHONE);

/**
 * Each call draws a new id, so two prepared orders are never taken for a repeat. The given fields
 * come last and win over the defaults.
 */
const prepare = (customerId: number, fields: Partial<PreparedOrder>): PreparedOrder => ({
  id: newPaymentId(ledger),
  leaderPhone: PHONE,
  buyer: customerAsBuyer(found(customersOf(ledger, PHONE).find(({ id }) => id === customerId))),
  payment: 'cash',
  cashbackUsed: 0,
  lines: [],
  ...fields,
});

const line = (skuId: string, quantity: number, days = 1) => ({
  ...lineTermsOf(skuOf({ skuId }), quantity),
  deliveryDay: dayFromToday(days),
});

/**
 * Left pending, which already lowers the balance: only errored and cancelled withdrawals do not
 * count.
 */
const withdraw = (amount: number) =>
  writeWalletRow(ledger, {
    type: 'withdrawal',
    mode: 'UPI',
    leaderPhone: PHONE,
    at: now(),
    status: 'pending',
    amount,
    reason: ['', ''],
  });

function isRefused(step: () => unknown) {
  try {
    step();
    return false;
  } catch (error) {
    // Only an Answer counts as a refusal. Any other error is passed on, so a crash in a step can't
    // pass for one.
    if (error instanceof Answer) return true;
    throw error;
  }
}

test('booking splits by day, takes stock, cashback and its own lines; a cancel gives back', () => {
  const cart = found(ledger.open(carts)[70004]);
  const [first, second] = [found(cart[0]), found(cart[1])];
  // The order takes one of each, so this expects the cart to start with two of the first product
  // and one of the second, whose line then disappears.
  const rest = [{ ...first, quantity: 1 }, ...cart.slice(2)];
  // A far expiry keeps the cashback valid on whatever day the test runs.
  ledger.open(cashback)[70004] = { amount: 30, expiresAt: '2999-01-01' };
  const units = () => stockOf(ledger, skuOf({ skuId: first.sku_id }));
  const before = units();

  const lines = [line(first.sku_id, 1, 3), line(second.sku_id, 1)];
  const booked = bookOrder(ledger, prepare(70004, { lines, cashbackUsed: 20 }));
  // The line due tomorrow keeps the order's own id and the one due in 3 days gets the next. The
  // order as a whole carries the later day.
  expect(booked.lines.map(({ childId }) => childId)).toEqual([booked.id + 1, booked.id]);
  expect(booked.deliveryDay).toBe(dayFromToday(3));
  expect(ledger.open(carts)[70004]).toEqual(rest);
  // One piece is gone from the stock, and 30 - 20 leaves 10 of cashback.
  expect([units(), cashbackOf(ledger, 70004)]).toEqual([before - 1, 10]);

  cancelOrder(ledger, booked, 'Changed my mind');
  // Stock and cashback are back where they began. The cart is not looked at again, as a cancel
  // does not refill it.
  expect([units(), cashbackOf(ledger, 70004)]).toEqual([before, 30]);
});

// Each row spoils one thing in an order that would otherwise be booked.
test.each<[string, Partial<PreparedOrder>]>([
  ['nothing', { lines: [] }],
  ['more than the stock', { lines: [line('40006', 10_000)] }],
  ['an unpaid online order', { payment: 'online' }],
  ['cashback that has run out', { cashbackUsed: 10 }],
])('booking %s is refused', (_what, fields) => {
  const book = (changes: object) => () =>
    bookOrder(ledger, prepare(70008, { lines: [line('40006', 1)], ...changes }));
  // The same order without the spoiled field must go through, which shows that the refusal came
  // from that field alone.
  expect([isRefused(book(fields)), isRefused(book({}))]).toEqual([true, false]);
});

test('a cash return’s pickup pays into the wallet and opens its refund; its undoing takes both back', () => {
  const one = returned(returnIds.toPickUp);
  const before = balance();
  // Compares by identity, so the errand has to carry the very return that the steps change.
  const hasRefund = () =>
    errandsOf(ledger, PHONE).some((work) => work.kind === 'refund' && work.returned === one);

  returnSteps.pickUpReturn(ledger, one);
  expect(walletOf(ledger, PHONE).find(({ id }) => id === one.walletRowId)?.amount).toBe(one.amount);
  // The credit raises the balance at pickup, while the leader still owes the customer the cash;
  // hence the open refund.
  expect([balance(), hasRefund()]).toEqual([before + one.amount, true]);

  returnSteps.undoPickup(ledger, one);
  expect([balance(), hasRefund()]).toEqual([before, false]);
});

test('a mark whose money has been withdrawn can’t be undone', () => {
  // Empties the wallet, so neither the commission nor the refund credit can be taken back.
  withdraw(balance());
  expect(isRefused(() => undoDelivery(ledger, order(orderIds.deliveredToday)))).toBe(true);
  expect(isRefused(() => returnSteps.undoPickup(ledger, returned(returnIds.toRefund)))).toBe(true);
  // The refused steps must not have pushed the balance below 0.
  expect(balance()).toBe(0);
});

describe('random steps', () => {
  // A fixed start gives the same row of draws each time, so a failure can be repeated.
  let seed = 18;
  // Each draw stores the next seed and returns it modulo count. From 18 comes 18 * 48271 = 868878,
  // so upTo(5) would give 3. The products stay below 2^53 and are therefore exact.
  const upTo = (count: number) => (seed = (seed * 48_271) % 2_147_483_647) % count;
  // An empty list makes the index NaN, and found throws.
  const anyOf = <Row>(rows: Row[]) => found(rows[upTo(rows.length)]);
  const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

  /** Every other time a row in that state, so that each step also gets to succeed. */
  function oftenIn<Row extends { state: string }>(rows: Row[], wanted: Row['state']) {
    const fitting = rows.filter(({ state }) => state === wanted);
    // The coin is tossed only if some row fits. The other draws take any row, so steps also meet
    // states in which they must refuse or do nothing.
    return anyOf(fitting.length > 0 && upTo(2) ? fitting : rows);
  }

  // Built anew each turn from the current rows. The rows and amounts are drawn here and not inside
  // the steps, so calling one step twice repeats exactly the same request.
  function randomSteps(): Record<string, () => unknown> {
    const recent = ordersOf(ledger, PHONE).filter(({ id }) => id >= orderIds.closedWindow);
    const placed = oftenIn(recent, 'placed');
    const atDoor = oftenIn(recent, 'withLeader');
    const delivered = oftenIn(recent, 'delivered');
    const returns = returnsOf(ledger, PHONE);
    const requested = oftenIn(returns, 'requested');
    const pickedUp = oftenIn(returns, 'pickedUp');
    const refunded = oftenIn(returns, 'refunded');
    const goods = anyOf(delivered.lines);
    const request = { kind: 'refund', quantity: 1 + upTo(2), reason: 'DAMAGED' } as const;
    // Two lines of 1 to 20 pieces, due today or up to 2 days on. Both can fall on the same
    // product, which puts the summing in checkBookable to the test.
    const lines = [1, 2].map(() => line(anyOf(allSkus.slice(0, 12)).id, 1 + upTo(20), upTo(3)));
    const prepared = prepare(70005, { lines, cashbackUsed: upTo(2) * 10 });
    return {
      book: () => bookOrder(ledger, prepared),
      // An order already at the door stays there, since advanceOrder stops when no state follows.
      bringToDoor: () => [1, 2, 3, 4].forEach(() => advanceOrder(ledger, placed)),
      cancel: () => cancelOrder(ledger, placed, 'Too dear'),
      deliver: () => deliverOrder(ledger, atDoor, atDoor.code),
      undoDelivery: () => undoDelivery(ledger, delivered),
      returnLine: () => returnSteps.openLineReturn(ledger, delivered, goods, request),
      returnWhole: () => returnSteps.openWholeOrderReturn(ledger, atDoor),
      cancelReturn: () => returnSteps.cancelReturn(ledger, requested, requested.code),
      pickUp: () => returnSteps.pickUpReturn(ledger, requested, requested.code),
      undoPickup: () => returnSteps.undoPickup(ledger, pickedUp),
      refund: () => returnSteps.refundReturn(ledger, pickedUp, pickedUp.code),
      undoRefund: () => returnSteps.undoRefund(ledger, refunded),
    };
  }

  // Text and not references, because the steps change rows in place and an old reference would
  // show the new values.
  const snapshot = () =>
    JSON.stringify([
      ...[ordersOf, returnsOf, walletOf].map((rowsOf) => rowsOf(ledger, PHONE)),
      ...[stock, cashback, carts].map((book) => ledger.open<object>(book)),
    ]);

  // Reads rows from the snapshot but balance, stock and month figures from the live ledger. The
  // two agree only because the caller has just shown that the repeated step changed nothing.
  function expectSoundBooks(text: string) {
    const [orders, returns, rows]: [Order[], Return[], WalletRow[]] = JSON.parse(text);
    const delivered = orders.filter(({ state }) => state === 'delivered');
    const paid = (type: string) =>
      rows.filter((row) => row.type === type && row.status === 'processed');
    const total = (some: { amount: number }[]) => sum(some.map(({ amount }) => amount));
    const credits = rows.filter((row) => row.type !== 'withdrawal' && row.status === 'processed');
    // Pending withdrawals are counted too, since their money is no longer free to take.
    const withdrawals = rows.filter(
      ({ type, status }) => type === 'withdrawal' && !['errored', 'cancelled'].includes(status),
    );
    expect(balance()).toBeCloseTo(total(credits) - total(withdrawals));
    expect(balance()).toBeGreaterThanOrEqual(0);

    const earned = ({ lines }: Order) =>
      sum(lines.map(({ commission, quantity }) => commission * quantity));
    // Sorted lists of id and amount must be equal, so a missing credit, a double one and one left
    // over from an undone delivery would each fail.
    expect(
      paid('commission-credit')
        .map((row) => `${'orderId' in row && row.orderId}: ${row.amount}`)
        .sort(),
    ).toEqual(delivered.map((one) => `${one.id}: ${earned(one)}`).sort());
    // Goes by the pickup time, so returns that have since been refunded in cash still count: their
    // credit stays in the wallet.
    expect(total(paid('refund-credit'))).toBeCloseTo(
      total(returns.filter(({ moneyTo, reached }) => moneyTo === 'wallet' && reached.pickedUp)),
    );
    expect(Math.min(...Object.values(ledger.open(stock)))).toBeGreaterThanOrEqual(0);

    const month = monthOf(new Date());
    // Works the sales out from the rows again, by the month in which an order was placed and not
    // delivered.
    const salesOf = (some: Order[]) =>
      sum(
        some
          .filter(({ placedAt }) => monthOf(placedAt) === month)
          .map(({ lines, coupon, cashbackUsed }) => {
            const goods = sum(lines.map(({ price, quantity }) => price * quantity));
            // Goods of 100 with a coupon of 80 and cashback of 30 count as 0, not as -10.
            return Math.max(0, goods - (coupon?.discount ?? 0) - cashbackUsed);
          }),
      );
    expect(monthFigures(ledger, PHONE, month)).toMatchObject({
      deliveredSales: expect.closeTo(salesOf(delivered)),
      pendingSales: expect.closeTo(salesOf(orders.filter(isOpen))),
    });
  }

  test('keep the books sound; a refused or repeated one changes nothing', () => {
    const succeeded = new Set<string>();
    // Leaves 300 in the wallet, so that undoings can also run into a balance that is too small.
    withdraw(balance() - 300);
    let before = snapshot();
    for (let turn = 0; turn < 300; turn++) {
      const [name, step] = anyOf(Object.entries(randomSteps()));
      const refused = isRefused(step);
      const after = snapshot();
      // The name is part of both objects, so a failure says which step it was.
      if (refused) expect({ name, changed: after !== before }).toEqual({ name, changed: false });
      // A step that changed nothing does not count as a success and has nothing new to check.
      if (after === before) continue;
      succeeded.add(name);
      // Called without isRefused: repeating a step that has just succeeded must neither throw nor
      // change anything.
      step();
      expect({ name, changedAgain: snapshot() !== after }).toEqual({ name, changedAgain: false });
      expectSoundBooks(after);
      before = after;
    }
    // A step that never succeeded would have gone untested, so each name must turn up at least
    // once.
    expect([...succeeded].sort()).toEqual(Object.keys(randomSteps()).sort());
  }, 120_000);
});
