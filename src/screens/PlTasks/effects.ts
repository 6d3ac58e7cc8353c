import { put, select, take } from 'typed-redux-saga';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import {
  ABANDONED_CART,
  PROMOTION,
  type TaskDetails,
  type TaskType,
  WALLET_BALANCE_EXPIRY,
} from '@/api/records/task';
import type { Answer } from '@/api/reply';
import {
  getBusinessTips,
  getFeedbackReasonPlTask,
  getPlTaskPrgressData,
  getPlTaskSummary,
  getTaskData,
} from '@/api/tasks';
import { type EffectGroup, latest } from '@/effects/handlers';
import { load, loadEntity } from '@/effects/load';
import { loadedRecord } from '@/store/entities';
import type { ApiEntity, asyncActionCreator } from '@/store/requestState';
import { dailyTaskActions, type PlTaskState, selectTaskSummary } from '@/store/slices/plTask';

import { readCounts } from './counts';
import { KINDS } from './kinds';
import { cartTasksOf, summaryOf, walletTasksOf } from './shapes';

type Root = { plTask: PlTaskState };

type Entry<Data> = {
  request: ReturnType<typeof asyncActionCreator<Data, { showConfetti?: boolean }>>;
  select: (state: Root) => ApiEntity<unknown>;
};

const unchanged = <Body>(body: Body) => body;

function* fill<Body, Data>(
  entry: Entry<Data>,
  ask: () => Answer<Body>,
  shape: (body: Body) => Data,
) {
  return yield* loadEntity(entry.request, yield* select(entry.select), ask, shape);
}

function* loadTodayTasks() {
  const { success, error } = dailyTaskActions.getTodayDailyTasks;
  yield* load({
    ask: getPlTaskPrgressData,
    loaded: ({ todayDailyTasks }) => (todayDailyTasks ? success(todayDailyTasks) : []),
    failed: (err) => error({ err }),
  });
}

function* loadTaskSummary() {
  yield* loadTodayTasks();
  const entry = { request: dailyTaskActions.getPlTaskSummary, select: selectTaskSummary };
  yield* fill(entry, getPlTaskSummary, summaryOf);
}

function* celebrateIfAllDone(subtype: TaskType) {
  const { request } = KINDS[subtype].tips;
  const selectTips = (state: Root) => KINDS[subtype].tips.select(state);
  // The counts from before the marking would miss the last task.
  if ((yield* select(selectTips)).api.pending)
    yield* take([request.success.type, request.error.type]);
  if (!readCounts(loadedRecord(yield* select(selectTips))?.data).isAllDone) return;
  yield* put(dailyTaskActions.updateFireLoading(true));
  trackEvent(PL_TASKS_EVENTS.TASK_COMPLETED, { sub_task_id: subtype, task_type: subtype });
}

function loadTaskData<Type extends TaskType, Data>(
  subtype: Type,
  entry: Entry<Data>,
  shape: (body: TaskDetails[Type]) => Data,
) {
  return latest(entry.request.pending, function* ({ payload }) {
    const isLoaded = yield* fill(entry, () => getTaskData({ subtype }), shape);
    if (isLoaded && payload?.showConfetti) yield* celebrateIfAllDone(subtype);
  });
}

const loadAsItComes = <Data>(entry: Entry<Data>, ask: () => Answer<Data>) =>
  latest(entry.request.pending, () => fill(entry, ask, unchanged));

export const plTaskWatchers: EffectGroup = [
  latest(dailyTaskActions.getTodayDailyTasks.pending, loadTodayTasks),
  latest(dailyTaskActions.getPlTaskSummary.pending, loadTaskSummary),
  loadTaskData(ABANDONED_CART, KINDS[ABANDONED_CART].data, cartTasksOf),
  loadTaskData(WALLET_BALANCE_EXPIRY, KINDS[WALLET_BALANCE_EXPIRY].data, walletTasksOf),
  loadTaskData(PROMOTION, KINDS[PROMOTION].data, unchanged),
  ...([ABANDONED_CART, WALLET_BALANCE_EXPIRY, PROMOTION] as const).map((subtype) =>
    loadAsItComes(KINDS[subtype].tips, () => getBusinessTips({ subtype })),
  ),
  ...([ABANDONED_CART, WALLET_BALANCE_EXPIRY] as const).map((subtype) =>
    loadAsItComes(KINDS[subtype].reasons, () => getFeedbackReasonPlTask({ subtype })),
  ),
];
