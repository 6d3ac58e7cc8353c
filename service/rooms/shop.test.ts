import type { ShopStats, ShopUpdate } from '../../src/api/records/shop';
import type { MonthReport } from '../../src/api/shop';
import { withRooms } from '../../testing/rooms';
import { skuBySlug } from '../catalogue/shelves';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { monthOf } from '../trade/months';
import { offerIds } from '../trade/partnerOffers';

const { as } = withRooms();

const ASHA = 70001;
const FEED = '/us/my-shop/get-real-time-data-v2';

test('the first day has every block, on more than two pages', async () => {
  const leader = await as(leaderPhones.approved);
  const { data } = await leader.get<ShopUpdate[]>(`${FEED}?limit=100`);
  expect(data.length).toBeGreaterThan(20);
  for (const block of [
    { valid: false, type: 'order_placed' },
    { valid: false, expires_at: expect.any(String) },
    { valid: true, next_cb_expiry: expect.anything() },
    { coupon: expect.anything(), ordered_with_current_pl: 'false' },
    { bottomLeftLabel: expect.objectContaining({ isFirstOrder: true }) },
    { bottomLeftLabel: expect.objectContaining({ is_connected_by_pz: true }) },
  ]) {
    expect(data).toContainEqual(expect.objectContaining(block));
  }
});

test('an order shows in the feed, the day and the month, until it is cancelled', async () => {
  const leader = await as(leaderPhones.approved);
  async function look() {
    const month = `/us/sales-report/get-overall-report?aggDate=${monthOf(new Date())}-01`;
    const { data: stats } = await leader.get<ShopStats>('/us/my-shop/get-sales-overview');
    const { data: report } = await leader.get<MonthReport>(month);
    const total = Number(report.salesOverview?.totalSales);
    for (const rows of [report.customerDetails, report.productDetails, report.skuDetails]) {
      expect(rows?.reduce((sum, { sales }) => sum + Number(sales), 0)).toBeCloseTo(total, 0);
    }
    const hasOrdered = stats.orderedCustomers?.some(({ user_id }) => user_id === ASHA);
    return { day: Math.round(Number(stats.totalSales)), month: Math.round(total), hasOrdered };
  }
  const newest = async () => (await leader.get<ShopUpdate[]>(FEED)).data[0];

  const before = await look();
  const skuId = skuBySlug('kolhu-desi-ghee-500ml')?.id;
  await leader.post('/leader/add-to-cart', { userId: ASHA, skuId, quantity: 1 });
  const { order_id } = (await leader.post('/leader/create-order-2', { userId: ASHA })).data;
  await leader.post('/leader/complete-order-3', { order_id, is_cod: 'YES' });
  expect(await look()).toEqual({
    day: before.day + 304,
    month: before.month + 304,
    hasOrdered: true,
  });
  expect(await newest()).toMatchObject({ _id: `order-${order_id}`, valid: true });

  const [cancellationReason] = Object.keys((await leader.get('/leader/cancellation-reasons')).data);
  await leader.post('/leader/cancel', { orderId: order_id, cancellationReason });
  expect(await look()).toEqual(before);
  expect(await newest()).toMatchObject({ _id: `order-${order_id}`, valid: false });
});

test('an order that she only delivers for the partner programme is no news of her shop', async () => {
  const leader = await as(leaderPhones.approved);
  const before = (await leader.get<ShopUpdate[]>(FEED)).data;
  await leader.post('/leader/brown-logistics/accept', { order_id: offerIds.fresh });
  expect((await leader.get<ShopUpdate[]>(FEED)).data).toEqual(before);
});
