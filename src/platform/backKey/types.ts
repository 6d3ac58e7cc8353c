export type BackKey = {
  /** The newest listener is asked first and consumes the press by returning true. */
  subscribe(listener: () => boolean): () => void;
};
