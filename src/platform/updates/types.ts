export type DownloadProgress = { receivedBytes: number; totalBytes: number };

export type NewerBuild = {
  id: string;
  /** Ends when the next start would run this build. */
  download(onProgress: (progress: DownloadProgress) => void, signal: AbortSignal): Promise<void>;
};

/** Updates of the app's script, over the air. */
export type Updates = {
  findNewerBuild(): Promise<NewerBuild | undefined>;
  /** Tells of each part of this build that could not be loaded, and whether the leader had just pressed. */
  onMissingScript(listener: (hasPressed: boolean) => void): () => void;
  /** Starts the app again, on the build that was downloaded. */
  restart(): Promise<void>;
};
