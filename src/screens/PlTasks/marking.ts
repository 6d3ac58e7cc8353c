import type { TaskType } from '@/api/records/task';
import type { Id } from '@/api/reply';
import { postTaskDone } from '@/api/tasks';
import { ifAccepted } from '@/behaviour/ifAccepted';

/** How events name the three task pages. */
export const SUB_TASK_PAGE = 'Sub Task Page';

export const taskDateOf = (day: Date) =>
  `${day.getFullYear()}_${day.getMonth() + 1}_${day.getDate()}`;

/** Says whether the service accepted it. */
export async function markDone(subtype: TaskType, id: Id, comment: string | undefined) {
  const data = { comment, task_date: taskDateOf(new Date()) };
  return Boolean(await ifAccepted(postTaskDone({ subtype, id, data })));
}
