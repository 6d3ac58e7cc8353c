/*
 * Runs the location check for its screen: ask for the permission, find the position, save it, then
 * go by is_serviceable in the saved record. Runs go through useOneAtATime, so a second press
 * starts nothing. No position leads to a retry alert, a lasting refusal to the settings, and
 * searchInstead is the way round the device's position.
 */
import { useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LOCATION_EVENTS } from '@/analytics/eventGroups';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import {
  askForLocationPermission,
  askToTryAgain,
  findPosition,
  saveLocation,
} from '@/components/location/locating';
import { showAlert } from '@/platform/alert';
import { permissions } from '@/platform/permissions';
import type { PermissionAnswer } from '@/platform/permissions/types';
import { removeData } from '@/platform/storage';
import { isOn } from '@/routes/params';
import { useAppNavigation, useRouteParams } from '@/routes/useAppNavigation';
import { useDispatch } from '@/store/hooks';
import { getUserDetailsByTokenRequest, removeNewUserRequest } from '@/store/slices/auth';
import {
  setAskLocationInside,
  setShowLocationSearch,
  showSettingsModal,
} from '@/store/slices/misc';

function openSettings() {
  trackEvent(LOCATION_EVENTS.ANDROID_SETTINGS);
  permissions.openSettings().catch(() => {});
}

function offerSettings() {
  const buttons = [{ text: 'Go to settings', onPress: openSettings }, { text: 'Cancel' }];
  showAlert('Permissions denied', 'Please grant us Location permission', buttons, {
    cancelable: true,
  });
}

/** From the permission, through the device's position, to whether that place is served. */
export function useLocationCheck() {
  const dispatch = useDispatch();
  const { navigate, replace } = useAppNavigation();
  const { fromSignUp = true } = useRouteParams<'Location'>();
  const { run, isBusy } = useOneAtATime();
  const ask = useLatestQuestion();
  const [permission, setPermission] = useState<PermissionAnswer>();

  // Clears both storage marks before telling the store, and does nothing if the screen was opened
  // with fromSignUp off.
  async function forgetBeingNew() {
    if (!isOn(fromSignUp)) return;
    await removeData('newlyCreatedUser');
    await removeData('isUserLoggedInFirst');
    dispatch(removeNewUserRequest());
  }

  function searchInstead() {
    void forgetBeingNew();
    dispatch(setShowLocationSearch(true));
    dispatch(setAskLocationInside(false));
    navigate('LocationViaAddress');
  }

  async function checkPosition(onNoPosition: () => void) {
    const isOpen = ask();
    const point = await findPosition();
    // Finding a position takes time. If the question is out of date by then, nothing is saved and
    // no alert appears.
    if (!isOpen()) return;
    if (!point) return onNoPosition();
    const leader = await saveLocation(point);
    // A refused save ends here: no event, no change of route, and the new-user marks stay.
    if (!leader) return;

    await forgetBeingNew();
    // Null counts as unserved. A served leader is not sent anywhere from here; the record is
    // fetched again into the store.
    if (leader.is_serviceable) {
      trackEvent(LOCATION_EVENTS.SERVICEABLE_SIGNUP, point);
      dispatch(getUserDetailsByTokenRequest({}));
    } else {
      trackEvent(LOCATION_EVENTS.NOT_SERVICEABLE_SIGNUP, point);
      // Asked again, because the save and the storage took time and replace should act only while
      // the question still stands.
      if (isOpen()) replace('NotServicable');
    }
  }

  function check({ isRetry = false } = {}): Promise<void> {
    // The first failure passes no way to the search. The retry runs with isRetry true, so if it
    // fails too, the alert gets searchInstead.
    const offerRetry = () =>
      askToTryAgain(() => check({ isRetry: true }), isRetry ? searchInstead : undefined);

    return run(async () => {
      // Clears the last answer, so that the dialog from an earlier denial closes and a new denial
      // can open it again.
      setPermission(undefined);
      const answer = await askForLocationPermission();
      setPermission(answer);
      if (answer === 'granted') await checkPosition(offerRetry);
      if (answer === 'never_ask_again') {
        offerSettings();
        dispatch(showSettingsModal());
      }
    });
  }

  return { check, searchInstead, permission, isBusy };
}
