/*
 * Finishes a sign-in: it stores the token, resets the onboarding state, starts the user sync and
 * then sends the login events. The caller names the source of the verified number and gets back
 * the sync's progress and failure to show.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS } from '@/analytics/eventGroups';
import { useUserSync } from '@/components/sync/useUserSync';
import { advertising } from '@/platform/advertising';
import { setText, USER_TOKEN } from '@/platform/storage';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { resetOnboardedApp } from '@/store/slices/misc';

/** What follows an accepted code or device. Only the sync hands the token to the store. */
export function useSignIn(number_source: string) {
  const dispatch = useDispatch();
  const { reset } = useAppNavigation();
  const { sync, isSyncing, syncFailure } = useUserSync(() =>
    reset({ routes: [{ name: 'EnterPhone' }] }),
  );

  async function signIn(token: string) {
    // Both values must be stored before anything else happens. If either write fails, the function
    // rejects here, and neither the sync nor the events follow.
    await Promise.all([setText(USER_TOKEN, token), setText('showPLToPLWelcome', 'true')]);
    dispatch(resetOnboardedApp());
    // Not waited for, so the events below don't depend on how the sync ends.
    sync();
    trackEvent(SIGNUP_FLOW_EVENTS.NUMBER_VERIFIED, { number_source });
    trackEvent(SIGNUP_FLOW_EVENTS.SUCCESSFULL_LOGIN);
    advertising.logEvent('fb_mobile_activate_app', { currency: 'INR' });
  }

  return { signIn, isSigningIn: isSyncing, syncFailure };
}
