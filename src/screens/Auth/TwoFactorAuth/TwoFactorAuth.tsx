/*
 * Shows where the check of a new device stands: waiting for the call, locked out, or rejected.
 * `useCallCheck` owns the stage and the requests, and the components here turn its result into one
 * shared layout of picture, title and text. While waiting, a countdown holds back the link for
 * another call; pressing it restarts the countdown and hands the request to the hook. Once a
 * device is accepted no notice is left, just the loading screen and the dialog for a failed sync.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCountdown } from '@/behaviour/useCountdown';
import { SyncFailedDialog } from '@/components/sync/SyncFailedDialog';
import { Button } from '@/components/ui/buttons/Button';
import { LoadingScreen } from '@/components/ui/feedback/LoadingScreen';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { lifecycle } from '@/platform/lifecycle';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { TextLink } from '../formParts';
import { SignInPage } from '../SignInPage';
import { ClockPicture, RejectedPicture, RingingPicture } from './pictures';
import { useCallCheck } from './useCallCheck';

/**
 * The countdown starts from this at the first render too, so the first repeat also has to wait a
 * minute.
 */
const ANOTHER_CALL_AFTER_SECONDS = 60;

type NoticeProps = PropsWithChildren<{ picture: ReactNode; title: string; text: string }>;

/**
 * Lays out what the three stages share. Children go below the text, and the rejected stage passes
 * none because it offers no way on.
 */
function Notice({ picture, title, text, children }: NoticeProps) {
  return (
    <View style={styles.notice}>
      {picture}
      <Typography role="heading" variant="title_20" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body_text_1" style={styles.text}>
        {text}
      </Typography>
      {children}
    </View>
  );
}

/**
 * The countdown lives in this component, so it goes away with the waiting stage and has no part in
 * the polling, which belongs to the hook.
 */
function Waiting({ onRequestAgain }: { onRequestAgain: () => Promise<void> }) {
  const t = useT();
  const countdown = useCountdown(ANOTHER_CALL_AFTER_SECONDS);

  function requestAgain() {
    // Restarted before the request is sent, so the link is disabled while the answer is under way
    // and a second press can't ask for two calls. If the request gets lost, the user still waits
    // out the new minute.
    countdown.restart();
    return onRequestAgain();
  }

  return (
    <Notice
      picture={<RingingPicture />}
      title={t('screens/Auth/TwoFactorAuth/verifyItsYou')}
      text={t('screens/Auth/TwoFactorAuth/loginDueToAnotherDevice')}
    >
      <View style={styles.call}>
        <Icon name="phone" color={colors.darkGreen} />
        <Typography variant="body_text_2" style={styles.callText}>
          {t('screens/Auth/TwoFactorAuth/someTimeLater')}
        </Typography>
      </View>
      <View style={styles.timerRow}>
        {countdown.isRunning && (
          <Typography role="timer" variant="body_text_3" style={styles.timer}>
            {countdown.label}
          </Typography>
        )}
        <TextLink
          underlined
          label={t('screens/Auth/TwoFactorAuth/requestAgain')}
          disabled={countdown.isRunning}
          onPress={requestAgain}
        />
      </View>
    </Notice>
  );
}

function LockedOut({ hours }: { hours: 1 | 24 }) {
  const t = useT();
  const { reset } = useAppNavigation();
  // Picks the last part of the translation key. The type allows just 1 and 24, so whatever isn't
  // 24 is the one-hour text.
  const wait = hours === 24 ? 'tryAgainAfter24hour' : 'tryAgainAfterOneHour';

  function leave() {
    // A browser tab may have nowhere to go: it is then where the next start would be.
    reset({ routes: [{ name: 'EnterPhone' }] });
    lifecycle.exit();
  }

  return (
    <Notice
      picture={<ClockPicture hours={hours} />}
      title={t('screens/Auth/TwoFactorAuth/sorry')}
      text={t(`screens/Auth/TwoFactorAuth/${wait}`)}
    >
      <Button
        btnText={t('screens/Auth/TwoFactorAuth/okay')}
        height={normalize(40)}
        buttonWidth={normalize(120)}
        borderRadius={12}
        onPress={leave}
      />
    </Notice>
  );
}

export function TwoFactorAuth() {
  const t = useT();
  // `stage` can also be 'ACCEPTED', which matches none of the branches below. The notice then
  // disappears while `isSigningIn` and `syncFailure` carry the rest of the sign-in.
  const { stage, lockedHours, requestAgain, isSigningIn, syncFailure } = useCallCheck();

  return (
    <SignInPage>
      {stage === 'PENDING' && <Waiting onRequestAgain={requestAgain} />}
      {stage === 'LOCKED' && <LockedOut hours={lockedHours} />}
      {stage === 'REJECTED' && (
        <Notice
          picture={<RejectedPicture />}
          title={t('screens/Auth/TwoFactorAuth/accessDenied')}
          text={t('screens/Auth/TwoFactorAuth/youAreNotAllowed')}
        />
      )}
      <LoadingScreen visible={isSigningIn} />
      <SyncFailedDialog {...syncFailure} />
    </SignInPage>
  );
}

/**
 * `callText` takes the width left beside the phone icon, so a long text wraps inside the green
 * box. The minimum width of `timer` keeps the link from shifting as the digits change.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', marginTop: 24 },
  title: { marginTop: 24, textAlign: 'center', color: colors.mediumBlack },
  text: { marginTop: 4, marginBottom: 24, textAlign: 'center', color: colors.lightBlack },
  call: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.veryLightGreen,
  },
  callText: { flex: 1, lineHeight: 22, color: colors.mediumBlack },
  timerRow: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  timer: { minWidth: 40, color: colors.lightBlack },
});
