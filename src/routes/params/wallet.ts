import type { OpenRecord } from '@/api/reply';

type WithdrawalMode = 'default' | 'pcfp';

export type WalletParams = {
  WithdrawMoney: { from: WithdrawalMode };
  WithdrawFromAcc: { from: WithdrawalMode; item: OpenRecord };
  VerifyAccount: { type: 'create' | 'delete'; item: OpenRecord };
  AddBankDetails: { account_type: string; edit: boolean; data: OpenRecord };
  BankDetailsForm: { mode: string; bank_details: OpenRecord };
};
