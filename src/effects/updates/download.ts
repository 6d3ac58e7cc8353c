/*
 * Turns one build's download into a promise that a 30-second timer can reject.
 */
import type { DownloadProgress, NewerBuild } from '@/platform/updates/types';

const STANDSTILL_MS = 30_000;

/** Fails when the download does, or stands still; whatever it reports after that is ignored. */
export function downloadBuild(build: NewerBuild, onProgress: (progress: DownloadProgress) => void) {
  const download = new AbortController();
  let standstill: ReturnType<typeof setTimeout> | undefined;
  let bytesSeen = 0;

  return new Promise<void>((resolve, reject) => {
    function waitForBytes() {
      clearTimeout(standstill);
      standstill = setTimeout(() => reject(new Error('The download stands still.')), STANDSTILL_MS);
    }
    function hear(progress: DownloadProgress) {
      if (download.signal.aborted) return;
      // Only a changed byte count restarts the timer, so reports that repeat the same count can't
      // keep a stalled download waiting.
      if (progress.receivedBytes !== bytesSeen) waitForBytes();
      bytesSeen = progress.receivedBytes;
      onProgress(progress);
    }
    // Armed before the first report, so a download that never reports fails too.
    waitForBytes();
    build.download(hear, download.signal).then(resolve, reject);
  }).finally(() => {
    clearTimeout(standstill);
    // Also runs after success: from here on `hear` drops late reports.
    download.abort();
  });
}
