/*
 * Holds a single nudge, which each `setNudge` replaces whole.
 */
import { createAction } from '@reduxjs/toolkit';

import type { Nudge } from '@/api/records/boot';

import { SET_NUDGE } from '../actionTypes';
import { classicSlice } from '../slice';

export type NudgeState = { nudge?: Nudge | null };

const initialState: NudgeState = { nudge: null };

/**
 * Null or no payload clears the nudge, so readers must allow for both null and undefined.
 */
export const setNudge = createAction<NudgeState['nudge']>(SET_NUDGE);

export const nudge = classicSlice(initialState, (builder) =>
  builder.addCase(setNudge, (state, { payload }) => ({ ...state, nudge: payload })),
);

export const selectNudge = (state: { nudge: NudgeState }) => state.nudge.nudge;
