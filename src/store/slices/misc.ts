/*
 * Collects small flags of the interface that belong to no larger slice, and the stories already
 * viewed. Most actions set one field and leave the others alone. Two fields are signals that flip
 * instead of being set, so their value says nothing by itself. A change of leader clears the
 * viewed stories but keeps the flags.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Id } from '@/api/reply';

import * as types from '../actionTypes';
import { classicSlice } from '../slice';
import { leaderChanged } from '../storeActions';

export type MiscState = {
  orderCancelSuccessModalVisible: boolean;
  homeMounted: boolean;
  onboardedApp: boolean;
  /** A signal: every change asks the playing video banners to pause. */
  pauseAllVideoBanners: boolean;
  /** A signal: every change asks the open order to load again. */
  toggleOrderDetailsRefetch: boolean;
  /**
   * Holds no id twice, in the order in which the ids were first seen.
   */
  viewedStories: Id[];
  settingsModal: boolean;
  showLocationSearch: boolean;
  askLocationInside: boolean;
};

/**
 * `onboardedApp` and `askLocationInside` start true, so both hold until an action says otherwise.
 */
const initialState: MiscState = {
  orderCancelSuccessModalVisible: false,
  homeMounted: false,
  onboardedApp: true,
  pauseAllVideoBanners: false,
  toggleOrderDetailsRefetch: false,
  viewedStories: [],
  settingsModal: false,
  showLocationSearch: false,
  askLocationInside: true,
};

export const showOrderCancelSuccessModal = createAction(
  types.SHOW_ORDER_CANCEL_SUCCESS_MODAL_VISIBLE,
);
export const hideOrderCancelSuccessModal = createAction(
  types.HIDE_ORDER_CANCEL_SUCCESS_MODAL_VISIBLE,
);
export const setHomeMounted = createAction(types.SET_HOME_MOUNTED);
export const setHomeUnMounted = createAction(types.SET_HOME_UNMOUNTED);
export const resetOnboardedApp = createAction(types.RESET_ONBOARDED_APP);
/**
 * Flips the flag, so a reader must watch for a change and not test for true: the second call
 * brings it from true back to false.
 */
export const pauseAllVideoBanners = createAction(types.PAUSE_ALL_VIDEO_BANNERS);
export const refetchOrderDetails = createAction(types.REFETCH_ORDER_DETAILS);
/**
 * No case below answers this action, so it does not change the slice by itself.
 */
export const hydrateViewedStories = createAction(types.HYDRATE_VIEWED_STORES);
/**
 * Adds to the ids held and does not replace them: [3, 5] followed by [8, 3, 8] gives [3, 5, 8].
 * The payload must be a list, since it is spread.
 */
export const updateViewedStories = createAction<Id[]>(types.UPDATE_VIEWED_STORIES);
export const showSettingsModal = createAction(types.SHOW_SETTINGS_MODAL);
export const hideSettingsModal = createAction(types.HIDE_SETTINGS_MODAL);
/**
 * Takes any value, but only `true` itself shows the search; 'yes' or 1 hides it.
 */
export const setShowLocationSearch = createAction<unknown>(types.SET_LOCATION_SEARCH);
/**
 * The opposite default to the location search: only `false` itself turns it off, so null or a
 * missing value turns it on.
 */
export const setAskLocationInside = createAction<unknown>(types.ASK_LOCATION_INSIDE);

export const misc = classicSlice(initialState, (builder) =>
  builder
    .addCase(showOrderCancelSuccessModal, (state) => ({
      ...state,
      orderCancelSuccessModalVisible: true,
    }))
    .addCase(hideOrderCancelSuccessModal, (state) => ({
      ...state,
      orderCancelSuccessModalVisible: false,
    }))
    .addCase(setHomeMounted, (state) => ({ ...state, homeMounted: true }))
    .addCase(setHomeUnMounted, (state) => ({ ...state, homeMounted: false }))
    .addCase(resetOnboardedApp, (state) => ({ ...state, onboardedApp: false }))
    .addCase(pauseAllVideoBanners, (state) => ({
      ...state,
      pauseAllVideoBanners: !state.pauseAllVideoBanners,
    }))
    .addCase(refetchOrderDetails, (state) => ({
      ...state,
      toggleOrderDetailsRefetch: !state.toggleOrderDetailsRefetch,
    }))
    .addCase(updateViewedStories, (state, { payload }) => ({
      ...state,
      viewedStories: [...new Set([...state.viewedStories, ...payload])],
    }))
    .addCase(leaderChanged, (state) => ({ ...state, viewedStories: [] }))
    .addCase(showSettingsModal, (state) => ({ ...state, settingsModal: true }))
    .addCase(hideSettingsModal, (state) => ({ ...state, settingsModal: false }))
    .addCase(setShowLocationSearch, (state, { payload }) => ({
      ...state,
      showLocationSearch: payload === true,
    }))
    .addCase(setAskLocationInside, (state, { payload }) => ({
      ...state,
      askLocationInside: payload !== false,
    })),
);

type Root = { misc: MiscState };

export const selectHomeMounted = (state: Root) => state.misc.homeMounted;
export const selectViewedStories = (state: Root) => state.misc.viewedStories;
export const selectSettingsModal = (state: Root) => state.misc.settingsModal;
export const selectMisc = (state: Root) => state.misc;
