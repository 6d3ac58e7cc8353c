import { useState } from 'react';

import { getLatLngByPlaceId, getPLLocation, type PlaceSuggestion } from '@/api/location';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useLatestQuestion } from '@/behaviour/useLatestQuestion';
import { readPoint } from '@/components/address/coordinates';
import {
  askForLocationPermission,
  askToTryAgain,
  findPosition,
} from '@/components/location/locating';
import { useAfterOpening } from '@/components/location/useAfterOpening';
import type { Region } from '@/components/ui/map/types';
import type { Coordinates } from '@/platform/location/types';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectMisc, showSettingsModal } from '@/store/slices/misc';

import { standsAt } from './pin';
import { usePin } from './usePin';

const DEFAULT_RADIUS_METRES = 500;

async function servedRadius() {
  const reply = await getPLLocation().catch(() => undefined);
  const metres = parseInt(String(reply?.data?.serviceability_radius), 10);
  return metres > 0 ? metres : DEFAULT_RADIUS_METRES;
}

async function pointOfPlace(placeId: string) {
  const reply = await ifAccepted(getLatLngByPlaceId(placeId));
  const place = reply?.body?.result?.geometry?.location;
  return readPoint(place?.lat, place?.lng);
}

/** The three ways to a point: the device, the search, the map. The one taken last wins. */
export function useChosenPlace() {
  const dispatch = useDispatch();
  const { showLocationSearch, askLocationInside } = useAppSelector(selectMisc);
  const opensOnSearch = showLocationSearch && !askLocationInside;
  const [pin, tell] = usePin();
  const [showSearch, setShowSearch] = useState(showLocationSearch);
  const [isLocating, setLocating] = useState(!opensOnSearch);
  const [devicePosition, setDevicePosition] = useState<Coordinates>();
  const [radius, setRadius] = useState(DEFAULT_RADIUS_METRES);
  const ask = useLatestQuestion();

  function startChoice({ byDevice = false } = {}) {
    setLocating(byDevice);
    return ask();
  }

  async function locate({ isRetry = false } = {}) {
    const isWanted = startChoice({ byDevice: true });
    const answer = await askForLocationPermission();
    if (!isWanted()) return;
    if (answer) setShowSearch(answer !== 'granted');
    if (answer === 'never_ask_again') dispatch(showSettingsModal());
    if (answer !== 'granted') return setLocating(false);

    const point = await findPosition();
    if (!isWanted()) return;
    setLocating(false);
    if (!point) {
      const search = () => setShowSearch(true);
      return askToTryAgain(() => locate({ isRetry: true }), isRetry ? search : undefined);
    }
    setDevicePosition(point);
    tell({ type: 'located', point });
  }

  async function pick({ place_id, structured_formatting, description }: PlaceSuggestion) {
    const isWanted = startChoice();
    const point = await pointOfPlace(place_id);
    if (!point || !isWanted()) return;
    tell({ type: 'picked', point, name: structured_formatting?.main_text || description || '' });
    setShowSearch(false);
  }

  function settle(region: Region) {
    if (!standsAt(pin, region)) startChoice();
    tell({ type: 'settled', region });
  }

  useAfterOpening(() => {
    if (opensOnSearch) return;
    void locate();
    void servedRadius().then(setRadius);
  });

  return {
    pin,
    radius,
    devicePosition,
    isLocating,
    showSearch,
    setShowSearch,
    locate,
    pick,
    settle,
  };
}
