/*
 * Keeps the last answer for the home page, either its data or its error. The request itself has no
 * case here, so the old page stays while a new one loads.
 */
import { createAction } from '@reduxjs/toolkit';

import type { OpenRecord } from '@/api/reply';

import { GET_HOMEPAGE_FAIL, GET_HOMEPAGE_REQ, GET_HOMEPAGE_SUCCESS } from '../actionTypes';
import { actionWith, classicSlice } from '../slice';

export type HomeState = { data: OpenRecord; error: OpenRecord };

const initialState: HomeState = { data: {}, error: {} };

export const getHomePage = createAction(GET_HOMEPAGE_REQ);
export const getHomePageSuccess = createAction<object>(GET_HOMEPAGE_SUCCESS);
export const getHomePageFail = actionWith(GET_HOMEPAGE_FAIL, (error?: OpenRecord) => ({ error }));

/**
 * Each outcome replaces both fields, so data and error are not filled together. Spreading turns a
 * missing error into `{}`.
 */
export const home = classicSlice(initialState, (builder) =>
  builder
    .addCase(getHomePageSuccess, (_state, { payload }) => ({ data: { ...payload }, error: {} }))
    .addCase(getHomePageFail, (_state, { error }) => ({ data: {}, error: { ...error } })),
);
