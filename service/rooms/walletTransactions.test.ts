/*
 * Checks that the wallet's lists agree with one another: the lists by type against the summary and
 * the whole passbook, and the filter by ids against a single row and a second leader. Both tests
 * go through `ask`, which calls the routes as a signed-in leader.
 */
import type { WalletTransaction } from '../../src/api/records/wallet';
import { withRooms } from '../../testing/rooms';
import { dayFromToday } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const rooms = withRooms();

async function ask(path: string, query: object, phone: string = leaderPhones.approved) {
  // The wide dates and the high limit are there to fetch everything in one page. `query` is spread
  // last, so a test can override them.
  const params = { fromDate: dayFromToday(-999), toDate: dayFromToday(0), limit: 999, ...query };
  return (await (await rooms.as(phone)).get(`/leader/${path}`, { params })).data;
}

test('the lists by type together are the passbook, and count as the summary does', async () => {
  // Sorted because the lists arrive grouped by type while the passbook is not.
  const ids = (rows: WalletTransaction[]) => rows.map(({ id }) => id).sort();
  const listed = [];
  for (const row of (await ask('wallet-summary', {})).summary) {
    const { summary, data } = await ask('wallet-transaction-by-type', { type: row.key });
    // The whole summary row must match, and its count must equal the number of rows listed.
    expect([summary, data.length]).toEqual([[row], row.count]);
    listed.push(...data);
  }
  expect(ids(listed)).toEqual(ids((await ask('all-wallet-transactions', {})).data));
});

test("ids narrow the passbook, and show nobody another leader's rows", async () => {
  // Takes the fourth row, so a filter that merely returned the first row would fail.
  const [row] = (await ask('all-wallet-transactions', { limit: 1, offset: 3 })).data;
  const query = { wt_ids: row.id };
  expect(await ask('all-wallet-transactions', query)).toEqual({ count: 1, data: [row] });
  // For another leader the id is simply not found: an empty list, not an error.
  expect(await ask('all-wallet-transactions', query, leaderPhones.busy)).toEqual({
    count: 0,
    data: [],
  });
});
