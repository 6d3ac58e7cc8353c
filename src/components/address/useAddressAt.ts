import { getAddressByLatLng } from '@/api/location';
import { useLoad } from '@/behaviour/useLoad';
import type { Coordinates } from '@/platform/location/types';

/** The address of a point: nothing without a point, before the answer, or when none is found. */
export function useAddressAt(point: Coordinates | undefined) {
  const { data } = useLoad(
    async () => point && getAddressByLatLng(point.latitude, point.longitude),
    [point],
    // A half-filled form stands on it.
    { outlastsDay: true },
  );
  return data?.results?.[0];
}
