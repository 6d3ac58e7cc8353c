/*
 * Serves the daily tasks of a leader: progress, a weekly summary, the rows of one kind, tips,
 * feedback reasons and marking as done. Nearly every handler starts from today(), which joins the
 * reader with the tasks of the current day, and narrows them by the kind in the path. Counts come
 * from countsOf throughout, so the boot parameters, the summary and the tips agree. Reading the
 * details and marking a task change the task objects, which later requests then see.
 */
import { getISODay } from 'date-fns/getISODay';

import {
  ABANDONED_CART,
  type FeedbackReasons,
  PROMOTION,
  type TaskDetails,
  type TaskSummaryResponse,
  type TaskTipsStatus,
  type TaskType,
  type TodayDailyTasks,
  WALLET_BALANCE_EXPIRY,
} from '../../src/api/records/task';
import type {
  getBusinessTips,
  getFeedbackReasonPlTask,
  getPlTaskPrgressData,
  getPlTaskSummary,
  getTaskData,
  postTaskDone,
} from '../../src/api/tasks';
import { pictureAddress } from '../media/addresses';
import { shopLinkOf } from '../neighbourhood/appLinks';
import { dayFromToday, now } from '../neighbourhood/days';
import { readerOf } from '../neighbourhood/reader';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import { type Call, refuse } from '../router';
import { countingOf, countsOf, goalOf, isConnected, ofType, tasksOn } from '../tasks/book';
import { cartOf, cartRecordsOf, cashbackRecordOf, promotionItemOf } from '../tasks/records';
import { MESSAGES, REASONS, TIPS } from '../tasks/wording';
import { goodsValueOf } from '../trade/orders';
import { textOf } from './input';

/**
 * Also the list of kinds that a path may name: askedType refuses any other.
 */
const TYPES = [ABANDONED_CART, WALLET_BALANCE_EXPIRY, PROMOTION] as const;

function today(call: Call) {
  const reader = readerOf(call);
  return { ...reader, tasks: tasksOn(reader.ledger, reader.leader, dayFromToday(0)) };
}

const askedType = ({ params }: Call) =>
  TYPES.find((type) => type === params.type) ?? refuse(400, 'There is no such kind of task.');

/** The counts of each kind that has tasks today. */
function countsByType({ ledger, leader, tasks }: ReturnType<typeof today>) {
  // A kind without tasks is left out instead of being given zero counts, so its key can be missing
  // from the result.
  const types = TYPES.filter((type) => ofType(tasks, type).length > 0);
  return Object.fromEntries(
    types.map((type) => [type, countsOf(ledger, leader, ofType(tasks, type))]),
  );
}

/**
 * Puts the totals of the day and the counts per kind side by side in one object, as in {
 * doneTasks: 1, totalTasks: 11, 'abandoned-cart': { doneTasks: 1, totalTasks: 3 } }. The boot
 * parameters spread this result too.
 */
export function taskParameters(call: Call): { todayDailyTasks: TodayDailyTasks } {
  const day = today(call);
  return {
    todayDailyTasks: { ...countsOf(day.ledger, day.leader, day.tasks), ...countsByType(day) },
  };
}

function summary(call: Call): TaskSummaryResponse {
  const reader = today(call);
  const { ledger, leader, tasks } = reader;
  // The days from Monday to Sunday of the current week, as offsets from today. On a Wednesday, ISO
  // day 3, they run from 1 - 3 = -2 to 7 - 3 = 4.
  const week = [1, 2, 3, 4, 5, 6, 7].map((weekday) =>
    dayFromToday(weekday - getISODay(new Date())),
  );
  const kinds = countsByType(reader);
  const { [ABANDONED_CART]: carts, [WALLET_BALANCE_EXPIRY]: cashback } = kinds;
  // Only the tasks that countingOf lets through add to the cart value, and only those for
  // abandoned carts.
  const cartLines = countingOf(ledger, leader, tasks).flatMap((task) =>
    task.type === ABANDONED_CART ? cartOf(reader, task) : [],
  );
  // The kinds are spread first, then the cart and cashback entries replace theirs with a version
  // that has one more field. When a kind has no tasks today, && keeps its entry undefined instead
  // of making up a partial one.
  return {
    taskSummary: Object.fromEntries(
      week.map((day) => [day, countsOf(ledger, leader, tasksOn(ledger, leader, day))]),
    ),
    todaySummary: {
      ...kinds,
      [ABANDONED_CART]: carts && { ...carts, totalCartValue: goodsValueOf(cartLines) },
      [WALLET_BALANCE_EXPIRY]: cashback && { ...cashback, totalUsers: cashback.totalTasks },
      day: dayFromToday(0),
    },
  };
}

function details(call: Call): TaskDetails[TaskType] {
  const reader = today(call);
  const type = askedType(call);
  // flatMap lets one cart task give several rows, while a promotion or cashback task gives one.
  const data = ofType(reader.tasks, type).flatMap((task) => {
    if (task.type === PROMOTION) return [promotionItemOf(reader, task)];
    const rows =
      type === ABANDONED_CART ? cartRecordsOf(reader, task) : [cashbackRecordOf(reader, task)];
    // Reading has a lasting effect here: a task that has a goal is marked as seen. This comes
    // after the rows are built, so they are made from the task as it was before this request.
    if (goalOf(reader.ledger, task)) task.isGoalSeen = true;
    return rows;
  });
  const whatsAppTemplate = type === PROMOTION ? '' : reader.say(...MESSAGES[type]);
  return { data, whatsAppTemplate, app_link: shopLinkOf(Number(reader.leader.record.id)) };
}

function tipsAndStatus(call: Call): TaskTipsStatus {
  const { ledger, leader, tasks, origin } = today(call);
  const type = askedType(call);
  // Both languages are sent at once, so the reader's own language plays no part. Index 0 of each
  // text is Hindi and 1 is English.
  const tipsIn = (language: 0 | 1) =>
    TIPS[type].map(({ title, text, motif }) => ({
      title: title[language],
      subText: text[language],
      icon: pictureAddress(origin, { motif, colours: 'cream', width: 132, height: 120 }),
    }));
  return {
    data: countsOf(ledger, leader, ofType(tasks, type)),
    tips: { hi: tipsIn(0), en: tipsIn(1) },
  };
}

function reasons(call: Call): FeedbackReasons {
  signedInLeader(call);
  const type = askedType(call);
  // Promotions have no feedback reasons, so they are answered with two empty lists.
  const all = type === PROMOTION ? [] : REASONS[type];
  return { hi: all.map(([hindi]) => hindi), en: all.map(([, english]) => english) };
}

/** A second marking changes only the comment. */
function markDone(call: Call) {
  const { ledger, leader, say, tasks } = today(call);
  // The id in the path is a string, so the task's id is turned into one before comparing. The
  // search covers today's tasks of the asked kind only; a task of another day or kind is refused
  // like an unknown one.
  const task =
    ofType(tasks, askedType(call)).find(({ id }) => String(id) === call.params.id) ??
    refuse(400, say('यह टास्क आज का नहीं है', 'This is not one of today’s tasks'));
  // Promotions skip this check; the other kinds can be marked only while their customer is still
  // connected.
  if (task.type !== PROMOTION && !isConnected(ledger, leader, task))
    refuse(400, say('ये अब आपके कस्टमर नहीं हैं', 'This is no longer your customer'));
  // Keeps the time of the first marking, so that a second one does not move it.
  task.doneAt ??= now();
  // A marking without a comment leaves the earlier comment in place.
  task.comment = textOf(call.body.comment) || task.comment;
}

export const taskRoutes: ApiRoute[] = [
  get<typeof getPlTaskPrgressData>('/leader/pl-tasks/get-pl-todays-tasks').answer(taskParameters),
  get<typeof getPlTaskSummary>('/leader/pl-tasks/todays-task-summary').answer(summary),
  get<typeof getTaskData>('/leader/pl-tasks/todays-details/:type').answer(details),
  get<typeof getBusinessTips>('/leader/pl-tasks/todays-tips-and-status/:type').answer(
    tipsAndStatus,
  ),
  get<typeof getFeedbackReasonPlTask>('/leader/pl-tasks/reasons/:type').answer(reasons),
  post<typeof postTaskDone>('/leader/pl-tasks/mark-task-done/:type/:id').answer(markDone),
];
