/*
 * Keeps the wallet's period filters, summary and fund accounts, and the progress of creating an
 * account or withdrawing money. Start actions only move a status; the success and failure actions
 * then store the record or the refusal. `setWalletMetaData` must come before `setCurrentFilter`
 * can find a key, since the key is looked up in the stored filters. A summary is stored with the
 * question it answers, and `selectPeriodSummary` compares that with the filter in force, so that a
 * late answer for another period is not shown.
 */
import { createAction } from '@reduxjs/toolkit';

import type {
  FundAccount,
  WalletFilter,
  WalletMetaData,
  WalletPeriod,
  WalletSummary,
} from '@/api/records/wallet';
import { listOf, type OpenRecord, recordsIn } from '@/api/reply';
import type { AccountChange, AccountRefusal, Withdrawal } from '@/api/wallet';

import * as types from '../actionTypes';
import {
  CREATE_FUND_ACCOUNT_BANK_ACTIONS as BANK,
  CREATE_FUND_ACCOUNT_VPA_ACTIONS as VPA,
  type CreateStatus,
  GET_FUND_ACCOUNTS_ACTIONS as ACCOUNTS,
  type LoadStatus,
  STATE_STATUS,
  WITHDRAW_MONEY_ACTIONS as WITHDRAWAL,
} from '../actionTypes';
import { classicSlice, withData } from '../slice';
import { setLanguage } from './auth';

/** The body of the service's refusal. */
export type WalletError = OpenRecord & AccountRefusal;

/** What the stored summary answers. `askedAt` is the count of changes when it was asked for. */
type SummaryQuestion = WalletPeriod & { askedAt: number };

export type WalletState = {
  /**
   * Empty until the metadata arrives. The service's `label` is stored as `text`.
   */
  filters: WalletFilter[];
  /** The applied period: every figure and every list asks with its dates. */
  currentFilter: WalletFilter;
  /** The kind of transaction whose list is open. */
  currentScreen?: { title: string; type: string } | null;
  terms: NonNullable<WalletMetaData['terms']>;
  walletSummary?: WalletSummary | null;
  /**
   * While this is null, `selectPeriodSummary` matches only a filter without dates, because
   * undefined then equals undefined on both sides.
   */
  summaryOf: SummaryQuestion | null;
  /**
   * Turns false with the first stored summary, even an undefined one, and true again on a change
   * of language.
   */
  isFirstLoad: boolean;
  fundAccountsData: FundAccount[];
  fundAccountStatus: LoadStatus;
  fundAccountsError?: WalletError | null;
  /**
   * Null until an attempt ends or is reset, [] after a failure or a reset, and the service's
   * record after a success. An empty array is truthy, so judge success by the status.
   */
  createFundAccountData: OpenRecord | never[] | null;
  createFundAccountStatus: CreateStatus;
  createFundAccountError?: WalletError | null;
  withdrawAmountData: OpenRecord | never[];
  withdrawAmountStatus: CreateStatus;
  withdrawAmountError?: WalletError | null;
};

/** All that holds texts of the service's. A change of language drops it. */
const NO_FIGURES = {
  filters: [],
  currentFilter: { key: 'today', text: 'आजका', data: null },
  terms: [],
  walletSummary: null,
  summaryOf: null,
  isFirstLoad: true,
};

/**
 * Shares `NO_FIGURES` with the language case, so both start the figures alike. The fields listed
 * here by name survive a change of language.
 */
const initialState: WalletState = {
  ...NO_FIGURES,
  currentScreen: null,
  fundAccountsData: [],
  fundAccountStatus: STATE_STATUS.UNFETCHED,
  fundAccountsError: null,
  createFundAccountData: null,
  createFundAccountStatus: STATE_STATUS.NOT_CREATED,
  createFundAccountError: null,
  withdrawAmountData: [],
  withdrawAmountStatus: STATE_STATUS.NOT_CREATED,
  withdrawAmountError: null,
};

/**
 * Puts the refusal under `payload.error`, where the failure cases look for it. Without an error,
 * `accountEnds` and `withdrawalEnds` store null.
 */
const asRefusal = (error?: WalletError | null) => ({ payload: { error } });

export const setCurrentFilter = createAction(
  types.SET_CURRENT_FILTER,
  (key?: string, data?: WalletPeriod | null) => ({ payload: { key, data } }),
);
export const setCurrentScreen = createAction(
  types.SET_CURRENT_WALLET_SCREEN,
  withData<WalletState['currentScreen']>,
);
export const setWalletMetaData = createAction(
  types.SET_WALLET_META_DATA,
  withData<WalletMetaData | undefined>,
);
/**
 * Pass `of` with the dates that were asked for. Left out, it is stored as null, and
 * `selectPeriodSummary` then withholds the summary from a filter that has dates.
 */
export const setWalletSummary = createAction(
  types.SET_WALLET_SUMMARY,
  (data?: WalletSummary, of: SummaryQuestion | null = null) => ({ payload: { data, of } }),
);
export const fetchFundAccounts = createAction(ACCOUNTS.FETCH_FUND_ACCOUNTS);
export const fetchedFundAccounts = createAction(
  ACCOUNTS.FETCHED_FUND_ACCOUNTS,
  withData<FundAccount[]>,
);
export const failedFetchFundAccounts = createAction(ACCOUNTS.FAILED_FETCH_FUND_ACCOUNTS, asRefusal);
export const createFundAccountBank = createAction<AccountChange>(BANK.CREATE_FUND_ACCOUNT);
export const createdFundAccountBank = createAction(
  BANK.SUCCESS_CREATE_FUND_ACCOUNTS,
  withData<OpenRecord>,
);
export const failedCreateFundAccountBank = createAction(BANK.FAILED_CREATE_FUND_ACCOUNT, asRefusal);
/**
 * Clears a UPI attempt as well, since both kinds share the creation fields.
 */
export const resetFundAccountBank = createAction(BANK.RESET_CREATE_FUND_ACCOUNT);
export const createFundAccountVpa = createAction<AccountChange>(VPA.CREATE_VPA_FUND_ACCOUNT);
export const createdFundAccountVpa = createAction(
  VPA.SUCCESS_CREATE_VPA_FUND_ACCOUNTS,
  withData<OpenRecord>,
);
export const failedCreateFundAccountVpa = createAction(
  VPA.FAILED_CREATE_VPA_FUND_ACCOUNT,
  asRefusal,
);
export const withdrawMoney = createAction<Withdrawal>(WITHDRAWAL.WITHDRAW_MONEY);
export const successWithdrawMoney = createAction(
  WITHDRAWAL.SUCCESS_WITHDRAW_MONEY,
  withData<OpenRecord>,
);
export const failedWithdrawMoney = createAction(WITHDRAWAL.FAILED_WITHDRAW_MONEY, asRefusal);
export const resetWithdrawMoney = createAction(WITHDRAWAL.RESET_WITHDRAW_MONEY);

/**
 * Covers a success with `data`, a failure with `error` and a reset without a payload, so one
 * handler can serve all three.
 */
type Outcome = { payload?: { data?: OpenRecord; error?: WalletError | null } };

/**
 * The record and refusal of the attempt before stay in place until this one ends or is reset.
 */
const creatingAccount = (state: WalletState): WalletState => ({
  ...state,
  createFundAccountStatus: STATE_STATUS.CREATING,
});

/**
 * Takes the closing status and returns the case for it. Each end writes all three fields, so
 * nothing of an earlier attempt remains: a refusal after a success gives CREATE_FAILED, [] and the
 * error. A reset carries no payload and so gives [] and null.
 */
const accountEnds =
  (status: CreateStatus) =>
  (state: WalletState, { payload }: Outcome): WalletState => ({
    ...state,
    createFundAccountStatus: status,
    createFundAccountData: payload?.data ?? [],
    createFundAccountError: payload?.error ?? null,
  });

/**
 * Works as `accountEnds` does, but on fields of its own, so a withdrawal and an account creation
 * can't overwrite each other.
 */
const withdrawalEnds =
  (status: CreateStatus) =>
  (state: WalletState, { payload }: Outcome): WalletState => ({
    ...state,
    withdrawAmountStatus: status,
    withdrawAmountData: payload?.data ?? [],
    withdrawAmountError: payload?.error ?? null,
  });

/**
 * New metadata puts the service's default filter in force, so a period chosen earlier is lost;
 * without a default the filter becomes {}. The account list stays while it is fetched again, but a
 * failed fetch empties it.
 */
export const wallet = classicSlice(initialState, (builder) =>
  builder
    .addCase(setLanguage, (state) => ({ ...state, ...NO_FIGURES }))
    .addCase(setCurrentFilter, (state, { payload: { key, data } }) => {
      // An unknown key falls back to the filter in force. Dates in `data` then go on top: custom
      // from 2024-03-01 to 2024-03-07 with a `toDate` of 2024-03-04 ends on the 4th. The listed
      // filter keeps its own dates, so choosing it again without `data` restores them.
      const chosen = state.filters.find((filter) => filter.key === key) ?? state.currentFilter;
      return { ...state, currentFilter: { ...chosen, ...data } };
    })
    .addCase(setCurrentScreen, (state, { payload }) => ({ ...state, currentScreen: payload.data }))
    .addCase(setWalletMetaData, (state, { payload: { data } }) => ({
      ...state,
      terms: [...listOf(data?.terms)],
      filters: recordsIn(data?.filters?.availableFilters).map(({ label, ...filter }) => ({
        ...filter,
        text: label,
      })),
      currentFilter: data?.filters?.default ?? {},
    }))
    .addCase(setWalletSummary, (state, { payload }) => ({
      ...state,
      walletSummary: payload.data,
      summaryOf: payload.of,
      isFirstLoad: false,
    }))
    .addCase(fetchFundAccounts, (state) => ({ ...state, fundAccountStatus: STATE_STATUS.FETCHING }))
    .addCase(fetchedFundAccounts, (state, { payload }) => ({
      ...state,
      fundAccountsData: payload.data,
      fundAccountStatus: STATE_STATUS.FETCHED,
      fundAccountsError: null,
    }))
    .addCase(failedFetchFundAccounts, (state, { payload }) => ({
      ...state,
      fundAccountsData: [],
      fundAccountStatus: STATE_STATUS.FETCH_FAILED,
      fundAccountsError: payload.error,
    }))
    .addCase(createFundAccountBank, creatingAccount)
    .addCase(createFundAccountVpa, creatingAccount)
    .addCase(createdFundAccountBank, accountEnds(STATE_STATUS.CREATED))
    .addCase(createdFundAccountVpa, accountEnds(STATE_STATUS.CREATED))
    .addCase(failedCreateFundAccountBank, accountEnds(STATE_STATUS.CREATE_FAILED))
    .addCase(failedCreateFundAccountVpa, accountEnds(STATE_STATUS.CREATE_FAILED))
    .addCase(resetFundAccountBank, accountEnds(STATE_STATUS.NOT_CREATED))
    .addCase(withdrawMoney, (state) => ({ ...state, withdrawAmountStatus: STATE_STATUS.CREATING }))
    .addCase(successWithdrawMoney, withdrawalEnds(STATE_STATUS.CREATED))
    .addCase(failedWithdrawMoney, withdrawalEnds(STATE_STATUS.CREATE_FAILED))
    .addCase(resetWithdrawMoney, withdrawalEnds(STATE_STATUS.NOT_CREATED)),
);

type Root = { wallet: WalletState };

export const selectWallet = (state: Root) => state.wallet;
export const selectWalletFilter = (state: Root) => state.wallet.currentFilter;
/**
 * Gives the stored summary whatever its period; use `selectPeriodSummary` where the figures must
 * fit the filter in force.
 */
export const selectWalletSummary = (state: Root) => state.wallet.walletSummary;
/** The summary, unless it is still that of another period. */
export const selectPeriodSummary = ({
  wallet: { walletSummary, summaryOf, currentFilter },
}: Root) =>
  summaryOf?.fromDate === currentFilter.fromDate && summaryOf?.toDate === currentFilter.toDate
    ? walletSummary
    : undefined;
/**
 * Looks the name up in the list because the service's default is stored as it comes and may lack
 * `text`. Gives '' while no listed filter has the key.
 */
export const selectFilterName = ({ wallet: { filters, currentFilter } }: Root) =>
  filters.find(({ key }) => key === currentFilter.key)?.text ?? '';
export const selectWalletBalance = (state: Root) => state.wallet.walletSummary?.totals?.balance;
export const selectFundAccounts = (state: Root) => state.wallet.fundAccountsData;
export const selectFundAccountStatus = (state: Root) => state.wallet.fundAccountStatus;
export const selectAccountCreationStatus = (state: Root) => state.wallet.createFundAccountStatus;
export const selectWithdrawStatus = (state: Root) => state.wallet.withdrawAmountStatus;
