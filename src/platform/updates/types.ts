export type DownloadProgress = { receivedBytes: number; totalBytes: number };

export type NewerBuild = {
  id: string;
  /** Ends when the next start would run this build. */
  download(onProgress: (progress: DownloadProgress) => void, signal: AbortSignal): Promise<void>;
};

/** Updates of the app's script, over the air. */
export type Updates = {
  findNewerBuild(): Promise<NewerBuild | undefined>;
  /** Starts the app again, on the build that was downloaded. */
  restart(): Promise<void>;
};
