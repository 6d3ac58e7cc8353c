/*
 * Checks the account, delivery and app link routes through requests, as the app would make them.
 * `as` signs a phone number in, `api` asks without signing in, and `local` and `remote` reach the
 * controls that the app itself doesn't use. The expected counts and sums rest on the records of
 * the first day, so a change to those records can break a test here.
 */
import type { RrdCustomer } from '../../src/api/records/delivery';
import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orderIds } from '../trade/firstDay/orders';

const { api, as, local, remote } = withRooms();

// The approved leader's customer is asked for twice, by the owner and by another leader, so that a
// refusal can only be due to who is asking.
test("a leader sees no other leader's customers, carts or deliveries", async () => {
  const owner = await as(leaderPhones.approved);
  const other = await as(leaderPhones.suspended);
  const [{ user_id }] = (await owner.get('/leader/all-customers')).data;
  const cart = `/leader/view-cart-light?userId=${user_id}`;

  // An empty cart of one's own is a proper answer with a total of 0, while another leader's
  // customer is refused with 400.
  expect((await owner.get(cart)).data).toEqual({ result: [], cartTotal: { total: 0 } });
  expect((await other.get(cart)).status).toBe(400);
  expect((await other.get('/leader/all-customers')).data).toEqual([]);
  // A leader without deliveries has no status at all, rather than a finished one.
  expect((await other.get('/leader/my-deliveries-v2/overview')).data.status).toBeNull();
});

test('the overview counts what the deliveries page lists', async () => {
  const leader = await as(leaderPhones.approved);
  const ask = async (what: string) => (await leader.get(`/leader/my-deliveries-v2/${what}`)).data;

  expect(await ask('overview')).toMatchObject({
    status: 'pending',
    delivery_overview: { Total: 3, Completed: 3, Delay: 1 },
    pickups_overview: { Total: 3, Completed: 1 },
  });
  const { tasksCount, customers } = await ask('deliveries-pickups');
  expect(tasksCount).toEqual({ delayedCustomers: 1, customers: 6, completedCustomers: 3 });

  // Finds a customer by the first order delivered there. A customer with pickups only may have no
  // delivery, hence the optional steps.
  const door = (id: number) =>
    customers.find(({ delivery }: RrdCustomer) => delivery?.[0]?.order_id === id);
  // An order of ₹959.5 in cash, less the two returns that are picked up at the same door.
  expect(door(orderIds.toDeliver)).toMatchObject({ pay_by_cx: 959.5 - 91 - 52 });
  // A prepaid order leaves nothing to collect at the door, whereas the cash order above comes to
  // 959.5 - 91 - 52 = 816.5.
  expect(door(orderIds.needsCode)).toMatchObject({
    pay_by_cx: 0,
    delivery: [{ payment_mode: 'PREPAID' }],
  });
});

test('a customer who signs in is sent to the own leader', async () => {
  const customer = await as('9000000111');
  expect((await customer.get('/leader/me')).data).toMatchObject({
    already_a_cx: false,
    already_a_cx_wo_order: true,
  });
  expect((await customer.get('/leader/find-my-leader')).data.leader_name).toBe('Sunita Sharma');
});

// Goes round the whole circle: deactivated, asked, approved, deactivated again.
test('a request to reopen the account is remembered until it is approved', async () => {
  const leader = await as(leaderPhones.deactivated);
  const hasAsked = async () =>
    (await leader.get('/leader/check-pl-reactivation-data')).data.data_entered;
  // Being deactivated is not yet a request, so the answer starts as false.
  expect(await hasAsked()).toBe(false);

  await leader.post('/leader/reactivate-pl-data', { reactivation_reason: 'I have time again' });
  expect(await hasAsked()).toBe(true);

  await local().post(`/leaders/${leaderPhones.deactivated}/approval`);
  expect((await leader.get('/leader/me')).data.leader_state).toBe('LEADER_APPROVED');
  // The second deactivation must drop the first request. Otherwise the leader would seem to have
  // asked again already.
  await leader.post('/leader/deactivate-leader-state', { change_reason: 'donot have time' });
  expect(await hasAsked()).toBe(false);
});

test('an app link resolves before sign-in, and a second install is a reinstall', async () => {
  const link = await api().get('/leader/v1/applinks/myOrders0001');
  expect(link.data.data).toMatchObject({ nav_screen: 'OrdersList', utm: { utm_source: 'sms' } });
  expect((await api().get('/leader/v1/applinks/unknown00000')).status).toBe(404);

  const device = { idfa: 'ad-1', user_data: { deviceid: 'moto' } };
  const open = async () => (await api().post('/applinks/open', device)).data.code;
  // Opening the app doesn't register the device. Only the INSTALL event does, so the same device
  // gets another code on the next open.
  expect(await open()).toBe('INSTALL');
  await api().post('/applinks/event', { ...device, event_name: 'INSTALL' });
  expect(await open()).toBe('REINSTALL');
  // Both opens and the event are noted, in the order in which they happened.
  expect((await remote().outbox('attribution')).map(({ name }) => name)).toEqual([
    'open',
    'INSTALL',
    'open',
  ]);
});
