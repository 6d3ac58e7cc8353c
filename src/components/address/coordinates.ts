import type { Coordinates } from '@/platform/location/types';

/** Degrees as a record or a link carries them. */
export type Degrees = number | string | null | undefined;

// `Number` alone would read an absent coordinate as 0, a point in the Atlantic.
const readDegrees = (value: Degrees) => (String(value ?? '').trim() ? Number(value) : NaN);

export const isValidCoordinate = (lat: Degrees, lng: Degrees) =>
  Math.abs(readDegrees(lat)) <= 90 && Math.abs(readDegrees(lng)) <= 180;

/** Nothing unless the two make a point on Earth. */
export const readPoint = (lat: Degrees, lng: Degrees): Coordinates | undefined =>
  isValidCoordinate(lat, lng) ? { latitude: Number(lat), longitude: Number(lng) } : undefined;
