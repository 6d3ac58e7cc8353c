/*
 * Types the parameters of the withdrawal, account and passbook routes, mostly in terms of the
 * wallet's own records.
 */
import type { LeaderBankAccount } from '@/api/records/leader';
import type { FundAccount, WithdrawalMode } from '@/api/records/wallet';
import type { Id } from '@/api/reply';
import type { AccountFields } from '@/api/wallet';

export type WalletParams = {
  WithdrawMoney: { from: WithdrawalMode };
  WithdrawFromAcc: { from: WithdrawalMode; item: FundAccount };
  /**
   * `item` has to satisfy both types at once: the fund account and the typed account fields.
   */
  VerifyAccount: { type: 'create' | 'delete'; item: FundAccount & AccountFields };
  AddBankDetails: { account_type: string; edit: boolean; data: FundAccount };
  BankDetailsForm: { mode: string; bank_details: LeaderBankAccount };
  /**
   * One id or a list of them, so a reader has to handle both.
   */
  Passbook: { wt_ids: Id | Id[] };
};
