export type Coordinates = { latitude: number; longitude: number };

export const POSITION_TIMEOUT_MS = 20_000;

export type DeviceLocation = {
  /** One fresh, precise position. Fails when there is none in time. */
  getCurrentPosition(): Promise<Coordinates>;
};
