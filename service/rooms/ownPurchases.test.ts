/*
 * Takes two purchases through the same course: create the order, record a payment for it, then
 * confirm. Confirming is tried before the payment, when it must be refused, and twice after it,
 * when both calls succeed but the effect may come only once.
 */
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const { as, remote } = withRooms();

/**
 * Reports the payment through `remote()` and not through the leader's client; until this has run,
 * completing the order is refused.
 */
const payAtGateway = (order_id: number) =>
  remote().record({ kind: 'payment', order_id, status: 'success' });

test('a supply is booked once, for its buyer only, and only when it is paid', async () => {
  const leader = await as(leaderPhones.verifiedByCall);
  const create = (total_quantity: number) =>
    leader.post('/leader/create-custom-order', { sku_id: '9001', total_quantity });
  // Three is more than this supply allows, while two, on the next line, is accepted.
  expect((await create(3)).status).toBe(400);
  const { order_id, juspayProcessPayload } = (await create(2)).data;
  // The amount is price times quantity: 2 × 199 = 398.
  expect(juspayProcessPayload.amount).toBe(398);

  const complete = async (who = leader) =>
    (await who.post('/leader/complete-custom-order', { order_id, is_cod: 'NO' })).status;
  expect(await complete()).toBe(400);
  await payAtGateway(order_id);
  // The order is paid for by now, so this refusal can only be due to the wrong leader asking.
  expect(await complete(await as(leaderPhones.approved))).toBe(400);
  expect([await complete(), await complete()]).toEqual([200, 200]);
  const { data } = await leader.post('/leader/get-leader-custom-sku-orders', {});
  expect(data.skus).toHaveLength(1);
});

test('a confirmed payment lowers the amount due once', async () => {
  const leader = await as(leaderPhones.approved);
  const create = (amount: string) => leader.post('/db/make-online-payment', { amount });
  // The last of these is a hundredth more than the 1240 that is due; the others are empty, not
  // above zero or not written as a plain number.
  for (const odd of ['', '0', '-5', 'ten', '1e2', '1240.01']) {
    expect((await create(odd)).status).toBe(400);
  }

  const { order_id } = (await create('240')).data;
  const confirm = async () =>
    (await leader.post('/db/confirm-online-payment', { order_id })).status;
  expect(await confirm()).toBe(400);
  await payAtGateway(order_id);
  expect([await confirm(), await confirm()]).toEqual([200, 200]);
  // 1240 − 240 = 1000. Had the second confirmation counted too, 760 would be left.
  expect((await leader.get('/db/request-online-payment')).data).toEqual({ amount: 1000 });
});
