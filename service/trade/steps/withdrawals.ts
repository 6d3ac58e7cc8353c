/*
 * Takes money out for a leader, either from her wallet or from her savings plan. Both ways pass
 * the typed amount through the same checks, each against its own fund, and then append one row to
 * a ledger book. No balance is written here; the row is the whole record of the withdrawal.
 */
import { randomInt } from 'node:crypto';

import type { Ledger } from '../../ledger';
import { now } from '../../neighbourhood/days';
import type { Words } from '../../neighbourhood/language';
import { withdrawableOf } from '../books';
import type { PayoutAccount } from '../payoutAccounts';
import { planFundOf, type PlanRow, savingsPlan } from '../savingsPlan';
import { WITHDRAWAL_REASON } from '../wallet';
import { deny } from './refusals';
import { writeWalletRow } from './wallet';

export const LEAST_WITHDRAWAL = 10;

/** What speaks against an amount, as it was typed. */
export function faultOfAmount(typed: string, available: number): Words | undefined {
  // Digits with at most two decimals: 10.5 passes, while an empty text, -5, 1e3 and 10.555 are
  // turned down before Number reads them.
  if (!/^\d+(\.\d{1,2})?$/.test(typed)) return ['सही अमाउंट डालें', 'Enter a valid amount'];
  if (Number(typed) < LEAST_WITHDRAWAL) {
    return [`कम से कम ₹${LEAST_WITHDRAWAL} निकालें`, `Withdraw at least ₹${LEAST_WITHDRAWAL}`];
  }
  if (Number(typed) > available) {
    return [`आप ₹${available} तक निकाल सकते हैं`, `You can withdraw up to ₹${available}`];
  }
  return undefined;
}

/**
 * The account is looked at before the amount, so wrong details are denied whatever was typed.
 */
function payableAmount(ledger: Ledger, account: PayoutAccount, typed: string, available: number) {
  if (account.hasWrongDetails) {
    deny(ledger, account, 'इस अकाउंट की जानकारी ग़लत है', 'The details of this account are wrong');
  }
  const fault = faultOfAmount(typed, available);
  return fault ? deny(ledger, account, ...fault) : Number(typed);
}

/** The local bank pays at once. */
export function withdrawFromWallet(ledger: Ledger, account: PayoutAccount, typed: string) {
  const { leaderPhone, mode, accountNumber, upiId } = account;
  // The amount is worked out before writeWalletRow is called, and is stored positive: balanceOf
  // subtracts it. randomInt leaves out its upper bound, so the utr has exactly twelve digits.
  return writeWalletRow(ledger, {
    type: 'withdrawal',
    amount: payableAmount(ledger, account, typed, withdrawableOf(ledger, leaderPhone)),
    status: 'processed',
    at: now(),
    utr: String(randomInt(1e11, 1e12)),
    reason: WITHDRAWAL_REASON,
    leaderPhone,
    mode,
    accountNumber,
    upiId,
  });
}

export function withdrawFromPlan(ledger: Ledger, account: PayoutAccount, typed: string) {
  const { id: accountId, leaderPhone } = account;
  const amount = payableAmount(ledger, account, typed, planFundOf(ledger, leaderPhone));
  const row: PlanRow = { type: 'withdrawal', leaderPhone, accountId, amount, at: now() };
  ledger.open(savingsPlan).push(row);
  return row;
}
