/*
 * Polls for the verdict on the device while there is neither a verdict nor a lockout, and signs in
 * with the token of the first usable acceptance. A request for another call may bring a new
 * session, a lockout or a hint to ask at once. The session id, lockout and verdict are kept as
 * state, and the stage is worked out from them on each render.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { SIGNUP_FLOW_SOURCES } from '@/analytics/eventGroups';
import { failureStatus, isNoAnswer } from '@/api/failure';
import { bodyOf } from '@/api/outcome';
import type { Id } from '@/api/reply';
import { type DeviceVerdict, loginRefresh, retryDevice } from '@/api/signIn';
import { isOn } from '@/routes/params';
import { useRouteParams } from '@/routes/useAppNavigation';

import { useSignIn } from '../useSignIn';

const POLL_EVERY_MS = 3000;
const ONE_HOUR_LOCKOUT = 'wait_for_1_hour';
const ALREADY_VERIFIED = 'Device is already verified';

/**
 * True when the request got no answer and carries no status either. Such a failure says nothing
 * about the limit on calls, so it must not lock the user out.
 */
const neverArrived = (error: unknown) => isNoAnswer(error) && !failureStatus(error);

/** Follows the service's call to the leader, and signs in once the device is accepted. */
export function useCallCheck() {
  const params = useRouteParams<'TwoFactorAuth'>();
  const { phone_number = '' } = params;
  const { signIn, isSigningIn, syncFailure } = useSignIn(SIGNUP_FLOW_SOURCES.CALL_VERIFICATION);
  const [ivrSessionId, setSessionId] = useState<Id | undefined>(params.ivrSessionId);
  // An empty string in the route parameters counts as no lockout.
  const [lockout, setLockout] = useState(params.callingLimitExceed || null);
  const [verdict, setVerdict] = useState<DeviceVerdict>('PENDING');
  const isAccepted = useRef(false);

  async function askForVerdict() {
    const answer = await loginRefresh({
      ivrSessionId,
      phone_number,
      newTcUser: isOn(params.newTcUser),
    })
      .then(bodyOf)
      .catch(() => undefined);
    // Several questions can be under way at once.
    if (!answer || isAccepted.current) return;

    if (answer.is_device_verified === 'REJECTED') setVerdict('REJECTED');
    if (answer.is_device_verified === 'ACCEPTED' && answer.token) {
      // Set in the ref before the wait below, because answers already under way hold older state
      // and would otherwise sign in twice or show a rejection.
      isAccepted.current = true;
      setVerdict('ACCEPTED');
      await signIn(answer.token);
    }
  }

  const isWaiting = verdict === 'PENDING' && !lockout;
  // Lets the running timer use the newest values without making them reasons to restart it.
  const poll = useEffectEvent(askForVerdict);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => poll(), POLL_EVERY_MS);
    return () => clearInterval(timer);
  }, [isWaiting, ivrSessionId]);

  // The order matters: a new session wins over a limit, and an answer with none of the known
  // fields counts as a one-hour lockout.
  async function askForCall() {
    const answer = bodyOf(await retryDevice({ phone_number, ivrSessionId }));
    if (answer.ivrSessionId) setSessionId(answer.ivrSessionId);
    else if (answer.callingLimitExceed) setLockout(answer.callingLimitExceed);
    else if (answer.message === ALREADY_VERIFIED) await askForVerdict();
    else setLockout(ONE_HOUR_LOCKOUT);
  }

  const requestAgain = () =>
    askForCall().catch((error) => {
      if (!neverArrived(error)) setLockout(ONE_HOUR_LOCKOUT);
    });

  const lockedHours = lockout === 'wait_for_24_hour' ? 24 : 1;
  // An acceptance beats a lockout, since its question may have been asked before the limit was
  // reached. A lockout in turn hides a rejection.
  const stage = verdict !== 'ACCEPTED' && lockout ? 'LOCKED' : verdict;
  return { stage, lockedHours, requestAgain, isSigningIn, syncFailure } as const;
}
