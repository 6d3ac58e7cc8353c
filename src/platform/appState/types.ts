export type AppStateName = 'active' | 'background' | 'inactive';

export type AppStateService = {
  current(): AppStateName;
  /** Hears every change; returns the way to stop. */
  subscribe(listener: (state: AppStateName) => void): () => void;
};
