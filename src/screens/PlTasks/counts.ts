import type { TaskCounts } from '@/api/records/task';

/** The whole part of a count or an amount; 0 for what is none. */
export const wholeOf = (value: unknown) => Math.trunc(Number(value)) || 0;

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
