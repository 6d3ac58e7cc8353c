import type { CustomerCohort, TlUser, TlUserProfile } from '../../src/api/records/customer';
import type { PzoCxRequestPage } from '../../src/api/records/customerRequest';
import type { MonthReport } from '../../src/api/shop';
import { withRooms } from '../../testing/rooms';
import { daysAgo } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { monthOf } from '../trade/months';
import { offerIds } from '../trade/partnerOffers';

const rooms = withRooms();

async function as(phone: string) {
  const api = await rooms.as(phone, { language: 'en' });
  const read = async (path: string, params?: object) =>
    (await api.get(`/leader/${path}`, { params })).data;
  return {
    api,
    read,
    customers: async (params?: object): Promise<TlUser[]> =>
      (await read('customers', { limit: 50, ...params })).data,
    requests: async (lastKey: unknown = {}): Promise<PzoCxRequestPage> =>
      (await api.post('/leader/get-pzocx-near-pl-v3', { lastKey })).data,
  };
}

test('every customer is in one segment, and a new leader has four empty ones', async () => {
  const { read, customers } = await as(leaderPhones.approved);
  const cohorts: CustomerCohort[] = await read('customer-cohorts-list');
  const lists = await Promise.all(cohorts.map(({ id }) => customers({ cohort_id: id })));
  expect(lists.map(({ length }) => length)).toEqual(cohorts.map(({ num_cx }) => num_cx));
  expect(lists.filter(({ length }) => length > 0)).toHaveLength(4);
  expect(lists.flat()).toHaveLength((await customers()).length);

  const newcomer = await as(leaderPhones.verifiedByCall);
  expect(await newcomer.read('customer-cohorts-list')).toMatchObject(Array(4).fill({ num_cx: 0 }));
});

test("a profile agrees with the order list and the cart, and is only its leader's", async () => {
  const { api, read } = await as(leaderPhones.approved);
  await api.post('/leader/add-to-cart', { userId: 70001, skuId: '40001', quantity: 2 });
  const profile: TlUserProfile = await read('users-new/70001');
  expect(profile.profileDetails?.order_count).toBe(
    (await read('orders-list', { userId: 70001 })).count,
  );
  expect(profile.cartdata).toMatchObject({ items: 1, quantity: 2 });

  const other = await as(leaderPhones.busy);
  expect((await other.api.get('/leader/users-new/70001')).status).toBe(400);
  expect((await other.api.delete('/leader/delete-pl-user/70001?reason=X')).status).toBe(400);
});

test('whoever she delivers to for the partner programme has a profile, too', async () => {
  const { api, read } = await as(leaderPhones.approved);
  const order_id = offerIds.fresh;
  await api.post('/leader/brown-logistics/accept', { order_id });
  const { user_id, user_name } = await read(`order-details-v2/${order_id}`);
  expect(await read(`users-new/${user_id}`)).toMatchObject({ user_name });
});

test("each row of the month's report opens a profile, the leader's own purchases too", async () => {
  const { api, read } = await as(leaderPhones.approved);
  // She ordered the day before yesterday.
  const aggDate = `${monthOf(daysAgo(2))}-01`;
  const report = await api.get('/us/sales-report/get-overall-report', { params: { aggDate } });
  const { customerDetails }: MonthReport = report.data;
  expect(customerDetails).toContainEqual(expect.objectContaining({ userName: 'Sunita Sharma' }));
  for (const { userId, userName } of customerDetails ?? []) {
    expect(await read(`users-new/${userId}`)).toMatchObject({ user_name: userName });
  }
});

test('a deleted customer is gone from the lists and cannot be added again', async () => {
  const { api, read, customers } = await as(leaderPhones.approved);
  const remove = async () =>
    (await api.delete('/leader/delete-pl-user/70001?reason=NOT_ORDERING')).status;
  expect([await remove(), await remove()]).toEqual([200, 200]);
  expect(await customers({ search_term: 'asha' })).toEqual([]);
  expect(await read('all-customers')).not.toContainEqual(
    expect.objectContaining({ user_id: 70001 }),
  );
  const again = await api.post('/leader/create-tl-user', {
    name: 'Asha',
    phone_number: '9000000101',
  });
  expect(again.status).toBe(400);
});

test('the requests fill three sections over two pages', async () => {
  const { requests } = await as(leaderPhones.approved);
  const first = await requests();
  const second = await requests(first.lastKey);
  expect([first, second].map(({ data }) => data?.map(({ key }) => key))).toEqual([
    ['newRequests', 'allRequests'],
    ['allRequests', 'rejectedRequests'],
  ]);
  expect(second.lastKey).toBeUndefined();
});

test('the summary follows the answers, and an accept that is sent twice makes one customer', async () => {
  const { api, read, customers, requests } = await as(leaderPhones.busy);
  const before = (await customers()).length;
  const [first, ...rest] = (await requests()).data?.flatMap(({ data }) => data ?? []) ?? [];
  const accept = (request = first) => api.post('/leader/pl-jodo', { user_id: request?.user_id });

  await api.post('/leader/nahi-jodo', { user_id: first?.user_id, reject_reason: 'TOO_FAR' });
  for (const request of [...rest, ...rest]) await accept(request);
  expect(await read('pzocx-summary')).toMatchObject({
    status: 'ONLY_REJECTED_REQUESTS',
    allRequests: 0,
    rejectedRequests: 1,
  });
  await accept();
  expect(await read('pzocx-summary')).toMatchObject({ status: 'MAPPED_ALL_REQUESTS' });
  expect(await customers()).toHaveLength(before + 4);
});
