import { createAction } from '@reduxjs/toolkit';

import type { LglData } from '@/api/records/ladder';

import { GET_LGL_FAIL, GET_LGL_REQ, GET_LGL_SUCCESS } from '../actionTypes';
import { actionWith, classicSlice } from '../slice';

export type LglState = {
  /** Empty after a failure. */
  data: LglData;
  error?: string;
};

const initialState: LglState = {
  data: {
    currentLevel: {},
    nextLevelToShow: {},
    inCompleteLevels: [],
    widget: {},
    blacklisted: false,
  },
  error: '',
};

type Refusal = { response?: { data?: { error?: string } | null } } | null | undefined;

export const getLGL = createAction(GET_LGL_REQ);
export const getLGLSuccess = createAction<LglData>(GET_LGL_SUCCESS);
export const getLGLFail = actionWith(GET_LGL_FAIL, (failure?: unknown) => ({
  error: (failure as Refusal)?.response?.data?.error,
}));

export const lgl = classicSlice(initialState, (builder) =>
  builder
    .addCase(getLGLSuccess, (_state, { payload }) => ({ data: { ...payload }, error: '' }))
    .addCase(getLGLFail, (_state, { error }) => ({ data: {}, error })),
);

type Root = { lgl: LglState };

export const selectGrowthLadder = (state: Root) => state.lgl;

/** False for the placeholders of the start, and after a failure. */
export const selectHasJourney = ({ lgl: { data } }: Root) =>
  data !== initialState.data && Object.keys(data).length > 0;
