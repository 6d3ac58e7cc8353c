import { put } from 'typed-redux-saga';

import { recordsIn } from '@/api/reply';
import * as api from '@/api/savingsPlan';
import { sendWithdrawal } from '@/components/payout/sendWithdrawal';
import { type EffectGroup, latest, leading } from '@/effects/handlers';
import { load } from '@/effects/load';
import * as plan from '@/store/slices/pcfp';

function* withdraw({ payload }: ReturnType<typeof plan.withdrawMoney>) {
  const ending = yield* sendWithdrawal({
    mode: 'pcfp',
    send: () => api.withdrawPFFPMoney(payload),
    succeeded: plan.withdrawMoneySuccess,
    failed: plan.withdrawMoneyFailed,
  });
  if (ending === 'signedOut') return;

  yield* put(plan.fetchPCFPSummary());
  yield* put(plan.fetchLandingPage());
  yield* put(plan.fetchPassbook());
}

export const pcfpWatchers: EffectGroup = [
  latest(plan.fetchPCFPSummary, () =>
    load({ ask: api.getPCFPSummary, loaded: plan.setPCFPSummary, failed: plan.fetchPCFPFailed }),
  ),
  leading(plan.withdrawMoney, withdraw),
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
