import { get, post } from './client';
import { path } from './paths';
import type { Id, OpenRecord } from './reply';

export type TaskType = 'promotion' | 'abandoned-cart' | 'wallet-balance-expiry';

export type TaskDone = { subtype: TaskType; id: Id; data: { comment?: string; task_date: string } };

export const getPlTaskPrgressData = () =>
  get<{ todayDailyTasks?: OpenRecord }>('/leader/pl-tasks/get-pl-todays-tasks');

export const getPlTaskSummary = () =>
  get<{ taskSummary?: unknown; todaySummary?: OpenRecord }>('/leader/pl-tasks/todays-task-summary');

export const getTaskData = ({ subtype }: { subtype: TaskType }) =>
  get<{ data?: OpenRecord[]; app_link?: string }>(path`/leader/pl-tasks/todays-details/${subtype}`);

export const getBusinessTips = ({ subtype = 'promotion' }: { subtype?: TaskType } = {}) =>
  get<OpenRecord>(path`/leader/pl-tasks/todays-tips-and-status/${subtype}`);

export const getFeedbackReasonPlTask = ({ subtype = 'promotion' }: { subtype?: TaskType } = {}) =>
  get<OpenRecord>(path`/leader/pl-tasks/reasons/${subtype}`);

export const postTaskDone = ({ subtype, id, data }: TaskDone) =>
  post(path`/leader/pl-tasks/mark-task-done/${subtype}/${id}`, data);
