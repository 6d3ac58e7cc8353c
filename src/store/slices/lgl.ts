import { createAction } from '@reduxjs/toolkit';

import type { LglData } from '@/api/records/ladder';

import { GET_LGL_FAIL, GET_LGL_REQ, GET_LGL_SUCCESS } from '../actionTypes';
import { changesSoFar } from '../changes';
import { actionWith, classicSlice } from '../slice';
import { setLanguage } from './auth';

export type LglState = {
  /** Empty after a failure. */
  data: LglData;
  error?: string;
  /** The count of changes when it was last asked for. */
  askedAt?: number;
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

export const getLGL = createAction(GET_LGL_REQ, () => ({
  payload: undefined,
  meta: { askedAt: changesSoFar() },
}));
export const getLGLSuccess = createAction<LglData>(GET_LGL_SUCCESS);
export const getLGLFail = actionWith(GET_LGL_FAIL, (failure?: unknown) => ({
  error: (failure as Refusal)?.response?.data?.error,
}));

export const lgl = classicSlice(initialState, (builder) =>
  builder
    .addCase(getLGL, (state, { meta }) => ({ ...state, ...meta }))
    .addCase(getLGLSuccess, ({ askedAt }, { payload }) => ({
      data: { ...payload },
      error: '',
      askedAt,
    }))
    .addCase(getLGLFail, (_state, { error }) => ({ data: {}, error }))
    // The service wrote its texts in the former language.
    .addCase(setLanguage, () => initialState),
);

type Root = { lgl: LglState };

export const selectGrowthLadder = (state: Root) => state.lgl;

/** False for the placeholders of the start, and after a failure. */
export const selectHasJourney = ({ lgl: { data } }: Root) =>
  data !== initialState.data && Object.keys(data).length > 0;
