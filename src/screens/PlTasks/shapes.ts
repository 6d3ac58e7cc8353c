import { ApiFailure } from '@/api/failure';
import { wholeOf, wholeRupees } from '@/api/records/money';
import {
  ABANDONED_CART,
  type CartTaskGroups,
  type KindSummary,
  PROMOTION,
  type SubTaskGroup,
  type SubTaskRecord,
  type TaskDetails,
  type TaskSummary,
  type TaskSummaryResponse,
  type TaskType,
  type TodayTaskRow,
  WALLET_BALANCE_EXPIRY,
  type WalletTaskList,
} from '@/api/records/task';
import { isRecord, recordsIn } from '@/api/reply';
import { t } from '@/i18n';
import { readDate } from '@/i18n/dates';

import { readCounts } from './counts';

const WEEKDAYS = [1, 2, 3, 4, 5, 6, 0] as const;

const ROW_TEXTS: Record<TaskType, (summary: KindSummary) => Omit<TodayTaskRow, 'subtype'>> = {
  [ABANDONED_CART]: ({ totalCartValue }) => ({
    iconName: 'interestedCustomer',
    name: t('screens/PlTask/customerInterested'),
    itemTitle: t('screens/PlTask/cartValue'),
    itemValue: wholeRupees(totalCartValue),
  }),
  [WALLET_BALANCE_EXPIRY]: ({ totalUsers }) => ({
    iconName: 'wallet',
    name: t('screens/PlTask/cartWarning'),
    itemTitle: t('screens/PlTask/customers'),
    itemValue: String(wholeOf(totalUsers)),
  }),
  [PROMOTION]: () => ({
    iconName: 'promotion',
    name: t('screens/PlTask/promotionBusiness'),
    itemTitle: t('screens/PlTask/shareViaWhatsapp'),
    itemValue: '',
  }),
};

const isTaskType = (key: string): key is TaskType => Object.hasOwn(ROW_TEXTS, key);

export function summaryOf({ taskSummary, todaySummary }: TaskSummaryResponse): TaskSummary {
  if (!isRecord(todaySummary)) throw new ApiFailure('noValue');

  const subtypes = new Set([ABANDONED_CART, ...Object.keys(todaySummary)]);
  const todayTask = [...subtypes].filter(isTaskType).flatMap((subtype) => {
    const kind = todaySummary[subtype];
    if (!kind) return [];
    return {
      ...ROW_TEXTS[subtype](kind),
      subtype,
      doneTasks: kind.doneTasks,
      totalTasks: kind.totalTasks,
    };
  });

  const days = Object.entries(taskSummary ?? {});
  const weekDaysList = WEEKDAYS.map((weekday) => {
    const [date, counts] = days.findLast(([key]) => readDate(key)?.getDay() === weekday) ?? [];
    if (!date) return 0;
    const dayName = t(`screens/PlTask/dayName/${weekday}`);
    return { dayName, isActive: date === todaySummary.day, progress: readCounts(counts).progress };
  });
  return { todayTask, weekDaysList };
}

/** Goals not yet seen, then what is open, what is done, and the other goals. */
function rankOf({
  goal_achieved,
  goal_achieved_data,
  goal_achieved_view,
  task_done_at,
}: SubTaskRecord) {
  if (goal_achieved_view === null && goal_achieved != null && goal_achieved_data != null) return 1;
  if ((goal_achieved ?? goal_achieved_data ?? goal_achieved_view) != null) return 4;
  return task_done_at == null ? 2 : 3;
}

const inDisplayOrder = <Row>(rows: Row[], taskOf: (row: Row) => SubTaskRecord) =>
  [1, 2, 3, 4].flatMap((rank) => rows.filter((row) => rankOf(taskOf(row)) === rank));

export const walletTasksOf = (body: WalletTaskList): WalletTaskList => ({
  ...body,
  data: inDisplayOrder(recordsIn(body.data), (task) => task),
});

export function cartTasksOf({
  data,
  app_link,
}: TaskDetails[typeof ABANDONED_CART]): CartTaskGroups {
  if (!Array.isArray(data)) throw new ApiFailure('noValue');
  const carts = new Map<string, SubTaskGroup[1]>();
  for (const line of recordsIn(data)) {
    const earlier = carts.get(String(line.id));
    carts.set(String(line.id), earlier ? [...earlier, line] : [line]);
  }
  return { tasks: inDisplayOrder([...carts], ([, [first]]) => first), app_link };
}
