/*
 * Checks how the registration fee is ordered, paid and settled, through the HTTP routes alone. The
 * tests create an order as a leader, post the gateway's outcome to the local outbox, and then read
 * the leader's state to see whether the fee counts as paid.
 */
import type { AxiosInstance } from 'axios';

import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const { as, local } = withRooms();

const order = (leader: AxiosInstance) =>
  leader.post('/leader/create-custom-order', { sku_type: 'LEADER_PAYMENT' });
const complete = (leader: AxiosInstance, order_id: string, is_cod = 'NO') =>
  leader.post('/leader/complete-custom-order', { order_id, is_cod });
/**
 * Plays the gateway's part: the outcome has to be posted before the completion, which only looks
 * at what is already known.
 */
const gatewayReports = (order_id: string, status: string) =>
  local().post('/outbox', { kind: 'payment', order_id, status });
/**
 * Reads the state afresh from the service, so the tests see what was saved and not just what a
 * call answered.
 */
const stateOf = async (leader: AxiosInstance) => (await leader.get('/leader/me')).data.leader_state;

// The two cod_initiated rows differ only in is_cod: that outcome alone does not settle the fee.
test.each([
  ['success', 'NO', 200, 'PAYMENT_DONE'],
  ['cod_initiated', 'YES', 200, 'PAYMENT_DONE'],
  ['cod_initiated', 'NO', 400, 'PAYMENT_PENDING'],
  ['authorizing', 'NO', 400, 'PAYMENT_PENDING'],
])(
  'gateway "%s" with is_cod %s answers %i and leaves %s',
  async (outcome, isCod, status, state) => {
    // The refused rows expect PAYMENT_PENDING, so a row relies on starting with the fee unpaid,
    // whatever the row before it did.
    const leader = await as(leaderPhones.feePending);
    const { order_id, juspayProcessPayload } = (await order(leader)).data;
    await gatewayReports(juspayProcessPayload.order_id, outcome);

    expect((await complete(leader, order_id, isCod)).status).toBe(status);
    expect(await stateOf(leader)).toBe(state);
  },
);

test('a completion may be repeated, but settles the fee only once and only for its owner', async () => {
  const leader = await as(leaderPhones.feePending);
  const { order_id } = (await order(leader)).data;
  await gatewayReports(order_id, 'success');
  // The order is paid by now, so this 400 can only come from asking for another leader's order.
  expect((await complete(await as(leaderPhones.feeRefunded), order_id)).status).toBe(400);

  await complete(leader, order_id);
  // With the fee settled, a new fee order is refused.
  expect((await order(leader)).status).toBe(400);

  // Moves the leader on to another state by hand. Repeating the old completion must answer 200 and
  // still not set her back to PAYMENT_DONE.
  await as(leaderPhones.feePending, { leader_state: 'PAYMENT_REFUNDED' });
  expect((await complete(leader, order_id)).status).toBe(200);
  expect(await stateOf(leader)).toBe('PAYMENT_REFUNDED');
});

test('a payment that was never completed counts when the fee is next asked for', async () => {
  const leader = await as(leaderPhones.feePending);
  const details = async () => (await leader.post('/leader/get-leader-payment-details')).data;
  const { order_id } = (await order(leader)).data;
  // Asking before the payment shows that an open order alone does not trigger a refresh.
  expect((await details()).refresh).toBe(false);

  await gatewayReports(order_id, 'success');
  // No completion was posted: asking for the details settles the paid order by itself.
  expect((await details()).refresh).toBe(true);
  expect(await stateOf(leader)).toBe('PAYMENT_DONE');
});
