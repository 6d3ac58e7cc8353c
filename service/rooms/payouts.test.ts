/*
 * Checks the wallet through its HTTP routes: the summaries by period, withdrawals from the wallet
 * and from the plan, and the codes that protect changes to payout accounts. Each test signs in as
 * one of the first-day leaders and compares replies. Where a refusal must leave no trace, the test
 * also looks at the service's own books or its SMS outbox.
 */
import { withRooms } from '../../testing/rooms';
import { dayFromToday } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { payoutAccountIds } from '../trade/payoutAccounts';

const rooms = withRooms();
type Api = Awaited<ReturnType<typeof rooms.as>>;

/**
 * A complete bank payee that passes the field checks. The tests spread it and override single
 * fields to cause one fault at a time.
 */
const BANK = {
  account_type: 'bank_account',
  account_number: '123456789012',
  ifsc: 'NAGR0000001',
  name: 'Sunita',
};

/**
 * The period runs from the given number of days ago up to today, so 0 means today alone.
 */
const summaryOf = async (api: Api, days: number) =>
  (
    await api.get('/leader/wallet-summary', {
      params: { fromDate: dayFromToday(-days), toDate: dayFromToday(0) },
    })
  ).data;

/**
 * Requests a code for the change and reads it back from the service, as the leader would from the
 * SMS.
 */
async function codeFor(api: Api, change: object) {
  await api.post('/leader/wallet/get-otp', change);
  return rooms.remote().lastCode();
}

test('the balance is the same in every period, and all types together come to it', async () => {
  const api = await rooms.as(leaderPhones.approved);
  const [today, ever] = [await summaryOf(api, 0), await summaryOf(api, 999)];
  // Entries of the summary hold positive values, so withdrawals have to be subtracted. Sales of
  // 500 and withdrawals of 200 would come to 300.
  const net = ever.summary.reduce(
    (sum: number, { key, value }: { key: string; value: number }) =>
      sum + (key === 'withdrawal' ? -value : value),
    0,
  );

  expect(today.totals.balance).toBe(ever.totals.balance);
  // Sales do depend on the period. This shows that the two summaries really cover different days,
  // so the equal balances above mean something.
  expect(today.totals.total_sales).toBeLessThan(ever.totals.total_sales);
  // Compared approximately, because adding decimal amounts can leave a tiny rounding error.
  expect(net).toBeCloseTo(ever.totals.balance);
});

test('a new leader has nothing, in the default period', async () => {
  const api = await rooms.as(leaderPhones.verifiedByCall, { language: 'en' });
  const { filters } = (await api.get('/leader/wallet-metadata')).data;

  // The default filter from the metadata is sent back unchanged as the query, so the test also
  // proves that the two routes agree on its form.
  expect((await api.get('/leader/wallet-summary', { params: filters.default })).data).toMatchObject(
    {
      totals: { balance: 0, total_sales: 0, total_commission: 0 },
      appliedFilter: '"Last 30 days" summary',
    },
  );
  expect((await api.get('/leader/wallet/fund-accounts')).data).toEqual([]);
  expect((await api.get('/leader/pcfp/summary')).data).toEqual({ total_fund_balance: 0 });
});

// The same request is sent twice. The first takes the whole balance, so the second has to fail for
// want of money.
test('the whole balance can be withdrawn, once, and the plan keeps its own money', async () => {
  const api = await rooms.as(leaderPhones.approved);
  const { balance } = (await summaryOf(api, 0)).totals;
  const all = { fund_account_id: payoutAccountIds.upi, amount: balance };

  expect((await api.post('/leader/wallet/withdraw', all)).status).toBe(200);
  expect((await api.post('/leader/wallet/withdraw', all)).status).toBe(400);
  await api.post('/leader/pcfp/withdraw', { ...all, amount: '250.50' });

  expect((await summaryOf(api, 0)).totals.balance).toBe(0);
  // The plan held 1250 before: 1250 less 250.50 leaves 999.50. Emptying the wallet took nothing
  // from it.
  expect((await api.get('/leader/pcfp/summary')).data.total_fund_balance).toBe(999.5);
});

// Each row has the one fault that its first column names. "1e2" is there because JavaScript's own
// conversion would read it as 100. The last two rows ask for 10 and vary the account or the
// leader.
test.each([
  ['too little', leaderPhones.approved, payoutAccountIds.bank, '9.99'],
  ['too much', leaderPhones.approved, payoutAccountIds.bank, '9999999'],
  ['no number', leaderPhones.approved, payoutAccountIds.bank, '1e2'],
  ['wrong details', leaderPhones.approved, payoutAccountIds.wrongDetails, '10'],
  ["another leader's account", leaderPhones.busy, payoutAccountIds.bank, '10'],
])('a withdrawal checks for itself: %s', async (_fault, phone, fund_account_id, amount) => {
  const api = await rooms.as(phone);
  // The wallet book is read before the attempts and compared after both of them, to show that a
  // refused withdrawal writes no entry.
  const rows = await rooms.remote().book('wallet');

  for (const source of ['wallet', 'pcfp']) {
    const reply = await api.post(`/leader/${source}/withdraw`, { fund_account_id, amount });
    expect(reply.status).toBe(400);
  }
  expect(await rooms.remote().book('wallet')).toEqual(rows);
});

test('a code works once, and only for the change that it was sent for', async () => {
  const api = await rooms.as(leaderPhones.approved);
  const create = async (body: object) =>
    (await api.post('/leader/wallet/fund-account-v2', body)).data;
  const remove = async (body: object) =>
    (await api.post('/leader/wallet/delete-fund-account-v2', body)).data;
  const wrongCode = { error: 'INVALID_OTP' };
  const otp = await codeFor(api, { type: 'create', ...BANK });

  // The first try has no code, and the second has the right code for another account number.
  // Neither spends it, so the third try with the proper details still succeeds.
  expect(await create(BANK)).toMatchObject(wrongCode);
  expect(await create({ ...BANK, otp, account_number: '999999999' })).toMatchObject(wrongCode);
  const { id } = await create({ ...BANK, otp });
  // The code is refused here on two grounds: it has been spent, and it was sent for a creation.
  expect(await remove({ fund_account_id: id, otp })).toMatchObject(wrongCode);

  // The code request names the account by its number while the deletion names it by id; both must
  // lead to the same stored account.
  const second = await codeFor(api, { type: 'delete', account_number: BANK.account_number });
  expect(await remove({ fund_account_id: id, otp: second })).toEqual({ success: true });
  // The account is deleted by now, so the check for duplicates lets it pass and the answer is
  // about the spent code. An account still in place would give a field error instead.
  expect(await create({ ...BANK, otp })).toMatchObject(wrongCode);
  expect((await api.get('/leader/wallet/fund-accounts')).data).toHaveLength(3);
});

test('a code request names every field that is wrong, and sends no code', async () => {
  const api = await rooms.as(leaderPhones.approved);
  const { data } = await api.post('/leader/wallet/get-otp', {
    ...BANK,
    account_number: '12',
    ifsc: 'X',
  });

  // The order is that in which the faults are gathered. The name is valid, so it has no key.
  expect(Object.keys(data.errors)).toEqual(['account_number', 'ifsc']);
  expect(await rooms.remote().outbox('sms')).toEqual([]);
});
