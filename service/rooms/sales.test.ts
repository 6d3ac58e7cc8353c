import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orderIds } from '../trade/firstDay/orders';
import { payableOf } from '../trade/orders';

const { as, remote } = withRooms();

const today = new Date();
const THIS_MONTH = `${today.toLocaleString('en', { month: 'long' })}, ${today.getFullYear()}`;

const totals = async (phone: string, aggDate: string) =>
  (await as(phone)).get('/us/sales-report/get-total-sales', { params: { aggDate } });

test('a delivery moves its order from this month’s pending sales to the delivered ones', async () => {
  const order = await remote().advance(orderIds.placed);
  const before = (await totals(leaderPhones.approved, THIS_MONTH)).data.salesDetails;
  for (let step = 0; step < 3; step++) await remote().advance(order.id);
  const api = await as(leaderPhones.approved);
  await api.post('/leader/mark-cx-order-as-delivered-2-single', { order_id: order.id });

  expect((await totals(leaderPhones.approved, THIS_MONTH)).data.salesDetails).toEqual({
    deliveredSales: before.deliveredSales + payableOf(order),
    pendingSales: before.pendingSales - payableOf(order),
    totalSales: before.totalSales,
  });
});

test.each([
  [leaderPhones.suspended, THIS_MONTH],
  [leaderPhones.approved, 'May, 2001'],
])('%s sold nothing in %s', async (phone, month) => {
  expect((await totals(phone, month)).data.salesDetails.totalSales).toBe(0);
});

test('a month in another form is refused', async () => {
  expect((await totals(leaderPhones.approved, '2024-05-01')).status).toBe(400);
});
