import type {
  DailyDeliveriesOverview,
  DayDeliveries,
  DayReturns,
  DeliveriesListPage,
  DeliveryDaySummary,
} from '../../src/api/records/deliveryDay';
import { withRooms } from '../../testing/rooms';
import { dayFromToday } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { orderIds } from '../trade/firstDay/orders';
import { FIRST_LEAVE } from '../trade/leave';
import { offerIds } from '../trade/partnerOffers';

const rooms = withRooms();

async function as(phone: string) {
  const api = await rooms.as(phone);
  const read = async <Body>(path: string, params?: object): Promise<Body> =>
    (await api.get(`/leader/${path}`, { params })).data;
  return {
    read,
    write: (path: string, body: object) => api.post(`/leader/${path}`, body),
    day: (date = dayFromToday(0)) =>
      read<DayDeliveries>('daily-deliveries/daily-deliveries', { date }),
    week: (dataType: string) => read<DeliveryDaySummary[]>('daily-deliveries/group', { dataType }),
    list: (params?: object) => read<DeliveriesListPage>('deliveries-list', params),
  };
}

test('one hub is done and one on the way, a leave lies ahead, and something was not taken', async () => {
  const { read, week } = await as(leaderPhones.approved);
  const today = await read<DailyDeliveriesOverview>('daily-deliveries/overview');
  expect(today.spokeDetails).toMatchObject([
    { deliveryDetails: { state: 'Delivered' }, returnDetails: { state: 'Return' } },
    { deliveryDetails: { state: 'Delivery' }, deliveryBoyInfo: { status: 'ON_THE_WAY' } },
  ]);
  expect((await week('FUTURE')).filter(({ state }) => state === 'Vacationing')).toMatchObject([
    { date: dayFromToday(FIRST_LEAVE.ahead) },
  ]);
  const past = await week('PAST');
  expect(past.some((day) => day.deliveryDetails?.usersUnableToDeliver)).toBe(true);
  expect(past.some((day) => day.returnDetails?.itemsNotReturned)).toBe(true);
});

test("every day's cards agree with its lists", async () => {
  const { read, day, week } = await as(leaderPhones.approved);
  const total = (figures?: object | null) =>
    Object.values(figures ?? {}).reduce((sum: number, figure) => sum + Number(figure), 0);

  for (const { date, ...cards } of [...(await week('FUTURE')), ...(await week('PAST'))]) {
    const { ordersCount, amount } = await day(date ?? '');
    const { returnsCount } = await read<DayReturns>('daily-deliveries/daily-returns', { date });
    expect(total(ordersCount)).toBe(cards.deliveryDetails?.noOfOrders ?? 0);
    const cash = date && date > dayFromToday(0) ? amount?.toPay : amount?.paid;
    expect(cards.deliveryDetails?.totalPayableAmount ?? 0).toBe(cash);
    expect(total(returnsCount)).toBe(cards.returnDetails?.noOfProducts ?? 0);
  }
});

test('a mark shows in every answer, and moves its cash', async () => {
  const { write, day, list } = await as(leaderPhones.approved);
  const listed = async () =>
    (await list()).orders?.find((one) => one.order_id === orderIds.toDeliver);
  const { item_ids, payable_amount } = (await listed()) ?? {};
  const hers = expect.objectContaining({ orders_list: [orderIds.toDeliver] });
  const before = await day();

  const report = (undelivered_reason: string) =>
    write('mark-cx-order-as-not-delivered', { item_ids, undelivered_reason });
  expect((await report('constructor')).status).toBe(400);
  await report('CX_HAS_NO_CASH');
  expect(await listed()).toMatchObject({ undelivered_to_cx_reason: 'CX_HAS_NO_CASH' });
  expect((await day()).usersUnableToDeliver).toContainEqual(hers);

  await write('mark-cx-order-as-delivered-2-single', { order_id: orderIds.toDeliver });
  const { usersDelivered, amount } = await day();
  expect(await listed()).toBeUndefined();
  expect(usersDelivered).toContainEqual(hers);
  expect(amount?.toPay).toBeCloseTo(Number(before.amount?.toPay) - Number(payable_amount));
  expect(amount?.paid).toBeCloseTo(Number(before.amount?.paid) + Number(payable_amount));
  expect((await report('CX_HAS_NO_CASH')).status).toBe(400);
});

test('an offer takes one answer, from its own leader, and an accepted one is a delivery', async () => {
  const { read, write, list } = await as(leaderPhones.approved);
  const answer = (type: string, order_id: number) => write(`brown-logistics/${type}`, { order_id });
  const other = await as(leaderPhones.busy);
  expect((await other.write('brown-logistics/accept', { order_id: offerIds.fresh })).status).toBe(
    400,
  );

  expect((await answer('accept', offerIds.fresh)).data).toEqual({ success: true });
  expect(await answer('reject', offerIds.fresh)).toMatchObject({
    status: 400,
    data: { error: 'ALREADY_TOOK_ACTION' },
  });
  expect(await answer('accept', offerIds.taken)).toMatchObject({
    status: 400,
    data: { error: 'ORDER_ALREADY_MAPPED' },
  });
  expect((await list()).orders).toContainEqual(
    expect.objectContaining({ order_id: offerIds.fresh }),
  );
  expect(await read('brown-logistics/config')).toMatchObject({ total_earnings: 10 });
  expect(await read('orders-list', { searchTerm: 'Farida' })).toMatchObject({ count: 0 });

  await write('mark-cx-order-as-delivered-2-single', { order_id: offerIds.fresh });
  expect(await read('brown-logistics/accepted-requests')).toMatchObject({
    to_be_delivered_orders: [],
    delivered_orders: [{ id: offerIds.fresh }],
  });
});
