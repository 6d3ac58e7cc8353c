/*
 * Checks what a summary, a failure and a withdrawal do to one another in the `pcfp` slice, read
 * mostly through its selectors.
 */
import { stateAfter } from '../../../testing/state';
import * as plan from './pcfp';

const summary = plan.setPCFPSummary({ total_fund_balance: 900 });
const withdrawn = plan.withdrawMoneySuccess({ id: 1 });

// In the second row the failure comes last, so both the 900 and the CREATED must outlive it.
test.each([
  ['a new summary closes the withdrawal', [withdrawn, summary], 900, 'NOT_CREATED'],
  [
    'a failed summary closes nothing, and keeps the last figure',
    [summary, withdrawn, plan.fetchPCFPFailed('down')],
    900,
    'CREATED',
  ],
  ['an unknown fund is no empty one', [plan.fetchPCFPFailed('down')], undefined, 'NOT_CREATED'],
])('%s', (_rule, actions, balance, status) => {
  const state = stateAfter(...actions);
  expect(plan.selectPcfpBalance(state)).toBe(balance);
  expect(plan.selectPcfpWithdrawStatus(state)).toBe(status);
});

// `landingFirstLoad` turns false only on success, so it still tells that no details have come.
test('landing details that fail are not taken for new ones', () => {
  const { pcfp } = stateAfter(plan.fetchLandingPage(), plan.fetchLandingPageError());
  expect(pcfp).toMatchObject({ pageDetailsStatus: 'FETCH_FAILED', landingFirstLoad: true });
});
