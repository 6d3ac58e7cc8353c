import { withRooms } from '../../testing/rooms';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const rooms = withRooms();

const CREATE = '/leader/create-tl-user';
const ram = { name: 'Ram', phone_number: '9876543210' };

test('a number added twice is one customer, who is listed and has a cart', async () => {
  const api = await rooms.as(leaderPhones.approved);
  const before = (await api.get('/leader/all-customers')).data;
  const created = (await api.post(CREATE, ram)).data;
  expect((await api.post(CREATE, ram)).data).toEqual(created);
  expect((await api.get('/leader/all-customers')).data).toEqual([...before, created]);

  const change = { userId: created.user_id, skuId: '40001', quantity: 1 };
  expect((await api.post('/leader/add-to-cart', change)).data.result).toHaveLength(1);
});

test.each([{ name: ' ' }, { phone_number: '987654321' }])('%j is refused', async (fault) => {
  const api = await rooms.as(leaderPhones.approved);
  expect((await api.post(CREATE, { ...ram, ...fault })).status).toBe(400);
});
