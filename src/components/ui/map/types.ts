import type { Coordinates } from '@/platform/location/types';

/** A centre, and how many degrees the map spans around it. */
export type Region = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapType = 'terrain' | 'satellite';

export type MapProps = {
  /** The map goes there whenever it is given another object. */
  region: Region;
  /** Hears where each move has ended. Without it the map stands still. */
  onSettle?: (region: Region) => void;
  /** The radius is in metres. */
  circle?: { center: Coordinates; radius: number };
  /** For the own map's dot; the system's map finds the device itself. */
  devicePosition?: Coordinates;
  mapType?: MapType;
  /** How high the things are that lie over the bottom edge: the map's credit stays above them. */
  coveredEdge?: number;
  testID?: string;
};

export const MIN_ZOOM = 2;
export const MAX_ZOOM = 20;

/** A neighbourhood's worth of map. */
export const regionAround = ({ latitude, longitude }: Coordinates): Region => ({
  latitude,
  longitude,
  latitudeDelta: 0.015,
  longitudeDelta: 0.0121,
});
