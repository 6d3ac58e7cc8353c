/*
 * Lets the leader take money out of her wallet or her savings plan, and shows what the plan holds.
 * The handlers only read the request and shape the reply; the rules for a withdrawal sit in the
 * steps they call. Checking an amount is a call of its own that withdraws nothing, and the
 * withdrawal does not rely on it having been made.
 */
import type { PcfpSummary } from '../../src/api/records/wallet';
import type {
  getPCFPLandingInfo,
  getPCFPPassbook,
  getPCFPSummary,
  withdrawPFFPMoney,
} from '../../src/api/savingsPlan';
import type { AmountCheck, validateAmount, withdrawMoney } from '../../src/api/wallet';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { type ApiRoute, get, post } from '../operation';
import type { Call } from '../router';
import { withdrawableOf } from '../trade/books';
import { planFundOf, planRowsOf } from '../trade/savingsPlan';
import {
  faultOfAmount,
  LEAST_WITHDRAWAL,
  withdrawFromPlan,
  withdrawFromWallet,
} from '../trade/steps/withdrawals';
import { askedPayoutAccount } from './asked';
import { pageOf, textOf } from './input';

function checkAmount(call: Call): AmountCheck {
  const { phone, record } = signedInLeader(call);
  // A fault is part of a normal answer here, not a refusal, so the app can show it beside the
  // field. An amount without fault gives an empty `errors` list.
  const fault = faultOfAmount(textOf(call.body.amount), withdrawableOf(call.ledger, phone));
  return { errors: fault ? [{ message: sayTo(record)(...fault) }] : [] };
}

/**
 * Wallet and plan differ only in the step that moves the money, so one handler is built for each
 * from the same code. The payout account is looked up first, since the step needs it.
 */
const withdrawing = (step: typeof withdrawFromWallet | typeof withdrawFromPlan) => (call: Call) => {
  const account = askedPayoutAccount(call, call.body.fund_account_id);
  const { amount } = step(call.ledger, account, textOf(call.body.amount));
  // The amount is the one the step reports, not the text the app sent.
  return { success: true, amount };
};

const planSummary = (call: Call): PcfpSummary => ({
  total_fund_balance: planFundOf(call.ledger, signedInLeader(call).phone),
});

function planPassbook(call: Call) {
  const rows = planRowsOf(call.ledger, signedInLeader(call).phone);
  // Paged first and then cut down to three fields, with the stored `at` sent as `date`.
  return pageOf(rows, call.query).map(({ type, amount, at }) => ({ type, amount, date: at }));
}

export const withdrawalRoutes: ApiRoute[] = [
  post<typeof validateAmount>('/leader/wallet/validate-amount').answer(checkAmount),
  post<typeof withdrawMoney>('/leader/wallet/withdraw').answer(withdrawing(withdrawFromWallet)),
  post<typeof withdrawPFFPMoney>('/leader/pcfp/withdraw').answer(withdrawing(withdrawFromPlan)),
  get<typeof getPCFPSummary>('/leader/pcfp/summary').answer(planSummary),
  get<typeof getPCFPLandingInfo>('/leader/pcfp/landing-info').answer((call) => ({
    ...planSummary(call),
    least_withdrawal: LEAST_WITHDRAWAL,
  })),
  get<typeof getPCFPPassbook>('/leader/pcfp/get-all-transactions').answer(planPassbook),
];
