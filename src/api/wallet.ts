import { get, post } from './client';
import type { LeaderBankAccount } from './records/leader';
import type { Amount } from './records/money';
import type {
  FundAccount,
  PassbookPage,
  TransactionsOfType,
  WalletContent,
  WalletMetaData,
  WalletSummary,
} from './records/wallet';
import type { Id, OpenRecord, Page } from './reply';

/** The dates go back exactly as the wallet's default filter gave them. */
type Period = { from?: string; to?: string };

/** A bank account ("bank_account") or a UPI address ("vpa"), as the leader enters it. */
export type AccountFields = {
  account_type?: string;
  name?: string;
  ifsc?: string;
  account_number?: string | null;
  upi_address?: string | null;
};

/** `type` is "create" or "delete": the change that the one-time code is for. */
export type AccountChange = AccountFields & {
  type?: string;
  otp?: string;
  fund_account_id?: Id;
  edit?: boolean;
};

/** What the service says against the fields of an account. */
export type FieldErrors = { [Field in keyof AccountFields]?: { message?: string } | null };

/** The body of a refused code request (`errors`) or of a refused change; a wrong code is "INVALID_OTP". */
export type AccountRefusal = {
  error?: string;
  message?: string;
  errors?: FieldErrors | null;
  createAccountResult?: { errors?: FieldErrors | null } | null;
};

export type UpiCheck = { success?: boolean; customer_name?: string | null };

export type IfscDetails = { BANK?: string; BRANCH?: string };

export type AmountCheck = { errors?: ({ message?: string } | null)[] | null };

export type Withdrawal = { fund_account_id: Id; amount: Amount; mode?: string };

export const getAllWalletMetaData = () => get<WalletMetaData>('/leader/wallet-metadata');

export const getWalletSummary = ({ from, to }: Period) =>
  get<WalletSummary>('/leader/wallet-summary', { fromDate: from, toDate: to });

export const getWalletTransactionSummary = ({
  from,
  to,
  type,
  limit = 100,
  offset = 0,
}: Period & Page & { type?: string }) =>
  get<TransactionsOfType>('leader/wallet-transaction-by-type', {
    fromDate: from,
    toDate: to,
    type,
    limit,
    offset,
  });

export const getPassbookTransactions = ({
  from,
  to,
  limit = 100,
  offset = 0,
  wt_ids,
}: Period & Page & { wt_ids?: Id | Id[] }) => {
  const ids = String(wt_ids ?? '');
  return get<PassbookPage>('/leader/all-wallet-transactions', {
    fromDate: from,
    toDate: to,
    limit,
    offset,
    ...(ids && { wt_ids: ids }),
  });
};

export const savloCms = () => get<WalletContent>('/leader/wallet/cms');

export const getFundAccounts = () => get<FundAccount[]>('/leader/wallet/fund-accounts');

export const getWalletOtp = (change: AccountChange & { isDebug?: boolean }) =>
  post('/leader/wallet/get-otp', { body: change, touches: [] });

export const validateUpi = (body: { upi_address: string }) =>
  post<UpiCheck>('/leader/wallet/validate-upi-v2', { body, touches: [] });

export const createFundAccountBank = (account: AccountChange) =>
  post<FundAccount>('/leader/wallet/fund-account-v2', { body: account, touches: [] });

export const editUserFundAccount = ({ edit, ...account }: AccountChange) =>
  post<OpenRecord>('/leader/wallet/edit-user-fund-account', { body: account, touches: [] });

export const deleteFundAccount = (account: AccountChange) =>
  post('/leader/wallet/delete-fund-account-v2', { body: account, touches: [] });

export const validateAmount = (amount: Amount, mode?: string) =>
  post<AmountCheck>('/leader/wallet/validate-amount', { body: { amount, mode }, touches: [] });

/**
 * After a lost answer, the balance that loads again shows whether the money went. She is told to look
 * there, and the next withdrawal compares it with the one before.
 */
export const withdrawMoney = (withdrawal: Withdrawal) =>
  post<OpenRecord>('/leader/wallet/withdraw', { body: withdrawal, touches: ['wallet'] });

export const getIfscDetails = (ifsc: string) =>
  get<IfscDetails | null>('/leader/wallet/ifsc', { ifsc });

/** `ifsc_code` comes back only when the form was saved. */
export const manageBankDetails = (form: LeaderBankAccount) =>
  post<LeaderBankAccount | null>('leader/edit-tl-bank-account', { body: form, touches: [] });
