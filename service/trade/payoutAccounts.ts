/*
 * Keeps the accounts to which leaders withdraw money. The first ones share FIRST_ACCOUNTS with the
 * first withdrawals, so both carry the same details. Accounts are marked as deleted and stay in
 * the book, because new ids are derived from its length.
 */
import { defineBook, type Ledger } from '../ledger';
import { leaderPhones } from '../neighbourhood/leaderPhones';
import { leaderByPhone } from '../neighbourhood/leaders';
import { FIRST_ACCOUNTS } from './firstDay/wallet';
import type { Withdrawal } from './wallet';

export type Payee = Pick<Withdrawal, 'mode' | 'accountNumber' | 'upiId'> & {
  holder: string;
  ifsc?: string;
};

/** A deleted one keeps its place, so that no id is given twice. */
export type PayoutAccount = Payee & {
  id: number;
  leaderPhone: string;
  hasWrongDetails?: boolean;
  isDeleted?: boolean;
};

export const payoutAccountIds = { bank: 5001, upi: 5002, wrongDetails: 5003 };

export const payoutAccounts = defineBook<PayoutAccount[]>('payoutAccounts', (ledger) => {
  const leaderPhone = leaderPhones.approved;
  const hers = { leaderPhone, holder: leaderByPhone(ledger, leaderPhone).record.name ?? '' };
  const { bank, upi, wrongDetails } = FIRST_ACCOUNTS;
  return [
    { id: payoutAccountIds.bank, ...hers, ...bank, ifsc: 'NAGR0001234' },
    { id: payoutAccountIds.upi, ...hers, ...upi },
    {
      id: payoutAccountIds.wrongDetails,
      ...hers,
      ...wrongDetails,
      ifsc: 'GRAM0000456',
      hasWrongDetails: true,
    },
  ];
});

export const payoutAccountsOf = (ledger: Ledger, phone: string) =>
  ledger.open(payoutAccounts).filter((one) => one.leaderPhone === phone && !one.isDeleted);

/**
 * The first payee decides what is compared: its UPI id, ignoring case, or else the account number.
 * A bank account therefore never equals a payee that has only a UPI id. The `ifsc` is not
 * compared, so a corrected one still finds the former account.
 */
export const isSamePayee = (one: Payee, other: Partial<Payee>) =>
  one.upiId
    ? one.upiId.toLowerCase() === other.upiId?.toLowerCase()
    : one.accountNumber === other.accountNumber;

/** It takes the place of one with the same number, whose other details were wrong. */
export function addPayoutAccount(ledger: Ledger, leaderPhone: string, payee: Payee) {
  const former = payoutAccountsOf(ledger, leaderPhone).find((one) => isSamePayee(one, payee));
  if (former) former.isDeleted = true;
  const all = ledger.open(payoutAccounts);
  // With the three first accounts in the book, the next id is 5001 + 3 = 5004. Phone and id follow
  // the spread, so the payee can't override them.
  const account: PayoutAccount = { ...payee, leaderPhone, id: payoutAccountIds.bank + all.length };
  all.push(account);
  return account;
}
