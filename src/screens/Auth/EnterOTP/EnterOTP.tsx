import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS } from '@/analytics/eventGroups';
import { sendOtpToUser } from '@/api/signIn';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useCountdown } from '@/behaviour/useCountdown';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { SyncFailedDialog } from '@/components/sync/SyncFailedDialog';
import { ProceedButton } from '@/components/ui/buttons/ProceedButton';
import { LoadingScreen } from '@/components/ui/feedback/LoadingScreen';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { sms } from '@/platform/sms';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { StepHeading, TextLink } from '../formParts';
import { SignInPage } from '../SignInPage';
import { StreetPicture } from '../StreetPicture';
import { CodeBoxes } from './CodeBoxes';
import { codeInMessage, emptyEntry, entryOf, isWhole } from './codeEntry';
import { useVerifyCode } from './useVerifyCode';

const RESEND_AFTER_SECONDS = 30;
const SLIDE_IN_MS = 500;
/** The keyboard would cover the message that tells what was wrong. */
const READING_TIME_MS = 3000;

export function EnterOTP() {
  const t = useT();
  const { phoneNumber = '' } = useRouteParams<'EnterOTP'>();
  const { goBack } = useAppNavigation();
  const { verify, isSigningIn, syncFailure } = useVerifyCode(phoneNumber);
  const { run, isBusy } = useOneAtATime();
  const countdown = useCountdown(RESEND_AFTER_SECONDS);
  const button = useRef<View>(null);
  const [entry, setEntry] = useState(emptyEntry(SLIDE_IN_MS));
  const [awaitsSms, setAwaitsSms] = useState(true);

  useEffect(() => {
    if (!awaitsSms) return;
    return sms.listen((text) => {
      const code = codeInMessage(text);
      if (!code) return;
      setEntry(entryOf(code));
      setAwaitsSms(false);
    });
  }, [awaitsSms]);

  async function submitCode() {
    await verify(entry.code);
    setEntry(emptyEntry(READING_TIME_MS));
  }

  const proceed = () => isWhole(entry) && run(submitCode);

  function resend() {
    setEntry(emptyEntry());
    countdown.restart();
    void ifAccepted(sendOtpToUser(phoneNumber, false));
    trackEvent(SIGNUP_FLOW_EVENTS.RESEND_OTP);
  }

  function changeNumber() {
    trackEvent(SIGNUP_FLOW_EVENTS.CHANGE_NUMBER);
    goBack();
  }

  return (
    <SignInPage ground={<StreetPicture />}>
      <StepHeading
        step={t('screens/Auth/EnterOTP/enterOTP')}
        title={t('screens/Auth/EnterOTP/verifyNumber').trimStart()}
      />
      <CodeBoxes
        entry={entry}
        onChange={setEntry}
        // With a real keyboard, Enter then presses the button.
        onWhole={() => button.current?.focus()}
        onSubmit={proceed}
      />
      <View style={styles.timerRow}>
        <Typography role="timer" variant="body_text_3" style={styles.quiet}>
          {countdown.label}
        </Typography>
        <TextLink
          label={t('screens/Auth/EnterOTP/resend')}
          disabled={countdown.isRunning || isBusy}
          onPress={resend}
        />
      </View>
      <ProceedButton
        ref={button}
        testID={TestIds.Enter_Otp}
        text={t('screens/Auth/EnterOTP/goAhead')}
        loading={isBusy}
        disabled={!isWhole(entry)}
        onPress={proceed}
      />
      <View style={styles.sentTo}>
        <Typography variant="body_text_3" style={[styles.quiet, styles.caption]}>
          {t('screens/Auth/EnterOTP/OTPSent', { phone: phoneNumber })}
        </Typography>
        <TextLink
          label={t('screens/Auth/EnterOTP/changeNumber')}
          disabled={isBusy}
          onPress={changeNumber}
        />
      </View>
      <LoadingScreen visible={isSigningIn} />
      <SyncFailedDialog {...syncFailure} />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  timerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  quiet: { color: colors.lightBlack },
  sentTo: { alignItems: 'center', marginTop: 18 },
  caption: { marginBottom: -10, textAlign: 'center' },
});
