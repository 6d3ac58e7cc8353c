export type Sms = {
  /** Hears the text of messages meant for this app; returns the way to stop. */
  listen(onText: (text: string) => void): () => void;
};
