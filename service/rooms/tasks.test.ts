/*
 * Tests that marking a task done is counted once wherever counts are shown, and that some tasks
 * cannot be marked. Both tests work on the abandoned-cart tasks of one leader through the helpers
 * that cartTasks returns.
 */
import type { SubTaskRecord } from '../../src/api/records/task';
import { withRooms } from '../../testing/rooms';
import { dayFromToday } from '../neighbourhood/days';
import { leaderPhones } from '../neighbourhood/leaderPhones';

const rooms = withRooms();

const TASKS = '/leader/pl-tasks';

async function cartTasks() {
  const api = await rooms.as(leaderPhones.approved);
  // Asks the server anew at each call, so a test sees the state after its latest marking.
  const rows = async (): Promise<SubTaskRecord[]> =>
    (await api.get(`${TASKS}/todays-details/abandoned-cart`)).data.data;
  const mark = (id: unknown, comment?: string) =>
    api.post(`${TASKS}/mark-task-done/abandoned-cart/${id}`, { comment });
  return { api, rows, mark };
}

test('a task that is marked twice counts once, in every count', async () => {
  const { api, rows, mark } = await cartTasks();
  const id = (await rows())[0]?.id;
  await mark(id, 'Will order later');
  // The second marking carries no comment, and the first one has to survive it.
  await mark(id);

  const get = async (path: string) => (await api.get(path)).data;
  // Today holds 11 tasks of all kinds, 3 of them carts. After two markings of one cart, doneTasks
  // is 1 in both counts.
  const [day, carts] = [
    { doneTasks: 1, totalTasks: 11 },
    { doneTasks: 1, totalTasks: 3 },
  ];
  expect((await rows())[0]).toMatchObject({ comment: 'Will order later' });
  expect((await get('/leader/setup-3')).todayDailyTasks).toMatchObject({
    ...day,
    'abandoned-cart': carts,
  });
  expect((await get(`${TASKS}/todays-tips-and-status/abandoned-cart`)).data).toEqual(carts);
  expect(await get(`${TASKS}/todays-task-summary`)).toMatchObject({
    taskSummary: { [dayFromToday(0)]: day },
    todaySummary: { 'abandoned-cart': carts },
  });
});

test('neither a former customer’s task nor an unknown one can be marked', async () => {
  const { rows, mark } = await cartTasks();
  const former = (await rows()).find((row) => !row.is_customer_connected);
  expect(former?.user_name).toBe('Rekha Chauhan');
  // The first id is one of today's tasks but its customer is no longer connected; 7 is no task of
  // today. Both get status 400.
  for (const id of [former?.id, 7]) expect((await mark(id)).status).toBe(400);
});
