type Degrees = number | string | null | undefined;

/** As the service sends it: either half can be text, or missing. */
export type Place = { lat?: Degrees; lng?: Degrees };

/** Never fails: each tells whether the app opened, which it doesn't for a place that is none. */
export type MapsApp = {
  showPlace(place: Place): Promise<boolean>;
  showDirections(destination: Place): Promise<boolean>;
};
