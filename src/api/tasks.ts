import { get, post } from './client';
import { path } from './paths';
import type {
  FeedbackReasons,
  TaskDetails,
  TaskSummaryResponse,
  TaskTipsStatus,
  TaskType,
  TodayDailyTasks,
} from './records/task';
import type { Id } from './reply';

export type TaskDone = { subtype: TaskType; id: Id; data: { comment?: string; task_date: string } };

export const getPlTaskPrgressData = () =>
  get<{ todayDailyTasks?: TodayDailyTasks | null }>('/leader/pl-tasks/get-pl-todays-tasks');

export const getPlTaskSummary = () =>
  get<TaskSummaryResponse>('/leader/pl-tasks/todays-task-summary');

export const getTaskData = <Type extends TaskType>({ subtype }: { subtype: Type }) =>
  get<TaskDetails[Type]>(path`/leader/pl-tasks/todays-details/${subtype}`);

export const getBusinessTips = ({ subtype = 'promotion' }: { subtype?: TaskType } = {}) =>
  get<TaskTipsStatus>(path`/leader/pl-tasks/todays-tips-and-status/${subtype}`);

export const getFeedbackReasonPlTask = ({ subtype = 'promotion' }: { subtype?: TaskType } = {}) =>
  get<FeedbackReasons>(path`/leader/pl-tasks/reasons/${subtype}`);

export const postTaskDone = ({ subtype, id, data }: TaskDone) =>
  post(path`/leader/pl-tasks/mark-task-done/${subtype}/${id}`, {
    body: data,
    touches: ['tasks'],
    about: `task ${id}`,
    countsOnce: true,
  });
