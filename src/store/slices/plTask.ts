import type { Id, OpenRecord } from '@/api/reply';

import { taskType } from '../actionTypes';
import { followRequests, pendingEntity, type Unloaded } from '../entities';
import {
  actionCreator,
  asyncActionCreator,
  asyncNormalActionCreator,
  getNormalApiInitialState,
  getNormalAPIState,
  type ApiEntity,
  type NormalApiState,
} from '../requestState';
import { entitySlice } from '../slice';
import { leaderChanged } from '../storeActions';

type TaskData = OpenRecord | OpenRecord[];
type TaskEntity = ApiEntity<TaskData | Unloaded>;

/** The bar that confirms what the leader did about one customer's task. */
type ConfirmationBar = { snackbar?: boolean; name?: string; customer_id?: Id };

export type PlTaskState = ConfirmationBar & {
  todayDailyTasks: ApiEntity<OpenRecord, NormalApiState>;
  taskSummary: TaskEntity;
  abandonedCartData: TaskEntity;
  abandonedBusinessTips: TaskEntity;
  abandonedFeedback: TaskEntity;
  walletCartData: TaskEntity;
  walletBusinessTips: TaskEntity;
  walletFeedback: TaskEntity;
  promotionCartData: TaskEntity;
  promotionBusinessTips: TaskEntity;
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

type StemOf<Name> = Name extends `${infer Stem}_FETCHED` ? Stem : never;

const request = <Data = TaskData>(stem: StemOf<keyof typeof taskType>) =>
  asyncActionCreator<Data, { showConfetti?: boolean }>(
    taskType[`${stem}_UPCOMING`],
    taskType[`${stem}_SUCCESS`],
    taskType[`${stem}_ERROR`],
    taskType[`${stem}_FETCHED`],
  );

export const dailyTaskActions = {
  getTodayDailyTasks: asyncNormalActionCreator<OpenRecord>(
    taskType.GET_TODAY_TASK_UPCOMING,
    taskType.GET_TODAY_TASK_SUCCESS,
    taskType.GET_TODAY_TASK_ERROR,
  ),
  getPlTaskSummary: request('GET_PL_TASK_SUMMARY'),
  getAbandonedCartData: request('ABANDONED_CART'),
  getAbandonedBusinessTips: request('ABANDONED_CART_BUSINESS'),
  getAbandonedFeedback: request('GET_ABANDONED_FEEDBACK'),
  getWalletData: request('GET_WALLET_DATA_TASK'),
  getWalletBusinessTips: request('WALLET_BUSINESS_TIPS'),
  getWalletFeedback: request('GET_WALLET_FEEDBACK'),
  getPromotionBusinessTips: request('PROMOTION_BUSINESS_TIPS'),
  getPromotionData: request('GET_PROMOTION_DATA_TASK'),
  updateFireLoading: actionCreator<boolean>(taskType.PL_FIRE_LOADING),
  showSnackbarPlTask: actionCreator<ConfirmationBar>(taskType.SHOW_SNACKBAR_TASK),
};

const today = dailyTaskActions.getTodayDailyTasks;

const withToday = (
  state: PlTaskState,
  flags: Partial<NormalApiState>,
  data = state.todayDailyTasks.data,
): PlTaskState => ({ ...state, todayDailyTasks: { data, api: getNormalAPIState(flags) } });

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
    .addCase(today.pending, (state) => withToday(state, { pending: true }))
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
export const selectTodayDailyTasks = (state: Root) => state.plTask.todayDailyTasks.data;
