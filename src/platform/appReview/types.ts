/** The app store's own card that asks for a rating, over the app. */
export type AppReview = {
  isAvailable(): Promise<boolean>;
  /** The store decides whether it shows the card, and doesn't tell. */
  request(): Promise<void>;
};
