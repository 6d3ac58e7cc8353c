/*
 * Holds the task lists of a leader, with the tips and feedback that go with them, each beside the
 * state of its own request. Most entities are wired in one table that `followRequests` turns into
 * cases. Today's tasks use a simpler set of actions and are handled by hand through `withToday`.
 * Two plain actions drive the confirmation bar and the celebration. A change of leader puts it all
 * back to the start.
 */
import type {
  CartTaskGroups,
  FeedbackReasons,
  PromotionTaskList,
  TaskSummary,
  TaskTipsStatus,
  TodayDailyTasks,
  WalletTaskList,
} from '@/api/records/task';
import type { Id } from '@/api/reply';

import { taskType } from '../actionTypes';
import { followRequests, pendingEntity, type Unloaded } from '../entities';
import {
  actionCreator,
  type ApiEntity,
  apiFetchedState,
  type ApiState,
  asyncActionCreator,
  asyncNormalActionCreator,
  getNormalApiInitialState,
} from '../requestState';
import { entitySlice } from '../slice';
import { leaderChanged } from '../storeActions';

/**
 * The data may also be the `Unloaded` placeholder, so a reader has to rule that out before using
 * it as a reply.
 */
type TaskEntity<Data> = ApiEntity<Data | Unloaded>;

/** The bar that confirms what the leader did about one customer's task. */
type ConfirmationBar = { snackbar?: boolean; name?: string; customer_id?: Id };

export type PlTaskState = ConfirmationBar & {
  /**
   * Typed without `Unloaded`: it starts as `{}` and falls back to `{}` when a reply is empty.
   */
  todayDailyTasks: ApiEntity<TodayDailyTasks>;
  taskSummary: TaskEntity<TaskSummary>;
  abandonedCartData: TaskEntity<CartTaskGroups>;
  abandonedBusinessTips: TaskEntity<TaskTipsStatus>;
  abandonedFeedback: TaskEntity<FeedbackReasons>;
  walletCartData: TaskEntity<WalletTaskList>;
  walletBusinessTips: TaskEntity<TaskTipsStatus>;
  walletFeedback: TaskEntity<FeedbackReasons>;
  promotionCartData: TaskEntity<PromotionTaskList>;
  promotionBusinessTips: TaskEntity<TaskTipsStatus>;
  /** The celebration for a finished kind of task is playing. */
  fire: boolean;
};

const initialState: PlTaskState = {
  todayDailyTasks: { data: {}, api: getNormalApiInitialState() },
  taskSummary: pendingEntity([]),
  abandonedCartData: pendingEntity([]),
  abandonedBusinessTips: pendingEntity([]),
  abandonedFeedback: pendingEntity([]),
  walletCartData: pendingEntity([]),
  walletBusinessTips: pendingEntity([]),
  walletFeedback: pendingEntity([]),
  promotionCartData: pendingEntity([]),
  promotionBusinessTips: pendingEntity([]),
  snackbar: false,
  fire: false,
};

/**
 * Picks the part before `_FETCHED` from a name: 'ABANDONED_CART_FETCHED' gives 'ABANDONED_CART'.
 * Names with another ending give `never` and drop out, so a mistyped stem does not compile.
 */
type StemOf<Name> = Name extends `${infer Stem}_FETCHED` ? Stem : never;

/**
 * Builds the action creators of one request from its stem. 'ABANDONED_CART' looks up the constants
 * ending in _UPCOMING, _SUCCESS, _ERROR and _FETCHED, so a new request needs all four in
 * `taskType`. Their order is that of the parameters and must not change.
 */
const request = <Data>(stem: StemOf<keyof typeof taskType>) =>
  asyncActionCreator<Data, { showConfetti?: boolean }>(
    taskType[`${stem}_UPCOMING`],
    taskType[`${stem}_SUCCESS`],
    taskType[`${stem}_ERROR`],
    taskType[`${stem}_FETCHED`],
  );

/**
 * The creators for dispatching and for the reducer below are the same objects, so both sides agree
 * on the action types.
 */
export const dailyTaskActions = {
  getTodayDailyTasks: asyncNormalActionCreator<TodayDailyTasks>(
    taskType.GET_TODAY_TASK_UPCOMING,
    taskType.GET_TODAY_TASK_SUCCESS,
    taskType.GET_TODAY_TASK_ERROR,
  ),
  getPlTaskSummary: request<TaskSummary>('GET_PL_TASK_SUMMARY'),
  getAbandonedCartData: request<CartTaskGroups>('ABANDONED_CART'),
  getAbandonedBusinessTips: request<TaskTipsStatus>('ABANDONED_CART_BUSINESS'),
  getAbandonedFeedback: request<FeedbackReasons>('GET_ABANDONED_FEEDBACK'),
  getWalletData: request<WalletTaskList>('GET_WALLET_DATA_TASK'),
  getWalletBusinessTips: request<TaskTipsStatus>('WALLET_BUSINESS_TIPS'),
  getWalletFeedback: request<FeedbackReasons>('GET_WALLET_FEEDBACK'),
  getPromotionBusinessTips: request<TaskTipsStatus>('PROMOTION_BUSINESS_TIPS'),
  getPromotionData: request<PromotionTaskList>('GET_PROMOTION_DATA_TASK'),
  updateFireLoading: actionCreator<boolean>(taskType.PL_FIRE_LOADING),
  showSnackbarPlTask: actionCreator<ConfirmationBar>(taskType.SHOW_SNACKBAR_TASK),
};

const today = dailyTaskActions.getTodayDailyTasks;

/**
 * Writes the request state of today's tasks and, if given, their data. Without a third argument
 * the data held so far stays, which is how a running or failed request keeps the old tasks on
 * screen. The former `api` is handed over too, so the new state is worked out from both.
 */
const withToday = (
  state: PlTaskState,
  flags: Partial<ApiState>,
  data = state.todayDailyTasks.data,
): PlTaskState => ({
  ...state,
  todayDailyTasks: { data, api: apiFetchedState(flags, state.todayDailyTasks.api) },
});

/**
 * Each key of the table is a field of the state and each value the request that fills it; a field
 * without an entry would stay as it began. In the success case of today's tasks the default `{}`
 * is needed: an undefined payload would make `withToday` fall back to the old data, and an empty
 * reply would look like the former tasks. The bar is overwritten whole, so a payload without a
 * name clears the last one, and no payload at all closes it. `fire` takes only `true` itself.
 */
export const plTask = entitySlice(initialState, (builder) =>
  followRequests(builder, {
    taskSummary: dailyTaskActions.getPlTaskSummary,
    abandonedCartData: dailyTaskActions.getAbandonedCartData,
    abandonedBusinessTips: dailyTaskActions.getAbandonedBusinessTips,
    abandonedFeedback: dailyTaskActions.getAbandonedFeedback,
    walletCartData: dailyTaskActions.getWalletData,
    walletBusinessTips: dailyTaskActions.getWalletBusinessTips,
    walletFeedback: dailyTaskActions.getWalletFeedback,
    promotionCartData: dailyTaskActions.getPromotionData,
    promotionBusinessTips: dailyTaskActions.getPromotionBusinessTips,
  })
    .addCase(today.pending, (state, { askedAt }) => withToday(state, { pending: true, askedAt }))
    .addCase(today.success, (state, { payload = {} }) =>
      withToday(state, { success: true }, payload),
    )
    .addCase(today.error, (state) => withToday(state, { error: true }))
    .addCase(dailyTaskActions.showSnackbarPlTask, (state, { payload }) => ({
      ...state,
      snackbar: payload?.snackbar,
      name: payload?.name,
      customer_id: payload?.customer_id,
    }))
    .addCase(dailyTaskActions.updateFireLoading, (state, { payload }) => ({
      ...state,
      fire: payload === true,
    }))
    .addCase(leaderChanged, () => initialState),
);

type Root = { plTask: PlTaskState };

export const selectPlTask = (state: Root) => state.plTask;
/**
 * Gives the bare data, without the request state; the selectors below give the whole entity, so
 * their callers find the reply under `data` and its progress under `api`.
 */
export const selectTodayDailyTasks = (state: Root) => state.plTask.todayDailyTasks.data;
export const selectTaskSummary = (state: Root) => state.plTask.taskSummary;
export const selectAbandonedCartData = (state: Root) => state.plTask.abandonedCartData;
export const selectAbandonedBusinessTips = (state: Root) => state.plTask.abandonedBusinessTips;
export const selectAbandonedFeedback = (state: Root) => state.plTask.abandonedFeedback;
export const selectWalletCartData = (state: Root) => state.plTask.walletCartData;
export const selectWalletBusinessTips = (state: Root) => state.plTask.walletBusinessTips;
export const selectWalletFeedback = (state: Root) => state.plTask.walletFeedback;
export const selectPromotionCartData = (state: Root) => state.plTask.promotionCartData;
export const selectPromotionBusinessTips = (state: Root) => state.plTask.promotionBusinessTips;
