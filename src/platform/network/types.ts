/** The phone's own link to a network. Whether the service lies behind it is another question. */
export type Network = {
  /** Hears when the link comes, goes or changes; returns the way to stop. */
  subscribe(listener: (hasLink: boolean) => void): () => void;
};
