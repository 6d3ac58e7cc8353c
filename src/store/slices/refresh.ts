/*
 * Tracks when each screen last loaded, so that a caller can ask whether its content is too old. A
 * load stamps the screen with the current time, leaving it stores null, and a silent refresh ages
 * the stamps that remain. The selector takes the present time as an argument and so does not read
 * the clock itself.
 */
import { createAction } from '@reduxjs/toolkit';

import * as types from '../actionTypes';
import { classicSlice } from '../slice';

export const REFRESH_KEYS = {
  refresh: {
    home: 'Home',
    search: 'Search',
    catnav: 'CatNav',
    pdp: 'PDP',
    coupons: 'Coupons',
    dynamicCMSListing: 'DynamicCmsListing',
  },
} as const;

export type RefreshState = {
  /** When each screen last loaded, in milliseconds; null for a screen that was left. */
  lastFeedRefreshTimestamp: Record<string, number | null> | null;
  /**
   * In milliseconds: 1,800,000 at the start, until setDelayDuration overwrites it.
   */
  feedStaleDelayMs: number;
};

const initialState: RefreshState = {
  lastFeedRefreshTimestamp: null,
  feedStaleDelayMs: 30 * 60_000,
};

const forScreen = (component: string) => ({ payload: { component } });

export const setRefreshTimeStamp = createAction(types.SET_REFRESH_TIMESTAMP, forScreen);
export const resetRefreshTimeStamp = createAction(types.RESET_REFRESH_TIMESTAMP, forScreen);
/**
 * The payload key must match the state field, because the reducer spreads the payload straight
 * into the state.
 */
export const setDelayDuration = createAction(
  types.SET_REFRESH_DURATION,
  (feedStaleDelayMs: number) => ({ payload: { feedStaleDelayMs } }),
);
export const silentRefresh = createAction(types.SILENT_REFRESH);

/**
 * Spreading a null map gives an empty object, so the first stamp needs no special case.
 */
const stamped = (state: RefreshState, component: string, time: number | null): RefreshState => ({
  ...state,
  lastFeedRefreshTimestamp: { ...state.lastFeedRefreshTimestamp, [component]: time },
});

export const refresh = classicSlice(initialState, (builder) =>
  builder
    .addCase(setRefreshTimeStamp, (state, { payload }) =>
      stamped(state, payload.component, Date.now()),
    )
    .addCase(resetRefreshTimeStamp, (state, { payload }) => stamped(state, payload.component, null))
    .addCase(setDelayDuration, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(silentRefresh, (state) => {
      if (!state.lastFeedRefreshTimestamp) return state;
      const times = Object.entries(state.lastFeedRefreshTimestamp);
      // A stamp of 0 makes the age as large as the clock itself, far over the limit. Null is kept,
      // so a screen that was left does not turn stale.
      const stale = times.map(([component, time]) => [component, time === null ? null : 0]);
      return { ...state, lastFeedRefreshTimestamp: Object.fromEntries(stale) };
    }),
);

export function selectIsStale(state: { refresh: RefreshState }, component: string, now: number) {
  const loadedAt = state.refresh.lastFeedRefreshTimestamp?.[component];
  // The loose comparison catches both null, for a screen that was left, and undefined, for one
  // never loaded.
  return loadedAt != null && now - loadedAt > state.refresh.feedStaleDelayMs;
}
