import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LOCATION_EVENTS } from '@/analytics/eventGroups';
import type { LeaderUser } from '@/api/records/leader';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { saveLocation } from '@/components/location/locating';
import type { Coordinates } from '@/platform/location/types';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectUser, setTeamLeaderDetails, setUpdatedBasicInfo } from '@/store/slices/auth';
import { selectConfig } from '@/store/slices/configReducer';

const placeOf = ({ city, pincode, lat, lng }: LeaderUser) => ({
  inputSource: 'locationViaAddress',
  city,
  pincode,
  lat,
  lng,
});

/** Saves a point, and goes on by whether it is served and by where the leader came from. */
export function useConfirmPoint() {
  const dispatch = useDispatch();
  const { push, replace, reset } = useAppNavigation();
  const params = useRouteParams<'LocationViaAddress'>();
  const { earlyJourney } = useAppSelector(selectConfig);
  const { supportTicket, plDropDownOptions, ...held } = useAppSelector(selectUser);
  const ask = useLatestQuestion();

  const fromEnterAddress = isOn(params.fromEnterAddress);
  const fromNotServiceable = isOn(params.fromNotServiceable);
  const origin = {
    fromProfile: isOn(params.fromProfile),
    fromDrawer: isOn(params.fromDrawer),
    fromSupport: isOn(params.fromSupport),
  };

  function goOn(leader: LeaderUser, point: Coordinates) {
    if (!leader.is_serviceable) {
      trackEvent(LOCATION_EVENTS.NOT_SERVICEABLE_SIGNUP, point);
      const wayBack = fromEnterAddress ? { fromEnterAddress } : {};
      return replace('NotServicable', { ...origin, fromNotServiceable, ...wayBack });
    }
    if (fromEnterAddress) {
      const { lat, lng, pincode, city } = leader;
      // Lines from another pincode describe another house. The service goes on sending them.
      const isFormerHouse = held.address1 && String(pincode) !== String(held.pincode);
      const { address1, address2 } = isFormerHouse ? { address1: '', address2: '' } : held;
      // Opened again without parameters, the form must find the saved point.
      dispatch(setUpdatedBasicInfo({ lat, lng, pincode, city, address1, address2 }));
      // After a detour, the page about the unserved place would stay beneath the form.
      return reset({
        routes: [{ name: 'EnterAddress', params: { ...placeOf(leader), address1, address2 } }],
      });
    }
    trackEvent(LOCATION_EVENTS.SERVICEABLE_SIGNUP, point);
    if (fromNotServiceable || Object.values(origin).includes(true)) {
      return push('TLAddress', { ...placeOf(leader), ...origin });
    }
    // These three come with other calls: the record alone would take them from the leader.
    dispatch(setTeamLeaderDetails({ ...leader, earlyJourney, supportTicket, plDropDownOptions }));
  }

  return async function confirm(point: Coordinates) {
    const isOpen = ask();
    const leader = await saveLocation(point);
    if (leader && isOpen()) goOn(leader, point);
  };
}
