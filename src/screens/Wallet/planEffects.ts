import { delay, put, race, take } from 'typed-redux-saga';

import { recordsIn } from '@/api/reply';
import * as api from '@/api/savingsPlan';
import { sendWithdrawal } from '@/components/payout/sendWithdrawal';
import { type EffectGroup, latest, leading } from '@/effects/handlers';
import { isSignOut, load } from '@/effects/load';
import * as plan from '@/store/slices/pcfp';

/** How long the leader can read that her money is on its way: the new summary closes that view. */
const SUCCESS_SHOWN_MS = 3000;

const withdraw = ({ payload }: ReturnType<typeof plan.withdrawMoney>) =>
  sendWithdrawal({
    mode: 'pcfp',
    send: () => api.withdrawPFFPMoney(payload),
    succeeded: plan.withdrawMoneySuccess,
    failed: plan.withdrawMoneyFailed,
  });

function* reloadPages() {
  yield* put(plan.fetchLandingPage());
  yield* put(plan.fetchPassbook());
}

function* reload() {
  yield* put(plan.fetchPCFPSummary());
  yield* reloadPages();
}

function* reloadOnceRead() {
  const ending = yield* race({
    isRead: delay(SUCCESS_SHOWN_MS),
    // Closing the view asks for the summary by itself.
    isClosed: take(plan.fetchPCFPSummary),
    isSignedOut: take(isSignOut),
  });
  if (ending.isRead) yield* reload();
  if (ending.isClosed) yield* reloadPages();
}

export const pcfpWatchers: EffectGroup = [
  latest(plan.fetchPCFPSummary, () =>
    load({ ask: api.getPCFPSummary, loaded: plan.setPCFPSummary, failed: plan.fetchPCFPFailed }),
  ),
  leading(plan.withdrawMoney, withdraw),
  latest(plan.withdrawMoneySuccess, reloadOnceRead),
  latest(plan.withdrawMoneyFailed, reload),
  latest(plan.fetchLandingPage, () =>
    load({
      ask: api.getPCFPLandingInfo,
      loaded: plan.fetchLandingPageSuccess,
      failed: () => plan.fetchLandingPageError(),
    }),
  ),
  latest(plan.fetchPassbook, () =>
    load({
      ask: () => api.getPCFPPassbook(),
      loaded: (rows) => plan.fetchPassbookSuccess(recordsIn(rows)),
      failed: plan.fetchPassbookError,
    }),
  ),
];
