import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import type { CustomerTaskType, SubTaskRecord } from '@/api/records/task';
import { listOf } from '@/api/reply';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { loadedRecord } from '@/store/entities';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { leaderMemory } from '@/store/leaderMemory';
import { selectLanguage } from '@/store/slices/auth';
import { dailyTaskActions } from '@/store/slices/plTask';

import { KINDS } from '../kinds';
import { markDone, SUB_TASK_PAGE, taskDateOf } from '../marking';
import { eventFieldsOf } from './customerTask';

/** By task and day. A call must not bring back the comment from before, which a page may still show. */
const lastComments = leaderMemory<string | undefined>();

/** Marks a customer's task, with the English wording of a reason. */
export function useCustomerMarking(subtype: CustomerTaskType, task: SubTaskRecord) {
  const dispatch = useDispatch();
  const { isFocused } = useAppNavigation();
  const { run, isBusy } = useOneAtATime();
  const language = useAppSelector(selectLanguage);
  const feedback = loadedRecord(useAppSelector(KINDS[subtype].reasons.select));
  // Holds until a newer copy of the task has come.
  const [marked, setMarked] = useState<{ task: SubTaskRecord; comment?: string }>();

  const fresh = marked?.task === task ? marked : undefined;
  const isDone = Boolean(fresh ?? task.task_done_at);
  const comment = fresh?.comment ?? task.comment ?? undefined;
  const reasons = listOf(feedback?.[language]);
  const english = listOf(feedback?.en);
  const commentAt = (place: number) => english[place] ?? reasons[place];

  const keyOfToday = () => `${subtype} ${task.id} ${taskDateOf(new Date())}`;

  async function mark(sent: string | undefined, onAccepted?: () => void) {
    const key = keyOfToday();
    lastComments.set(key, sent);
    const isAccepted = await markDone(subtype, task.id, sent);
    if (!isAccepted && lastComments.get(key) === sent) lastComments.delete(key);
    if (isAccepted) {
      setMarked({ task, comment: sent });
      onAccepted?.();
    }
    if (!isAccepted || isDone || !isFocused()) return;
    const name = task.user_name ?? '';
    dispatch(
      dailyTaskActions.showSnackbarPlTask({
        snackbar: true,
        name,
        customer_id: task.entity_id ?? '',
      }),
    );
  }

  function reportReason(sent: string | undefined) {
    const { task_type, ...who } = eventFieldsOf(task, subtype);
    const where = { ...who, screen: SUB_TASK_PAGE, task_id: subtype };
    // The reports know this field by that spelling.
    if (isDone)
      return trackEvent(PL_TASKS_EVENTS.CX_FEEDBACK_EDIT, { ask_type: task_type, ...where });
    trackEvent(PL_TASKS_EVENTS.PL_SUBTASK_COMPLETED, { task_type, ...who, feedback: sent });
    trackEvent(PL_TASKS_EVENTS.CX_FEEDBACK_SUBMITTED, { task_type, ...where, feedback: sent });
  }

  return {
    isDone,
    isBusy,
    /** In the leader's language. */
    reasons,
    storedReason:
      comment &&
      reasons.find((_, place) => [english[place], feedback?.hi?.[place]].includes(comment)),
    /** A call or a message leaves the reason of a done task as it is. */
    markContacted: () =>
      void run(() => mark(lastComments.get(keyOfToday()) ?? (isDone ? comment : commentAt(0)))),
    markWithReason: (place: number) =>
      void run(() => mark(commentAt(place), () => reportReason(commentAt(place)))),
  };
}
