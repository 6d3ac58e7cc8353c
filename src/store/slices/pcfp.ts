/*
 * Tracks four requests of the savings plan side by side: the summary, the landing details, the
 * passbook and a withdrawal. Each has its own status fields, so one can fail without touching the
 * others. The summary is the exception: when it arrives it rebuilds the state and so ends a
 * withdrawal and forgets details and passbook. Code that reads those fields must therefore expect
 * them to be undefined.
 */
import { createAction } from '@reduxjs/toolkit';

import type { PcfpSummary } from '@/api/records/wallet';
import type { OpenRecord } from '@/api/reply';
import type { Withdrawal } from '@/api/wallet';

import * as types from '../actionTypes';
import { type CreateStatus, type LoadStatus, STATE_STATUS } from '../actionTypes';
import { changesSoFar } from '../changes';
import { classicSlice, withData, withError } from '../slice';

/** The children's savings plan. A new summary drops every optional field but `askedAt`. */
export type PcfpState = {
  isFetching: boolean;
  pcfpSummary: PcfpSummary;
  /**
   * Null at the start, false after a summary and the reported error after a failure, so test
   * whether it is truthy and do not compare it with null.
   */
  error: unknown;
  /**
   * Stays true through failures and turns false with the first summary.
   */
  isFirstLoad: boolean;
  /** The count of changes when the summary was last asked for. */
  askedAt?: number;
  /**
   * Runs from NOT_CREATED through CREATING to CREATED or CREATE_FAILED. A new summary removes it,
   * which counts as NOT_CREATED again.
   */
  withdrawStatus?: CreateStatus;
  /**
   * Null at first and `{}` after a failure, so the status and not this field tells whether a
   * withdrawal succeeded.
   */
  withdrawData?: OpenRecord | null;
  withdrawError?: unknown;
  landingFirstLoad?: boolean;
  pageDetails?: OpenRecord | null;
  pageDetailsStatus?: LoadStatus;
  allTransactions?: OpenRecord[];
  passbookStatus?: LoadStatus;
};

const initialState: PcfpState = {
  isFetching: true,
  pcfpSummary: {},
  error: null,
  isFirstLoad: true,
  withdrawStatus: STATE_STATUS.NOT_CREATED,
  withdrawData: null,
  withdrawError: null,
  landingFirstLoad: true,
  pageDetails: null,
  pageDetailsStatus: STATE_STATUS.UNFETCHED,
  allTransactions: [],
  passbookStatus: STATE_STATUS.UNFETCHED,
};

/**
 * The count is taken when the action is made and sent as `meta`, so the reducer only copies it and
 * does not read a changing value itself.
 */
export const fetchPCFPSummary = createAction(types.FETCH_PCFP_SUMMARY_REQ, () => ({
  payload: undefined,
  meta: { askedAt: changesSoFar() },
}));
export const setPCFPSummary = createAction(types.SET_PCFP_SUMMARY, withData<PcfpSummary>);
export const fetchPCFPFailed = createAction(types.FETCH_PCFP_SUMMARY_FAILED, withError);
export const fetchLandingPage = createAction(types.FETCH_PCFP_LANDING_PAGE);
export const fetchLandingPageSuccess = createAction(
  types.FETCH_PCFP_LANDING_PAGE_SUCCESS,
  withData<OpenRecord>,
);
/**
 * Carries no error: the slice records that the landing details failed, not why, and keeps the
 * details it had.
 */
export const fetchLandingPageError = createAction(types.FETCH_PCFP_LANDING_PAGE_ERROR);
export const fetchPassbook = createAction(types.FETCH_PASSBOOK);
export const fetchPassbookSuccess = createAction(
  types.FETCH_PASSBOOK_SUCCESS,
  withData<OpenRecord[]>,
);
/**
 * Unlike the landing details, a failed passbook empties its list, so old transactions are not
 * shown beside a failed status.
 */
export const fetchPassbookError = createAction(types.FETCH_PASSBOOK_ERROR, withError);
/**
 * The amount and other details stay in the action; the slice only moves to CREATING, and
 * `withdrawData` keeps its former value until the outcome.
 */
export const withdrawMoney = createAction<Withdrawal>(types.WITHDRAW_PCFP_MONEY);
export const withdrawMoneySuccess = createAction(
  types.WITHDRAW_PCFP_MONEY_SUCCESS,
  withData<OpenRecord>,
);
export const withdrawMoneyFailed = createAction(types.WITHDRAW_PCFP_MONEY_FAILED, withError);

/**
 * The summary case lists its fields without spreading the state, and that is what drops the rest.
 * After a withdrawal is CREATED, a new summary leaves `withdrawStatus` undefined; adding
 * `...state` there would keep it at CREATED.
 */
export const pcfp = classicSlice(initialState, (builder) =>
  builder
    .addCase(fetchPCFPSummary, (state, { meta }) => ({ ...state, isFetching: true, ...meta }))
    // Dropping `withdrawStatus` is what closes the payment pop-up.
    .addCase(setPCFPSummary, ({ askedAt }, { payload }) => ({
      askedAt,
      isFetching: false,
      error: false,
      pcfpSummary: payload.data,
      isFirstLoad: false,
    }))
    // The last figure stays: an empty summary would read as an empty fund.
    .addCase(fetchPCFPFailed, (state, { payload }) => ({
      ...state,
      isFetching: false,
      error: payload.error,
    }))
    .addCase(fetchLandingPage, (state) => ({ ...state, pageDetailsStatus: STATE_STATUS.FETCHING }))
    .addCase(fetchLandingPageSuccess, (state, { payload }) => ({
      ...state,
      landingFirstLoad: false,
      pageDetailsStatus: STATE_STATUS.FETCHED,
      pageDetails: payload.data,
    }))
    .addCase(fetchLandingPageError, (state) => ({
      ...state,
      pageDetailsStatus: STATE_STATUS.FETCH_FAILED,
    }))
    .addCase(fetchPassbook, (state) => ({ ...state, passbookStatus: STATE_STATUS.FETCHING }))
    .addCase(fetchPassbookSuccess, (state, { payload }) => ({
      ...state,
      passbookStatus: STATE_STATUS.FETCHED,
      allTransactions: payload.data,
    }))
    .addCase(fetchPassbookError, (state) => ({
      ...state,
      passbookStatus: STATE_STATUS.FETCH_FAILED,
      allTransactions: [],
    }))
    .addCase(withdrawMoney, (state) => ({ ...state, withdrawStatus: STATE_STATUS.CREATING }))
    .addCase(withdrawMoneySuccess, (state, { payload }) => ({
      ...state,
      withdrawStatus: STATE_STATUS.CREATED,
      withdrawData: payload.data,
      withdrawError: null,
    }))
    .addCase(withdrawMoneyFailed, (state, { payload }) => ({
      ...state,
      withdrawStatus: STATE_STATUS.CREATE_FAILED,
      withdrawData: {},
      withdrawError: payload.error,
    })),
);

type Root = { pcfp: PcfpState };

export const selectPcfp = (state: Root) => state.pcfp;
/** Nothing while the fund is not known. */
export const selectPcfpBalance = (state: Root) => state.pcfp.pcfpSummary?.total_fund_balance;
/**
 * The fallback is needed after each summary, when the field is missing, so callers see NOT_CREATED
 * and never undefined.
 */
export const selectPcfpWithdrawStatus = (state: Root) =>
  state.pcfp.withdrawStatus ?? STATE_STATUS.NOT_CREATED;
