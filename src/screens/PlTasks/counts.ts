import { wholeOf } from '@/api/records/money';
import type { TaskCounts } from '@/api/records/task';

export function readCounts(counts: TaskCounts | null | undefined) {
  const done = wholeOf(counts?.doneTasks);
  const total = wholeOf(counts?.totalTasks);
  return {
    done,
    total,
    /** In percent. */
    progress: total === 0 ? 0 : Math.round((100 * done) / total),
    isAllDone: total !== 0 && done === total,
  };
}

export type Counts = ReturnType<typeof readCounts>;
