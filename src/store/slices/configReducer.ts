/*
 * Keeps the app's configuration: the settings, offers and other data that a sync brings, plus
 * flags for the payment SDK and for parts of the screen. A sync moves `status` from fetching to
 * fetched or failed, and its success copies a fixed list of fields as they come. Smaller actions
 * then merge their changes into single records such as `appSettings` and `juspayStatus`. The
 * leader-change case clears the two fields that `initialState` doesn't declare.
 */
import { createAction } from '@reduxjs/toolkit';

import type { AppSettings, BootCategory, BootConfig, OfferRecord } from '@/api/records/boot';
import type { PzoCxSummary } from '@/api/records/customerRequest';
import { type OpenRecord, recordsIn } from '@/api/reply';

import * as types from '../actionTypes';
import { type LoadStatus, STATE_STATUS } from '../actionTypes';
import { type SluggedCategory, withSlugs } from '../categorySlugs';
import { classicSlice, withError } from '../slice';
import { leaderChanged } from '../storeActions';
import { disableEarlyJourneyWhenComplete, disableInitialJourneyWhenComplete } from './auth';

/**
 * A list may be null as well as missing, so readers must handle both.
 */
type SplitOffers = Partial<
  Record<'customerOffers' | 'tlOffers' | 'homeOffers', OfferRecord[] | null>
>;

/**
 * The fields added here aren't copied as they come: the reducer derives `fullCategoryList` and
 * `enableWallPolls` from them.
 */
export type SyncUserPayload = BootConfig &
  SplitOffers & {
    categories?: BootCategory[];
    sharingLink?: string;
    enableWallPolls?: boolean | null;
  };

export type JuspayStatus = Record<'preFetch' | 'createHyperServices' | 'initiate', boolean>;

/**
 * A field that a sync copies can become undefined later, even when `initialState` gives it a
 * value.
 */
export type ConfigState = BootConfig &
  SplitOffers & {
    /**
     * Follows the sync alone; `invokeStatus` moves separately, with the app setup.
     */
    status: LoadStatus;
    invokeStatus: LoadStatus;
    fullCategoryList: SluggedCategory[];
    enableWallPolls: boolean;
    /**
     * The text 'loading' is truthy, so a plain truth test can't tell it from true.
     */
    hyperSDKInitialized: boolean | 'loading';
    leaderCardOpen: boolean;
    leaderCardCount: number;
    leaderSalesdata: OpenRecord | undefined;
    minimumPostViewTime: number;
    juspayStatus: JuspayStatus;
    /**
     * An update merges into `summary` and leaves `customersList` as it is.
     */
    pzoCx: { summary: PzoCxSummary; customersList: unknown[] };
  };

// `whatsAppMsg` and `walkthrough` are not declared, so that they outlive a sign-out.
const initialState: ConfigState = {
  status: STATE_STATUS.UNFETCHED,
  invokeStatus: STATE_STATUS.UNFETCHED,
  ratingCheck: {},
  version: {},
  homePage: {},
  checkPlOrderRating: null,
  oosSku: [],
  banners: {},
  appSettings: {
    headerTitle: null,
    HOMESCREEN_BACKGROUND_IMAGE: null,
    SHOW_SKIP_BUTTON_ON_ADDRESS: false,
    SHOW_ADDRESS_FORM_DURING_SIGNUP: false,
    NUM_TIMES_SHOW_OB_VIDEO: 0,
    WA_NUMBER_TO_SAVE_PHONE: '',
    WA_NUMBER_TO_SAVE_NAME: '',
    NUM_TIMES_WA_NUMBER_PROMPT_VISIBLE: 3,
    OB_VIDEO_URL: '',
    cmsPoweredEntities: {},
    unavailableMarkingSheet: { spreadsheetId: '', pizzlyAuthId: '' },
    MULTILANG_DISABLED: [],
    ENABLE_WALL_SESSION_TRACKING: true,
  },
  onboardingSupportNumber: [],
  allOffers: [],
  customerOffers: [],
  tlOffers: [],
  homeOffers: [],
  currentMonthStats: {},
  fullCategoryList: [],
  ReplaceReasons: [],
  ReturnReasons: [],
  businessCard: {},
  juspayInitiateData: null,
  juspayPrefetchData: null,
  enableWallPolls: false,
  earlyJourney: { enableEJ: false },
  hyperSDKInitialized: false,
  leaderCardOpen: false,
  leaderCardCount: 0,
  leaderSalesdata: {},
  minimumPostViewTime: 1000,
  juspayStatus: { preFetch: false, createHyperServices: false, initiate: false },
  pzoCx: { summary: {}, customersList: [] },
};

export const invokeAppSetup = createAction(types.INVOKE_APP_SETUP);
export const invokeComplete = createAction(types.INVOKE_COMPLETE);
export const clearAppSetup = createAction(types.CLEAR_APP_SETUP);
export const syncUser = createAction(types.SYNC_USER_ACTIONS.FETCH_SYNC_USER);
/**
 * Undefined is a valid payload: the reducer takes it as an empty record, and the sync still ends
 * as fetched.
 */
export const successSyncUser = createAction<SyncUserPayload | undefined>(
  types.SYNC_USER_ACTIONS.FETCHED_SYNC_USER,
);
export const failureSyncUser = createAction(
  types.SYNC_USER_ACTIONS.FAILED_FETCH_SYNC_USER,
  withError,
);
export const getAppBootParams = createAction(types.GET_APP_BOOT_PARAMS);
export const getAppSettings = createAction(types.GET_APP_SETTINGS);
/**
 * Merges into the held settings, unlike a sync, which replaces them whole.
 */
export const setAppSettings = createAction<AppSettings | undefined>(types.SET_APP_SETTINGS);
export const setHeaderTitle = createAction<string>(types.SET_HEADER_TITLE);
/**
 * The payload is a record with the field in it, not the bare value, because the reducer spreads it
 * into the state.
 */
export const setHyperSDKInitialized = createAction<Pick<ConfigState, 'hyperSDKInitialized'>>(
  types.SET_HYPERSDK_INITIALIZED,
);
export const handleLeaderCardOpen = createAction<boolean>(types.HANDLE_LEADER_CARD_OPEN);
export const handleLeaderCardCount = createAction<number>(types.HANDLE_LEADER_CARD_COUNT);
export const setSalesData = createAction<OpenRecord | undefined>(types.SET_SALES_DATA);
/**
 * Takes just the steps that changed: `{ initiate: true }` after `{ preFetch: true }` leaves both
 * true.
 */
export const updateJuspayStatus = createAction<Partial<JuspayStatus>>(types.UPDATE_JUSPAY_STATUS);
export const setMinimumPostViewTime = createAction<number>(types.SET_MINIMUM_POST_VIEW_TIME);
export const handlePzoCxData = createAction<{ summary?: PzoCxSummary }>(types.SET_PZOCX_DATA);

/**
 * A field of the reply that isn't named here is not stored, unless the success case handles it by
 * itself. Naming a field also means that a reply without it clears the held value.
 */
const SYNCED_FIELDS = [
  'ratingCheck',
  'version',
  'homePage',
  'checkPlOrderRating',
  'oosSku',
  'banners',
  'appSettings',
  'onboardingSupportNumber',
  'allOffers',
  'customerOffers',
  'tlOffers',
  'homeOffers',
  'currentMonthStats',
  'whatsAppMsg',
  'ReplaceReasons',
  'ReturnReasons',
  'businessCard',
  'walkthrough',
  'juspayInitiateData',
  'juspayPrefetchData',
  'earlyJourney',
] as const;

/** The fields that a sync stores as they come: each of them, also when it is missing. */
export const syncedFieldsOf = (source: SyncUserPayload): SyncUserPayload =>
  Object.fromEntries(SYNCED_FIELDS.map((field) => [field, source[field]]));

/**
 * In the sync's success the order of the spreads matters: the copied fields go over the held
 * state, so one that the reply lacks becomes undefined and no old value stays. `enableWallPolls`
 * starts as false, but a sync that gives null or nothing makes it true; an explicit false stays.
 * Merging works after a sync without settings too, since spreading undefined adds nothing. Of the
 * journey cases, the first turns `{ enableEJ: true, enableIJ: true }` into `{ enableEJ: false }`,
 * and the second turns it into `{ enableEJ: true, enableIJ: false }`.
 */
export const configReducer = classicSlice(initialState, (builder) =>
  builder
    .addCase(invokeAppSetup, (state) => ({ ...state, invokeStatus: STATE_STATUS.FETCHING }))
    .addCase(invokeComplete, (state) => ({ ...state, invokeStatus: STATE_STATUS.FETCHED }))
    .addCase(syncUser, (state) => ({ ...state, status: STATE_STATUS.FETCHING }))
    .addCase(failureSyncUser, (state) => ({ ...state, status: STATE_STATUS.FETCH_FAILED }))
    .addCase(successSyncUser, (state, { payload = {} }) => ({
      ...state,
      ...syncedFieldsOf(payload),
      status: STATE_STATUS.FETCHED,
      fullCategoryList: recordsIn(payload.categories).map((one) =>
        withSlugs(one, payload.sharingLink),
      ),
      enableWallPolls: payload.enableWallPolls ?? true,
    }))
    .addCase(setAppSettings, (state, { payload }) => ({
      ...state,
      appSettings: { ...state.appSettings, ...payload },
    }))
    .addCase(setHeaderTitle, (state, { payload }) => ({
      ...state,
      appSettings: { ...state.appSettings, headerTitle: payload },
    }))
    .addCase(setHyperSDKInitialized, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(handleLeaderCardOpen, (state, { payload }) => ({ ...state, leaderCardOpen: payload }))
    .addCase(handleLeaderCardCount, (state, { payload }) => ({
      ...state,
      leaderCardCount: payload,
    }))
    .addCase(setSalesData, (state, { payload }) => ({ ...state, leaderSalesdata: payload }))
    .addCase(updateJuspayStatus, (state, { payload }) => ({
      ...state,
      juspayStatus: { ...state.juspayStatus, ...payload },
    }))
    .addCase(setMinimumPostViewTime, (state, { payload }) => ({
      ...state,
      minimumPostViewTime: payload,
    }))
    .addCase(handlePzoCxData, (state, { payload }) => ({
      ...state,
      pzoCx: { ...state.pzoCx, summary: { ...state.pzoCx.summary, ...payload.summary } },
    }))
    .addCase(disableEarlyJourneyWhenComplete, (state) => ({
      ...state,
      earlyJourney: { enableEJ: false },
    }))
    .addCase(disableInitialJourneyWhenComplete, (state) => ({
      ...state,
      earlyJourney: { ...state.earlyJourney, enableIJ: false },
    }))
    .addCase(leaderChanged, (state) => ({
      ...state,
      whatsAppMsg: undefined,
      walkthrough: undefined,
    })),
);

type Root = { configReducer: ConfigState };

/**
 * Shared by all calls, so that missing settings don't look like a change to subscribers that
 * compare references.
 */
const NO_SETTINGS: AppSettings = {};

export const selectSyncStatus = (state: Root) => state.configReducer.status;
/**
 * The fallback is needed although the slice starts with settings, because a sync can overwrite
 * them with undefined.
 */
export const selectAppSettings = (state: Root) => state.configReducer.appSettings ?? NO_SETTINGS;
/**
 * Gives the whole slice, whose reference changes with each action that the reducer handles; a
 * narrower selector wakes its subscribers less often.
 */
export const selectConfig = (state: Root) => state.configReducer;
export const selectFullCategoryList = (state: Root) => state.configReducer.fullCategoryList;
export const selectPzoCxSummary = (state: Root) => state.configReducer.pzoCx.summary;

/** The id of a fixed server-driven page, such as "THANK_YOU_PAGE". */
export const selectPageEntityId = (state: Root, page: string) =>
  selectAppSettings(state).cmsPoweredEntities?.[page];
