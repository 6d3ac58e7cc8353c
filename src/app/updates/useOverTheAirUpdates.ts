import { useEffect, useState } from 'react';
import type { Persistor } from 'redux-persist';

import { watchUpdates } from '@/effects/updates/updater';

import { lookForUpdates } from './lookForUpdates';

const LAST_PERCENT_SHOWN = 98;

/** Keeps the app up to date for as long as it is mounted, and tells what the modal shows. */
export function useOverTheAirUpdates(
  store: Parameters<typeof lookForUpdates>[0],
  persistor: Persistor,
) {
  const [progress, setProgress] = useState(0);
  const [progressModal, setProgressModal] = useState(false);
  const [isUpdating, setUpdating] = useState(false);

  useEffect(() => {
    const stopWatching = watchUpdates({
      onDownloadStart() {
        setProgressModal(true);
        setUpdating(true);
      },
      onStay: () => setUpdating(false),
      onProgress({ receivedBytes, totalBytes }) {
        if (totalBytes === 0) return;
        const percent = Math.round((100 * receivedBytes) / totalBytes);
        setProgress(percent);
        if (percent > LAST_PERCENT_SHOWN) setProgressModal(false);
      },
      async onDownloadEnd() {
        setProgressModal(false);
        await persistor.flush();
      },
    });
    const stopLooking = lookForUpdates(store);
    return () => {
      stopLooking();
      stopWatching();
    };
  }, [store, persistor]);

  return { progress, progressModal, isUpdating };
}
