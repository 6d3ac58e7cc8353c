import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';

import { failureStatus, isFormerSession, isNoAnswer } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import type { WithdrawalMode } from '@/api/records/wallet';
import type { Answer, OpenRecord } from '@/api/reply';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { reportUnlessFromClient } from '@/effects/session';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { getCurrentRoute } from '@/routes/NavigationService';
import type { RouteParams } from '@/routes/params';
import { selectPcfpBalance } from '@/store/slices/pcfp';
import { selectWalletBalance } from '@/store/slices/wallet';
import { store } from '@/store/store';

import { modeOf } from './accounts';
import { endDoubt, startDoubt } from './withdrawalDoubt';
import { releaseWithdrawal } from './withdrawalHold';

type Sending = {
  mode: WithdrawalMode;
  send: () => Answer<OpenRecord>;
  succeeded: (body: OpenRecord) => Action;
  failed: (error: unknown) => Action;
};

const mayHaveGone = (error: unknown) => isNoAnswer(error) || (failureStatus(error) ?? 0) >= 500;

export const warnMoneyMayHaveGone = () =>
  showAlert('', t('screens/WithdrawMoney/WithdrawContent/mayHaveGone'), [{ text: t('common/ok') }]);

/** Whether the screen on view shows by itself how this withdrawal ends. */
function showsEnding(mode: WithdrawalMode) {
  const { name, params } = getCurrentRoute();
  const { from }: RouteParams = { ...params };
  if (name === 'WithdrawMoney') return mode === 'default';
  return name === 'WithdrawFromAcc' && modeOf(from) === mode;
}

const tellTransferred = (mode: WithdrawalMode) =>
  showAlert(
    t('screens/WithdrawMoney/PaymentStatusModal/congratulations'),
    t(`screens/WithdrawMoney/PaymentStatusModal/${mode === 'pcfp' ? 'CFP' : 'wallet'}ToBankAcc`),
    [{ text: t('common/ok') }],
  );

/** Makes the call, stores and tells what became of it, and frees the hold that the press took. */
export function* sendWithdrawal({ mode, send, succeeded, failed }: Sending) {
  // Noted now: once the call has ended, the balance loads again.
  const state = store.getState();
  const before = mode === 'pcfp' ? selectPcfpBalance(state) : selectWalletBalance(state);
  try {
    yield* call(startDoubt, mode, before);
    const body = bodyOf(yield* call(send));
    yield* call(endDoubt, mode);
    yield* put(succeeded(body));
    if (!showsEnding(mode)) tellTransferred(mode);
    return 'paid';
  } catch (error) {
    if (isFormerSession(error)) return 'signedOut';
    reportUnlessFromClient(error);
    yield* put(failed(error));

    if (mayHaveGone(error)) {
      warnMoneyMayHaveGone();
      return 'inDoubt';
    }
    yield* call(endDoubt, mode);
    tellIfUntold(error);
    return 'refused';
  } finally {
    releaseWithdrawal();
  }
}
