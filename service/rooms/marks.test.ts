/*
 * Follows deliveries, pickups, refunds and cancellations through the marking routes, with and
 * without the customer's code. Requests go out as a leader, while `remote` reads the books behind
 * the replies and moves an order on, so the tests compare what was answered with what was stored.
 * They count on fresh data each time: the return `toPickUp`, for one, is picked up in two of them.
 */
import type { RrdPage } from '../../src/api/records/delivery';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { FIRST_CODE, orderIds } from '../trade/firstDay/orders';
import { returnIds } from '../trade/firstDay/returns';

const { as, remote } = withRooms();

const DELIVER = '/leader/mark-cx-order-as-delivered-2-single';
const CANCEL = '/leader/rvp/cancel-v2';

const stateOf = async (id: number) =>
  (await remote().book('orders')).find((order) => order.id === id)?.state;

// The second row cancels a return but watches the order it belongs to, which goes from `returned`
// back to `withLeader`. Its id is sent as text, while other tests send a number, so both forms
// have to work.
test.each([
  [DELIVER, { order_id: orderIds.needsCode }, orderIds.needsCode, 'withLeader', 'delivered'],
  [
    CANCEL,
    { return_req_id: String(returnIds.wholeWithCode), type: 'cx_rto' },
    orderIds.refusedWithCode,
    'returned',
    'withLeader',
  ],
])('%s asks for the customer’s code until it is right', async (path, body, id, before, after) => {
  const leader = await as(leaderPhones.approved);
  // A missing code and a wrong one get the same answer: 412, with what the app needs to ask for
  // the code.
  for (const otp of [undefined, '0000']) {
    expect(await leader.post(path, { ...body, otp })).toMatchObject({
      status: 412,
      data: { error: 'OTP_VERIFICATION_FAILED', otpLength: 4, otpText: expect.any(String) },
    });
  }
  // Two failed attempts must leave the order as it was.
  expect(await stateOf(id)).toBe(before);

  const { data } = await leader.post(path, { ...body, otp: FIRST_CODE });
  expect(data.toastMessage).toBeTruthy();
  expect(await stateOf(id)).toBe(after);
});

// These fail with 400 and not 412: the order or return itself is the wrong one, so no code could
// help.
test.each([
  ['another leader’s order', leaderPhones.busy, DELIVER, { order_id: orderIds.toDeliver }],
  ['another leader’s return', leaderPhones.busy, CANCEL, { return_req_id: returnIds.toPickUp }],
  ['an order on its way', leaderPhones.approved, DELIVER, { order_id: orderIds.onTheWay }],
  ['a picked-up return', leaderPhones.approved, CANCEL, { return_req_id: returnIds.toRefund }],
  ['no order at all', leaderPhones.approved, DELIVER, {}],
])('%s is refused', async (_what, phone, path, body) => {
  expect((await (await as(phone)).post(path, body)).status).toBe(400);
});

const PICK_UP = '/leader/rvp/mark-picked-from-cx';
const REFUND = '/leader/mark-refunded-to-cx';
/**
 * Turns the path of a mark into that of its undoing: `/leader/rvp/mark-picked-from-cx` becomes
 * `/leader/rvp/unmark-picked-from-cx`.
 */
const undone = (path: string) => path.replace('/mark-', '/unmark-');

const returnNumbered = async (id: number) =>
  (await remote().book('returns')).find((one) => one.id === id);

test.each([
  [PICK_UP, returnIds.toPickUpWithCode, 'requested', 'pickedUp'],
  [REFUND, returnIds.toRefundWithCode, 'pickedUp', 'refunded'],
])('%s needs the right code, and is undone without one', async (path, id, before, after) => {
  const leader = await as(leaderPhones.approved);
  for (const otp of [undefined, '0000']) {
    expect((await leader.post(`${path}/${id}`, { otp })).status).toBe(412);
  }
  expect((await leader.post(`${path}/${id}`, { otp: FIRST_CODE })).data.toastMessage).toBeTruthy();
  expect(await returnNumbered(id)).toMatchObject({ state: after });
  // The empty body shows that undoing asks for no code, even where the mark needed one.
  expect((await leader.post(`${undone(path)}/${id}`, {})).data.toastMessage).toBeTruthy();
  expect(await returnNumbered(id)).toMatchObject({ state: before });
});

test('a picked-up cash return opens its refund, which names its row in the wallet', async () => {
  const leader = await as(leaderPhones.approved);
  await leader.post(`${PICK_UP}/${returnIds.toPickUp}`, {});
  const page: RrdPage = (await leader.get('/leader/my-deliveries-v2/refunds')).data;
  const refund = page.customers
    ?.flatMap(({ refunds }) => refunds ?? [])
    .find(({ return_req_id }) => return_req_id === returnIds.toPickUp);
  // If the refund is not on the page, its `wt_id` is undefined, no row is found and the
  // expectation below fails, so the optional chaining hides nothing.
  const row = (await remote().book('wallet')).find(({ id }) => id === refund?.wt_id);
  expect(row).toMatchObject({ type: 'refund-credit', amount: refund?.amount });
});

test('what is due at a door stays one sum until all is marked', async () => {
  const leader = await as(leaderPhones.approved);
  // Looks for the customer by the order and not by section, since marking may move them from one
  // section to another.
  const due = async () => {
    const page: RrdPage = (await leader.get('/leader/my-deliveries-v2/deliveries-pickups')).data;
    return [page.delayedCustomers, page.customers, page.completedCustomers]
      .flatMap((section) => section ?? [])
      .find(({ delivery }) => delivery?.some(({ order_id }) => order_id === orderIds.toDeliver))
      ?.pay_by_cx;
  };
  // One sum is taken before the first mark and one after each of the five, which makes six.
  // Pickups come before their refunds, as a return has to be picked up first. The sum stays at
  // 816.5 through four marks and falls to 0 with the last.
  const sums = [await due()];
  for (const [path, body] of [
    [DELIVER, { order_id: orderIds.toDeliver }],
    [`${PICK_UP}/${returnIds.toPickUp}`, {}],
    [`${PICK_UP}/${returnIds.toPickUpWithCode}`, { otp: FIRST_CODE }],
    [`${REFUND}/${returnIds.toPickUp}`, {}],
    [`${REFUND}/${returnIds.toPickUpWithCode}`, { otp: FIRST_CODE }],
  ] as const) {
    await leader.post(path, body);
    sums.push(await due());
  }
  expect(sums).toEqual([816.5, 816.5, 816.5, 816.5, 816.5, 0]);
});

test('an unmarked delivery waits at the door again', async () => {
  const leader = await as(leaderPhones.approved);
  // The order starts out as delivered, so this undoes a mark that the test did not make itself.
  await leader.post(undone(DELIVER), { order_id: orderIds.deliveredToday });
  expect(await stateOf(orderIds.deliveredToday)).toBe('withLeader');
});

test('once the driver has taken a refused order back, its refusal stands', async () => {
  // Moves the order on as the driver would, which settles its return as refunded. From then on
  // even the right code cannot cancel the return.
  await remote().advance(orderIds.refusedWithCode);
  expect(await returnNumbered(returnIds.wholeWithCode)).toMatchObject({ state: 'refunded' });
  const leader = await as(leaderPhones.approved);
  const cancel = { return_req_id: returnIds.wholeWithCode, otp: FIRST_CODE };
  expect((await leader.post(CANCEL, cancel)).status).toBe(400);
});

test('a new leader has no work at any door', async () => {
  const leader = await as('9876543210');
  const ask = async (what: string) => (await leader.get(`/leader/my-deliveries-v2/${what}`)).data;
  // Without work the overview has a null status, and the list of customers is empty but present.
  expect(await ask('overview')).toMatchObject({ status: null });
  expect(await ask('deliveries-pickups')).toMatchObject({ customers: [] });
});
