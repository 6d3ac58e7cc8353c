export type Links = {
  /** The link that opened the app, if one did. */
  getInitialURL(): Promise<string | null>;
  /** Hears links that arrive while the app runs; returns the way to stop. */
  subscribe(listener: (url: string) => void): () => void;
  canOpenURL(url: string): Promise<boolean>;
  /** Hands an outside address to the system. Fails when nothing can open it. */
  openURL(url: string): Promise<void>;
};
