import type { SubTaskRecord } from '@/api/records/task';

import { startStore } from '../../../testing/store';
import { readCounts } from './counts';
import { messageTo, timeLeftOf } from './Customers/customerTask';
import { taskDateOf } from './marking';
import { cartTasksOf, summaryOf, walletTasksOf } from './shapes';

test.each([
  ['3', 3, 100, true],
  [2, '3', 67, false],
  [1, 8, 13, false],
  [0, 0, 0, false],
  [null, undefined, 0, false],
])('%j of %j is %i percent, all done: %s', (doneTasks, totalTasks, progress, isAllDone) => {
  expect(readCounts({ doneTasks, totalTasks })).toMatchObject({ progress, isAllDone });
});

test('the task date is the phone’s day without leading zeros', () => {
  expect(taskDateOf(new Date(2024, 2, 7, 0, 30))).toBe('2024_3_7');
});

test('the summary has the carts first, and the week from Monday', async () => {
  await startStore();
  const { todayTask, weekDaysList } = summaryOf({
    taskSummary: { '2024-03-10': {}, '2024-03-04': { doneTasks: 2, totalTasks: 3 } },
    todaySummary: {
      promotion: {},
      day: '2024-03-04',
      'abandoned-cart': { totalCartValue: 412.75 },
      'wallet-balance-expiry': {},
    },
  });
  expect(todayTask.map(({ itemValue }) => itemValue)).toEqual(['₹412', '', '0']);
  expect(weekDaysList).toEqual([
    { dayName: 'सोम', isActive: true, progress: 67 },
    ...[0, 0, 0, 0, 0],
    { dayName: 'रवि', isActive: false, progress: 0 },
  ]);
});

test('new goals come first, then open tasks, done ones and the other goals', () => {
  const goal = { goal_achieved: true, goal_achieved_data: [] };
  const data: SubTaskRecord[] = [
    { id: 'viewMissing', ...goal },
    { id: 'done', task_done_at: 'today' },
    { id: 'open', goal_achieved_view: null },
    { id: 'unseen', ...goal, goal_achieved_view: null },
    { id: 'seen', ...goal, goal_achieved_view: true },
  ];
  const order = walletTasksOf({ data }).data?.map(({ id }) => id);
  expect(order).toEqual(['unseen', 'open', 'done', 'viewMissing', 'seen']);
});

test('a cart’s lines stay together, and its first line places it', () => {
  const { tasks } = cartTasksOf({
    data: [{ id: 7, task_done_at: 'today' }, { id: 9 }, { id: '7' }],
  });
  expect(tasks?.map(([id, lines]) => `${id}: ${lines.length}`)).toEqual(['9: 1', '7: 2']);
});

test.each([
  [7503, '02', '02hr 05min 03s'],
  [90_010, '25', '25hr 00min 10s'],
  [3599, '00', '59min 59s'],
  [45, '00', '45s'],
  [-600, '00', '00s'],
])('%i s before the expiry are %s hours, shown as %s', (seconds, hours, text) => {
  const expires_at = '2024-03-07T12:00:00Z';
  const now = Date.parse(expires_at) - seconds * 1000;
  expect(timeLeftOf({ id: 1, expires_at }, now)).toEqual({ hours, text });
});

test('a message keeps no mark, and writes no "null"', () => {
  const template = 'Hi $$customer_name,$$ $$expiryHours hours$$left: $$app_link';
  expect(messageTo({ id: 1, user_name: null }, template, 'shop', { expiryHours: '05' })).toBe(
    'Hi , 05 hours left: shop',
  );
});
