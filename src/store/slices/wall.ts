/*
 * Keeps what the wall has to remember between screens: the new-post dot, polls, follow flags and
 * post impressions. Polls and follow flags are merged into maps by id, and impressions are
 * appended to a list, so an action touches only what it names. `trackImpression` and the two
 * `processPending` actions have no case here and leave this slice as it is.
 */
import { createAction } from '@reduxjs/toolkit';

import type { PollData } from '@/api/records/wall';
import type { Id } from '@/api/reply';

import * as types from '../actionTypes';
import { classicSlice } from '../slice';

export type WallState = {
  /** The community tab shows its new-post dot. */
  indicatorFlag: boolean;
  polls: Record<string, PollData>;
  /**
   * Keyed by user id. A missing entry means that no flag was ever set, which `selectIsFollowing`
   * returns as undefined, not false.
   */
  following: Record<string, boolean>;
  /**
   * Kept in the order given; a uuid added twice stands here twice.
   */
  impressionPostIds: { uuid: string }[];
};

const initialState: WallState = {
  indicatorFlag: true,
  polls: {},
  following: {},
  impressionPostIds: [],
};

export const setIndicator = createAction(
  types.SET_SHOW_PARIVAAR_NOTIFICATION,
  (payload: { indicatorFlag?: boolean } = {}) => ({ payload }),
);
/**
 * Without a poll or its id there is no key to store under, so the case returns the same state
 * object and subscribers see no change.
 */
export const setPoll = createAction<PollData | undefined>(types.SET_POLL);
export const setFollowing = createAction<{ followedUserId: Id; isFollowed: boolean }>(
  types.SET_FOLLOWING,
);
/**
 * The list is wrapped as `postIds`, which is where the case looks for it.
 */
export const addImpressionPosts = createAction(
  types.SET_IMPRESSION_POSTS,
  (postIds: WallState['impressionPostIds']) => ({ payload: { postIds } }),
);
export const trackImpression = createAction<string>(types.TRACK_POST_IMPRESSION);
export const processPendingPostImpressionsDebounced = createAction(
  types.PROCESS_PENDING_POST_IMPRESSIONS_DEBOUNCED,
);
export const processPendingPostImpressionsImmediate = createAction(
  types.PROCESS_PENDING_POST_IMPRESSIONS_IMMEDIATE,
);

export const wall = classicSlice(initialState, (builder) =>
  builder
    .addCase(setIndicator, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setPoll, (state, { payload }) =>
      payload?.poll?.id
        ? { ...state, polls: { ...state.polls, [payload.poll.id]: payload } }
        : state,
    )
    .addCase(setFollowing, (state, { payload }) => ({
      ...state,
      following: { ...state.following, [payload.followedUserId]: payload.isFollowed },
    }))
    .addCase(addImpressionPosts, (state, { payload }) => ({
      ...state,
      impressionPostIds: [...state.impressionPostIds, ...payload.postIds],
    })),
);

type Root = { wall: WallState };

export const selectHasNewPosts = (state: Root) => state.wall.indicatorFlag;
export const selectPoll = (state: Root, pollId: Id) => state.wall.polls[pollId];
export const selectIsFollowing = (state: Root, userId: Id) => state.wall.following[userId];
export const selectImpressionPostIds = (state: Root) => state.wall.impressionPostIds;
