export type Lifecycle = {
  /** Keeps the launch picture up until `hideSplash`. */
  holdSplash(): void;
  hideSplash(): void;
  /** Starts the app afresh; device storage stays. */
  restart(): void;
  /** Leaves the app, as far as the system allows. */
  exit(): void;
};
