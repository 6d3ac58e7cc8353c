import { trackEvent } from '@/analytics/AnalyticsTracker';
import { SIGNUP_FLOW_EVENTS } from '@/analytics/eventGroups';
import { outcomeOf } from '@/api/outcome';
import { signUp } from '@/api/signIn';
import { getNudge } from '@/api/startUp';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { type AddressValues, normaliseAddressLine } from '@/components/address/addressRules';
import { setText } from '@/platform/storage';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { restoreUserToken } from '@/store/slices/auth';
import { setNudge } from '@/store/slices/nudge';

const normalised = (address: AddressValues) => ({
  ...address,
  address1: normaliseAddressLine(address.address1),
  address2: normaliseAddressLine(address.address2),
  landmark: normaliseAddressLine(address.landmark),
});

/** Sends a valid address and leaves the form. On a failure it stays. */
export function useSaveAddress() {
  const dispatch = useDispatch();
  const { goBack, replace } = useAppNavigation();
  const { fromPlaceOrder, inputSource, source } = useRouteParams<'TLAddress'>();

  function leave() {
    if (isOn(fromPlaceOrder)) replace('ConfirmOrder');
    else if (inputSource === 'locationViaAddress') replace('HomeStack');
    else goBack();
  }

  async function refreshNudge() {
    const nudge = outcomeOf(await getNudge().catch(() => undefined));
    if (nudge.kind === 'accepted') dispatch(setNudge(nudge.body));
  }

  return async function save(address: AddressValues) {
    const saved = await ifAccepted(signUp(normalised(address)));
    if (!saved) return;

    await setText('address_added', 'true');
    trackEvent(SIGNUP_FLOW_EVENTS.ADDRESS_SUBMIT, source === undefined ? {} : { source });
    leave();
    if (!saved.body) return;
    void refreshNudge();
    dispatch(restoreUserToken());
  };
}
