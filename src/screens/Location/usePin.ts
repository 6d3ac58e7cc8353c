/*
 * Keeps the chosen point in a reducer and, once it has rested for half a second, asks for its
 * address and tells the reducer the answer.
 */
import { useEffect, useReducer } from 'react';

import { getAddressByLatLng } from '@/api/location';
import { useDebounce } from '@/behaviour/useDebounce';

import { nextPin, NO_PIN } from './pin';

const LOOK_UP_AFTER_MS = 500;

/** The chosen point, whose address is looked up once it has come to rest. */
export function usePin() {
  const [pin, tell] = useReducer(nextPin, NO_PIN);
  const point = useDebounce(pin.unnamed, LOOK_UP_AFTER_MS);

  useEffect(() => {
    if (!point) return;
    getAddressByLatLng(point.latitude, point.longitude)
      .then((reply) => {
        const address = reply?.data.results?.[0]?.formatted_address;
        // The point goes back with its address, so the reducer can tell which point the answer
        // belongs to.
        if (address) tell({ type: 'named', point, address });
      })
      .catch(() => {});
  }, [point]);

  return [pin, tell] as const;
}
