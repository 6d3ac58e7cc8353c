export type UpdateKind = 'IMMEDIATE' | 'FLEXIBLE';

export type StoreUpdateStatus = {
  status: number;
  bytesDownloaded: number;
  totalBytesToDownload: number;
};

/** The store's code for an update that is downloaded and waits to be installed. */
export const DOWNLOADED = 11;

/** Updates of the whole app, through the app store. */
export type StoreUpdate = {
  needsUpdate(installedVersion: string): Promise<boolean>;
  startUpdate(kind: UpdateKind): Promise<void>;
  /** Hears how a download goes; returns the way to stop. */
  onStatus(listener: (report: StoreUpdateStatus) => void): () => void;
  installUpdate(): void;
};
