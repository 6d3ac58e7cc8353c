import { useEffect, useState } from 'react';

import { reportError } from '@/analytics/crashReports';
import { SIGNUP_FLOW_SOURCES } from '@/analytics/eventGroups';
import { failureMessage, failureStatus } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import { isUntold } from '@/api/policy';
import { verifyOtpForLogin } from '@/api/signIn';
import { t } from '@/i18n';
import { getRefererData } from '@/platform/installReferrer';
import { showLongToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectDeepLink } from '@/store/slices/deepLink';

import { useSignIn } from '../useSignIn';
import { buildLoginRequest } from './loginRequest';

/** `verify` signs in, hands over to the check by call, or tells that the code did not pass. */
export function useVerifyCode(phoneNumber: string) {
  const { reset } = useAppNavigation();
  const { signIn, isSigningIn, syncFailure } = useSignIn(SIGNUP_FLOW_SOURCES.MANUALLY);
  const linkData = useAppSelector((state) => selectDeepLink(state).referer?.hashResult?.data);
  const [referrer, setReferrer] = useState({});

  useEffect(() => {
    getRefererData().then(setReferrer, reportError);
  }, []);

  async function submit(otp: string) {
    const request = await buildLoginRequest({ phoneNumber, otp, referrer, linkData });
    const reply = bodyOf(await verifyOtpForLogin(request));
    if (reply.isDeviceVerified) {
      if (!reply.token) throw new Error('The code was accepted without a session.');
      return signIn(reply.token);
    }
    const params = {
      ivrSessionId: String(reply.ivrSessionId ?? ''),
      newTcUser: reply.newTcUser ?? false,
      phone_number: reply.teamLeader?.phone_number ?? phoneNumber,
      callingLimitExceed: reply.callingLimitExceed ?? null,
    };
    reset({ routes: [{ name: 'TwoFactorAuth', params }] });
  }

  const verify = (otp: string) =>
    submit(otp).catch((error) => {
      // There is no session yet, so after a 401 the client says nothing.
      const wasTold = failureMessage(error) && !isUntold(error) && failureStatus(error) !== 401;
      if (!wasTold) showLongToast(t('screens/Auth/EnterOTP/tryAgain'));
    });

  return { verify, isSigningIn, syncFailure };
}
