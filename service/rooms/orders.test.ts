/*
 * Exercises the order routes as a signed-in leader: listing, details, tracking, cancelling,
 * refusals and custom orders. The small helpers read through the shared `api` variable at the
 * moment they are called, so a test that reassigns it makes them speak for another leader. The
 * tests that change an order post first and then read it back through several routes, which checks
 * that the different views of one order agree.
 */
import type { AxiosInstance } from 'axios';

import type { Order } from '../../src/api/records/order';
import type { RvpOrderItem } from '../../src/api/records/orderDetails';
import type { OrderStateDetail } from '../../src/api/records/orderStates';
import { withRooms } from '../../testing/rooms';
import { dayFromToday } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orderIds } from '../trade/firstDay/orders';

const rooms = withRooms();
let api: AxiosInstance;
// The client is made anew for each test because one test replaces it with another leader's.
// English is chosen since the expectations compare English texts such as 'Delivered'.
beforeEach(async () => {
  api = await rooms.as(leaderPhones.approved, { language: 'en' });
});

const read = async (path: string, params?: object) => (await api.get(path, { params })).data;
const list = (params: object): Promise<{ orders: Order[]; count: number }> =>
  read('/leader/orders-list', params);
const details = (id: number) => read(`/leader/order-details-v2/${id}`);
const returnData = (id: number) => read(`/leader/rvp/order-v2/${id}`);

/**
 * Flattens the info boxes of all tracking states into one list. A state without info adds nothing,
 * so an order with no box at all gives [].
 */
async function boxes(order_id: number) {
  const reply = await read('/leader/v4/order-states', { order_id });
  return (reply.order_state_details as OrderStateDetail[]).flatMap(({ info }) => info ?? []);
}

/**
 * Reads one order's status in three places, in this order: its row in the list, the first item
 * list of its details, and the last tracking state. The row is found by searching for the id,
 * which matches part of a buyer's name, phone or child id, and the first hit is taken.
 */
async function statuses(order_id: number) {
  const { order_state_details } = await read('/leader/v4/order-states', { order_id });
  return [
    (await list({ searchTerm: order_id })).orders[0]?.order_status,
    (await details(order_id)).itemLists[0].item_list_status,
    order_state_details.at(-1).status_message.data,
  ];
}

test('pages follow each other, and the filters narrow the count too', async () => {
  const all = await list({ limit: 20 });
  // Rows 10 to 19 are fetched twice, as the second half of a page of 20 and as a page of their
  // own, so a gap or an overlap between pages would show.
  expect((await list({ offset: 10, limit: 10 })).orders).toEqual(all.orders.slice(10));
  // The row's date is expected with two spaces in front of it.
  expect(all.orders[0]?.created_at).toMatch(/^ {2}\d\d\/\d\d\/\d\d$/);

  // The term has spaces around it and a small first letter, yet it must find the same orders as
  // the buyer's id 70001 does below.
  const asha = await list({ searchTerm: ' asha ' });
  expect(asha.count).toBeLessThan(all.count);
  expect(await list({ userId: 70001 })).toEqual(asha);
  // The filters add up: of this buyer's orders, only one has a child to be delivered today.
  expect(await list({ userId: 70001, date: dayFromToday(0) })).toMatchObject({
    count: 1,
    orders: [{ order_id: String(orderIds.toDeliver) }],
  });
  // The count is bounded on both sides, so a filter that lets nothing through fails, and so does
  // one that lets ten orders or more through.
  const duringLeave = await list({ vacationMode: true });
  expect(duringLeave.count).toBeGreaterThan(0);
  expect(duringLeave.count).toBeLessThan(10);
});

test('another leader sees none of these orders', async () => {
  api = await rooms.as(leaderPhones.verifiedByCall);
  // An empty list is a normal answer, whereas naming somebody else's order by its id is refused
  // with 400.
  expect(await list({})).toEqual({ orders: [], count: 0 });
  expect((await api.get(`/leader/order-details-v2/${orderIds.placed}`)).status).toBe(400);
  // This is the custom order that its own leader cancels with success in the last test, so the
  // refusal here comes from who is asking and not from the order's state.
  const custom = { juspay_order_id: '470002' };
  expect((await api.post('/leader/cancel-leader-custom-sku-order', custom)).status).toBe(400);
});

test.each([
  ['placed', true, 'Cancelled'],
  ['atHub', false, 'At the hub'],
] as const)('cancelling the %s order, twice, answers %s', async (name, cancelled, status) => {
  const orderId = orderIds[name];
  const cancel = () => api.post('/leader/cancel', { orderId, cancellationReason: 'OTHER' });
  // `cancellable` is true in both rows of the table, so it tells that the leader may ask, not that
  // the order will end up cancelled.
  expect((await details(orderId)).cancellable).toBe(true);

  // The entries of an array are evaluated from left to right, so the second request starts after
  // the first was answered. Repeating it must give the same reply.
  expect([(await cancel()).data, (await cancel()).data]).toEqual([{ cancelled }, { cancelled }]);
  expect((await statuses(orderId)).slice(0, 2)).toEqual([status, status]);
  // The commission must be zero for the cancelled order and anything but zero for the one that
  // stayed at the hub.
  expect((await details(orderId)).total_commission === 0).toBe(cancelled);
});

test('a delivery shows in row, details and tracking, and opens the returns', async () => {
  const order_id = orderIds.toDeliver;
  const returnable = async () =>
    (await returnData(order_id)).items.map((entry: RvpOrderItem) => entry.enable_return);
  // Comparing sets demands at least one item and the same flag on all of them; an empty list of
  // items would fail here.
  expect(new Set(await returnable())).toEqual(new Set([false]));
  expect(await boxes(order_id)).toContainEqual({ is_actionable: true, action: 'submit' });

  await api.post('/leader/mark-cx-order-as-delivered-2-single', { order_id });

  expect(await statuses(order_id)).toEqual(['Delivered', 'Delivered', 'Delivered']);
  expect(new Set(await returnable())).toEqual(new Set([true]));
  expect((await returnData(order_id)).cx_delivery).toBeNull();
  expect(await boxes(order_id)).toEqual([]);
});

test.each([
  [true, 'With you'],
  [false, 'Refused'],
])('a refusal reported with redispatch %s leaves the order "%s"', async (again, status) => {
  const report = { order_id: orderIds.refused, reason: 'No cash', requested_redispatch: again };
  // The same report is sent twice, and the second must be accepted too. The status is read only
  // after both, so a repetition that changed the outcome would be noticed.
  await api.post('/leader/v2/report-rto', report);
  expect((await api.post('/leader/v2/report-rto', report)).status).toBe(200);

  expect((await statuses(orderIds.refused))[0]).toBe(status);
  expect((await boxes(orderIds.refused)).some(({ modal }) => modal)).toBe(false);
});

test('a refusal that needs the code can be neither withdrawn nor sent out again', async () => {
  const { refused, refusedWithCode } = orderIds;
  expect((await details(refused)).cx_rto_details.is_cancellable).toBe(true);
  expect((await details(refusedWithCode)).cx_rto_details.is_cancellable).toBe(false);
  // `toMatchObject` compares the lengths of arrays, so there must be exactly one box with exactly
  // one button, and that button asks for no redispatch.
  expect(await boxes(refusedWithCode)).toMatchObject([
    { modal: { buttons: [{ requested_redispatch: false }] } },
  ]);
});

test('only a paid custom order can be cancelled', async () => {
  const cancel = async (juspay_order_id: string) =>
    (await api.post('/leader/cancel-leader-custom-sku-order', { juspay_order_id })).status;
  expect([await cancel('470002'), await cancel('470001')]).toEqual([200, 400]);

  const { data } = await api.post('/leader/get-leader-custom-sku-orders', { limit: 10, offset: 0 });
  // The list runs from the book's last entry to its first, so 470002, just cancelled, stands
  // before 470001, whose delivered state explains the 400 above.
  expect(data.skus).toMatchObject([{ order_status: 'CANCELLED' }, { order_status: 'DELIVERED' }]);
});
