import type { AxiosInstance } from 'axios';

import type { RvpOrderItem } from '../../src/api/records/orderDetails';
import type { ReturnRequest } from '../../src/api/records/returns';
import { withRooms } from '../../testing/rooms';
import { dayFromToday } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orderIds } from '../trade/firstDay/orders';
import { returnIds } from '../trade/firstDay/returns';

const rooms = withRooms();
let api: AxiosInstance;
beforeEach(async () => {
  api = await rooms.as(leaderPhones.approved, { language: 'en' });
});

const product = async (orderId = orderIds.returnable): Promise<RvpOrderItem> =>
  (await api.get(`/leader/rvp/order-v2/${orderId}`)).data.items[0];

const rows = async (searchTerm?: number): Promise<ReturnRequest[]> =>
  (await api.get('/leader/rvp/get-returns-v2', { params: { searchTerm, limit: 50 } })).data.data;

async function submit(fields: object = {}, orderId?: number) {
  const { order_id, order_item_id } = await product(orderId);
  const ticket = { quantity: 1, request_type: 'REFUND', return_reason: 'NOT_WANTED' };
  return api.post('/leader/rvp/submit', { order_id, order_item_id, ...ticket, ...fields });
}

const schedule = (return_req_id: unknown, ahead: number) =>
  api.post('/leader/rvp/schedule', { return_req_id, scheduled_date: dayFromToday(ahead) });

test('a ticket becomes one row, which takes a pickup day; its cancel gives the button back', async () => {
  await submit();
  const { return_req_id } = (await submit()).data;
  expect(await product()).toMatchObject({ enable_return: false, options: [] });
  await schedule(return_req_id, 1);
  expect(await rows(orderIds.returnable)).toMatchObject([
    { return_req_id, enable_cancel: true, pickup_date_text: expect.stringContaining('Tomorrow') },
  ]);

  await api.post('/leader/rvp/cancel-v2', { return_req_id });
  expect((await product()).enable_return).toBe(true);
  expect((await schedule(return_req_id, 1)).status).toBe(400);
});

test.each([
  ['without its photo', { return_reason: 'DAMAGED' }],
  ['without its comment', { return_reason: 'OTHER', user_comment: ' ' }],
  ['with a reason of the other type', { request_type: 'REPLACE' }],
  ['for too many', { quantity: 99 }],
  ['for a day gone by', { scheduled_date: dayFromToday(-1) }],
  ['for another product', { order_item_id: 0 }],
  ['after the window', {}, orderIds.closedWindow],
])('a ticket %s books nothing', async (_fault, fields, orderId = undefined) => {
  const before = await rows();
  expect((await submit(fields, orderId)).status).toBe(400);
  expect(await rows()).toEqual(before);
});

test('a return that needs the customer’s code offers no cancel', async () => {
  const cancellable = (await rows()).filter((row) => row.enable_cancel);
  expect(cancellable.map((row) => row.return_req_id)).toEqual([
    returnIds.whole,
    returnIds.replacementAhead,
    returnIds.toPickUpPrepaid,
    returnIds.toPickUp,
  ]);
});

test('the plain form books with a description alone', async () => {
  const { order_id: orderId, order_item_id: itemId } = await product();
  await api.post('/leader/request-replace-order-item', { orderId, itemId, description: 'Torn' });
  expect(await rows(orderIds.returnable)).toMatchObject([
    { request_type: 'REPLACE', return_reason: 'OTHER' },
  ]);
});
