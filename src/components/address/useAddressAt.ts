import { getAddressByLatLng } from '@/api/location';
import { useLoad } from '@/behaviour/useLoad';
import type { Coordinates } from '@/platform/location/types';

/** The address of a point: nothing without a point, before the answer, or when none is found. */
export function useAddressAt(point: Coordinates | undefined) {
  const load = useLoad(
    async () => point && getAddressByLatLng(point.latitude, point.longitude),
    [point],
    // A half-filled form stands on it.
    { outlastsDay: true },
  );
  return {
    place: load.data?.results?.[0],
    /** Given once it could not be asked for. */
    retry: point && load.hasFailed ? load.reload : undefined,
  };
}
