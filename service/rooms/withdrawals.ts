import type { PcfpSummary } from '../../src/api/records/wallet';
import type { AmountCheck } from '../../src/api/wallet';
import { sayTo } from '../neighbourhood/language';
import { signedInLeader } from '../neighbourhood/sessions';
import { get, post, type Call, type Route } from '../router';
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
  const fault = faultOfAmount(textOf(call.body.amount), withdrawableOf(call.ledger, phone));
  return { errors: fault ? [{ message: sayTo(record)(...fault) }] : [] };
}

const withdrawing = (step: typeof withdrawFromWallet | typeof withdrawFromPlan) => (call: Call) => {
  const account = askedPayoutAccount(call, call.body.fund_account_id);
  const { amount } = step(call.ledger, account, textOf(call.body.amount));
  return { success: true, amount };
};

const planSummary = (call: Call): PcfpSummary => ({
  total_fund_balance: planFundOf(call.ledger, signedInLeader(call).phone),
});

function planPassbook(call: Call) {
  const rows = planRowsOf(call.ledger, signedInLeader(call).phone);
  return pageOf(rows, call.query).map(({ type, amount, at }) => ({ type, amount, date: at }));
}

export const withdrawalRoutes: Route[] = [
  post('/leader/wallet/validate-amount', checkAmount),
  post('/leader/wallet/withdraw', withdrawing(withdrawFromWallet)),
  post('/leader/pcfp/withdraw', withdrawing(withdrawFromPlan)),
  get('/leader/pcfp/summary', planSummary),
  get('/leader/pcfp/landing-info', (call) => ({
    ...planSummary(call),
    least_withdrawal: LEAST_WITHDRAWAL,
  })),
  get('/leader/pcfp/get-all-transactions', planPassbook),
];
