/*
 * Checks that the books of a new ledger agree with each other at awkward moments: variety of
 * states, order of times, wallet balance and delivery days.
 */
import { Ledger } from '../../ledger';
import { dayFromToday, now } from '../../neighbourhood/days';
import { leaderPhones } from '../../neighbourhood/leaderPhones';
import { ordersOf, returnsOf, walletOf } from '../books';
import { errandsOf } from '../errands';
import { leaveDaysOf } from '../leave';
import { balanceOf } from '../wallet';

const PHONE = leaderPhones.approved;

afterEach(() => jest.useRealTimers());

// Just after a midnight and just before a year ends, where counting days from today goes wrong
// most easily.
test.each(['2027-03-01T00:05', '2027-12-31T23:50'])('a first day at %s holds together', (time) => {
  // The clock must be set before the books are opened, as their dates are counted from it.
  jest.useFakeTimers({ now: new Date(time) });
  const ledger = new Ledger();
  const orders = ordersOf(ledger, PHONE);
  const returns = returnsOf(ledger, PHONE);
  const rows = walletOf(ledger, PHONE);
  const kindsOf = (values: string[]) => new Set(values).size;

  expect(kindsOf(orders.map(({ state }) => state))).toBe(8);
  expect(kindsOf(returns.map(({ state }) => state))).toBe(5);
  expect(kindsOf(rows.flatMap((row) => (row.type === 'withdrawal' ? row.status : [])))).toBe(5);
  expect(errandsOf(ledger, leaderPhones.busy).length).toBeGreaterThan(50);

  for (const { reached } of [...orders, ...returns]) {
    // With the present put last, a step in the future fails as well as one out of order.
    const times = [...Object.values(reached), now()];
    expect(times).toEqual([...times].sort());
  }
  // Rows come newest first, so each slice leaves out the latest ones and gives an earlier balance.
  expect(Math.min(...rows.map((_row, since) => balanceOf(rows.slice(since))))).toBeGreaterThan(-1);

  const leave = leaveDaysOf(ledger, PHONE).map(({ day }) => day);
  // Index 0 is a week ago and index 14 a week ahead.
  const fortnight = Array.from({ length: 15 }, (_, index) => dayFromToday(index - 7));
  for (const day of [...fortnight, ...leave]) {
    const hasWork = orders.some(({ deliveryDay }) => deliveryDay === day);
    expect({ day, hasWork }).toEqual({ day, hasWork: !leave.includes(day) });
  }
});
