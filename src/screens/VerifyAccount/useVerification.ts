import { useEffect, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { ACCOUNT_ADDED, ACCOUNT_DELETED } from '@/analytics/eventConstants';
import { failureBody, isNoAnswer } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { type Id, recordsIn } from '@/api/reply';
import { deleteFundAccount, getFundAccounts, getWalletOtp } from '@/api/wallet';
import { ifAccepted, tellIfUntold } from '@/behaviour/ifAccepted';
import { sendOnce } from '@/behaviour/sendOnce';
import { showSnackbarFor } from '@/behaviour/showSnackbarFor';
import { isCreatingAccount, useAccountCreation } from '@/components/payout/accountCreation';
import { isUpi } from '@/components/payout/accounts';
import { isWrongCode } from '@/components/payout/refusals';
import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { sms } from '@/platform/sms';
import type { WalletParams } from '@/routes/params/wallet';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { resetSnackbar } from '@/store/slices/snackbar';
import {
  createFundAccountBank,
  createFundAccountVpa,
  fetchFundAccounts,
} from '@/store/slices/wallet';

import { codeFromSms, emptyCode } from './code';

export type PendingChange = WalletParams['VerifyAccount'];

const REMOVED_NOTICE_MS = 4000;

async function isGone(accountId: Id | undefined) {
  const accounts = bodyOf(await getFundAccounts());
  return (
    Array.isArray(accounts) && !recordsIn(accounts).some(({ id }) => `${id}` === `${accountId}`)
  );
}

/** The code, typed or read from the SMS, and the change that it confirms. */
export function useVerification({ type, item }: PendingChange) {
  const dispatch = useDispatch();
  const { goBack, isFocused } = useAppNavigation();
  const [entry, setEntry] = useState(emptyCode);
  const [hasReadSms, setHasReadSms] = useState(false);
  const clear = () => setEntry(emptyCode());
  const { isCreating } = useAccountCreation({ onFailed: clear });

  useEffect(() => {
    if (hasReadSms) return;
    return sms.listen((text) => {
      const code = codeFromSms(text);
      if (!code) return;
      setEntry(code);
      setHasReadSms(true);
    });
  }, [hasReadSms]);

  async function remove(otp: string) {
    dispatch(resetSnackbar());
    const isRemoved = await sendOnce(
      `deleted account ${item.id}`,
      () => deleteFundAccount({ edit: true, fund_account_id: item.id, otp, type }),
      () => isGone(item.id),
      {
        tellFailure(error) {
          if (isWrongCode(failureBody(error))) clear();
          else tellIfUntold(error);
          if (isNoAnswer(error)) dispatch(fetchFundAccounts());
        },
      },
    );
    if (!isRemoved) return;
    const message = t('screens/VerifyAccount/removedSuccessfully');
    showSnackbarFor(REMOVED_NOTICE_MS, { message, bottom: 0 });
    trackEvent(ACCOUNT_DELETED, { method: item.account_type });
    dispatch(fetchFundAccounts());
    goBack();
  }

  function create(otp: string) {
    trackEvent(ACCOUNT_ADDED, { method: item.account_type });
    const createAccount = isUpi(item) ? createFundAccountVpa : createFundAccountBank;
    dispatch(createAccount({ otp, type, ...item }));
  }

  function verify() {
    if (isCreatingAccount() || !isFocused()) return;
    const otp = entry.boxes.join('');
    if (/^\d+$/.test(otp)) return type === 'delete' ? remove(otp) : create(otp);
    showAlert('', t('screens/VerifyAccount/checkOTP'), [{ text: t('screens/VerifyAccount/yes') }]);
  }

  function resend() {
    clear();
    return ifAccepted(getWalletOtp({ type, isDebug: false, ...item }));
  }

  return { entry, setEntry, isCreating, resend, verify };
}
