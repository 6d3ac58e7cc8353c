import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';

import { trackMilestone } from '@/analytics/advertisingEvents';
import { reportError } from '@/analytics/crashReports';
import { ApiFailure, failureBody, isFormerSession, isNoAnswer } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { type OpenRecord, recordsIn } from '@/api/reply';
import * as api from '@/api/wallet';
import { tellIfUntold } from '@/behaviour/ifAccepted';
import { lookUntilAnswered } from '@/behaviour/sendOnce';
import { isUpi } from '@/components/payout/accounts';
import { complaintAbout, isWrongCode } from '@/components/payout/refusals';
import { sendWithdrawal } from '@/components/payout/sendWithdrawal';
import { type EffectGroup, every, latest, leading } from '@/effects/handlers';
import { load } from '@/effects/load';
import { reportUnlessFromClient } from '@/effects/session';
import { t } from '@/i18n';
import { getText, setText } from '@/platform/storage';
import { showShortToast } from '@/platform/toast';
import { NavigationService } from '@/routes/NavigationService';
import { resetSnackbar, showSnackbar } from '@/store/slices/snackbar';
import * as wallet from '@/store/slices/wallet';

const fetchAccounts = () =>
  load({
    ask: api.getFundAccounts,
    loaded(accounts) {
      if (!Array.isArray(accounts)) throw new ApiFailure('noValue');
      return wallet.fetchedFundAccounts(recordsIn(accounts));
    },
    failed: (error) => wallet.failedFetchFundAccounts(failureBody(error) ?? null),
  });

type Creation = {
  created: (body: OpenRecord) => Action;
  failed: (refusal: wallet.WalletError | null) => Action;
  form: 'AddBankDetails' | 'AddNewUpi';
};

const askAccounts = async () => recordsIn(bodyOf(await api.getFundAccounts()));

/**
 * Without an answer it may have been added all the same: then the list has one that wasn't there
 * before. The account that she corrects has the same number, and was there.
 */
async function addAccount(account: api.AccountChange): Promise<OpenRecord> {
  const before = (await askAccounts()).map(({ id }) => String(id));
  try {
    return bodyOf(await api.createFundAccountBank(account));
  } catch (error) {
    const accounts = (isNoAnswer(error) && (await lookUntilAnswered(askAccounts))) || [];
    const added = accounts
      .filter(({ id }) => !before.includes(String(id)))
      .find((one) =>
        account.upi_address
          ? one.upi_address === account.upi_address
          : String(one.account_number) === account.account_number,
      );
    if (added) return added;
    throw error;
  }
}

function* createAccount(account: api.AccountChange, { created, failed, form }: Creation) {
  yield* put(resetSnackbar());
  try {
    yield* put(created(yield* call(addAccount, account)));
    yield* put(showSnackbar({ message: t('savlo/accountAddedSuccessfully'), bottom: 0 }));
  } catch (error) {
    if (isFormerSession(error)) return;
    reportUnlessFromClient(error);
    const refusal: wallet.WalletError | undefined = isNoAnswer(error)
      ? undefined
      : failureBody(error);
    yield* put(failed(refusal ?? null));
    if (isWrongCode(refusal)) return;

    // A leader who has gone on meanwhile stays where she is.
    const isWaiting = ['VerifyAccount' as const, form].some(NavigationService.isOnView);
    // No parameters: the form that is open below keeps its own.
    if (isWaiting) NavigationService.navigate(form);
    if (isNoAnswer(error)) yield* put(wallet.fetchFundAccounts());

    const errors = refusal?.createAccountResult?.errors;
    const aboutUpi = complaintAbout('upi_address', errors);
    if (aboutUpi) showShortToast(aboutUpi);
    // The bank form shows the others under its fields.
    else if (!errors || !isWaiting || isUpi(account)) tellIfUntold(error);
  }
}

async function reportFirstWithdrawal() {
  if (await getText('isMoneyWithdrawed')) return;
  trackMilestone('first_savlo_withdrawl');
  await setText('isMoneyWithdrawed', 'true');
}

function* withdraw({ payload }: ReturnType<typeof wallet.withdrawMoney>) {
  const ending = yield* sendWithdrawal({
    mode: 'default',
    send: () => api.withdrawMoney(payload),
    succeeded: wallet.successWithdrawMoney,
    failed: (error) => wallet.failedWithdrawMoney(failureBody(error) ?? null),
  });
  // Not waited for: the hold is free, so the next withdrawal must find this handler free too.
  if (ending === 'paid') void reportFirstWithdrawal().catch(reportError);
}

export const walletWatchers: EffectGroup = [
  latest(wallet.fetchFundAccounts, fetchAccounts),
  every(wallet.createFundAccountBank, ({ payload }) =>
    createAccount(payload, {
      created: wallet.createdFundAccountBank,
      failed: wallet.failedCreateFundAccountBank,
      form: 'AddBankDetails',
    }),
  ),
  every(wallet.createFundAccountVpa, ({ payload }) =>
    createAccount(payload, {
      created: wallet.createdFundAccountVpa,
      failed: wallet.failedCreateFundAccountVpa,
      form: 'AddNewUpi',
    }),
  ),
  leading(wallet.withdrawMoney, withdraw),
];
