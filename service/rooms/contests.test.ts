/*
 * Checks contests both through their routes and directly on a ledger. The first tests read the
 * contests of the first day as the app would see them, with their results and who has viewed them.
 * The later ones make a fresh ledger, change an order or a payout time, and watch the standing or
 * the wallet follow.
 */
import type { ContestDetailsResponse } from '../../src/api/records/contest';
import { withRooms } from '../../testing/rooms';
import { Ledger } from '../ledger';
import { daysAgo } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orders, withdrawableOf } from '../trade/books';
import { contests, standingIn } from '../trade/contests';
import { contestIds } from '../trade/firstDay/contests';
import { orderIds } from '../trade/firstDay/orders';
import { payRewardIfDue } from '../trade/steps/contests';
import { cancelOrder } from '../trade/steps/orders';

const rooms = withRooms();
const { approved, busy } = leaderPhones;

/**
 * Asking for details also pays a reward that has fallen due, so this call can change the ledger.
 */
async function detailsFor(phone: string, contest_id: number): Promise<ContestDetailsResponse> {
  const api = await rooms.as(phone);
  return (await api.get('/pl-contest/leader/contest', { params: { contest_id } })).data;
}

// The slab index is -1 when no level was reached and 0 for the first slab. A contest still running
// has an empty performance.
test.each([
  ['paid', { performance: 'GOOD', payout_done: true, payout_amount: 250, current_slab_index: 1 }],
  ['good', { performance: 'GOOD', payout_done: false, payout_amount: 200 }],
  ['excellent', { performance: 'EXCELLENT', payout_done: false, payout_amount: 750 }],
  ['withoutLevel', { performance: 'BAD', payout_amount: 0, current_slab_index: -1 }],
  ['live', { performance: '', ordered_cx: 3, total_cx: 13, current_slab_index: 0 }],
  ['viewOnly', { can_only_view: true, total_cx: 0 }],
] as const)('the first day has a contest that is %s', async (name, details) => {
  expect(await detailsFor(approved, contestIds[name])).toMatchObject(details);
});

test('a result is seen by each leader alone, and an unknown contest is refused', async () => {
  const api = await rooms.as(approved);
  const see = (contestId: unknown) =>
    api.post('/pl-contest/leader/contest-result-viewed', { contestId });
  // The id goes in as text while the contest holds a number, so this also covers the comparison as
  // text.
  await see(String(contestIds.good));
  expect((await detailsFor(approved, contestIds.good)).contest_result_viewed).toBe(true);
  expect((await detailsFor(busy, contestIds.good)).contest_result_viewed).toBe(false);
  // No contest has the id 0, so the call must be refused.
  expect((await see(0)).status).toBe(400);
});

function contestIn(ledger: Ledger, id: number) {
  const contest = ledger.open(contests).find((one) => one.id === id);
  if (!contest) throw new Error(`There is no contest ${id}.`);
  return contest;
}

test('a cancelled order no longer counts', () => {
  const ledger = new Ledger();
  const order = ledger.open(orders).find(({ id }) => id === orderIds.placed);
  if (order) cancelOrder(ledger, order, 'By mistake');
  // The live contest starts with three customers who have ordered, so one cancellation leaves two.
  // Had the order not been found, the count would stay at three and the test would fail.
  expect(standingIn(ledger, approved, contestIn(ledger, contestIds.live)).ordered).toHaveLength(2);
});

test('a reward reaches the wallet on its day, and once', () => {
  const ledger = new Ledger();
  const contest = contestIn(ledger, contestIds.excellent);
  const before = withdrawableOf(ledger, approved);
  payRewardIfDue(ledger, contest, approved);
  // The payout time still lies ahead, so the first call must pay nothing.
  expect(withdrawableOf(ledger, approved)).toBe(before);

  // The contest is the ledger's own record, and moving its payout time into the past makes the
  // reward due.
  contest.paysAt = daysAgo(0.1);
  payRewardIfDue(ledger, contest, approved);
  // The repeat must add nothing: the balance rises by 750 and not by 1500.
  payRewardIfDue(ledger, contest, approved);
  // Comparing closely and not exactly allows for rounding in sums of decimals.
  expect(withdrawableOf(ledger, approved)).toBeCloseTo(before + 750);
});
