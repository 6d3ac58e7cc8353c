import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const { as } = withRooms();

const today = new Date();
const THIS_MONTH = `${today.toLocaleString('en', { month: 'long' })}, ${today.getFullYear()}`;

const totals = async (phone: string, aggDate: string) =>
  (await as(phone)).get('/us/sales-report/get-total-sales', { params: { aggDate } });

test('open deliveries are this month’s pending sales', async () => {
  const { salesDetails } = (await totals(leaderPhones.approved, THIS_MONTH)).data;
  expect(salesDetails.pendingSales).toBe(342 + 618.5 + 249);
  expect(salesDetails.totalSales).toBeCloseTo(
    salesDetails.deliveredSales + salesDetails.pendingSales,
  );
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
