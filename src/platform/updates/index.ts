import { clearInitialURL } from 'expo-linking';
import * as ExpoUpdates from 'expo-updates';

import type { NewerBuild, Updates } from './types';

// The library can't stop a download: one that was given up is ready for the next cold start.
const download: NewerBuild['download'] = async (onProgress) => {
  const subscription = ExpoUpdates.addUpdatesStateChangeListener(({ context }) => {
    // It tells a share of the whole, not bytes.
    if (context.isDownloading)
      onProgress({ receivedBytes: context.downloadProgress, totalBytes: 1 });
  });
  try {
    const { isNew, isRollBackToEmbedded } = await ExpoUpdates.fetchUpdateAsync();
    if (!isNew && !isRollBackToEmbedded) throw new Error('The update was withdrawn.');
  } finally {
    subscription.remove();
  }
};

export const updates: Updates = {
  async findNewerBuild() {
    if (!ExpoUpdates.isEnabled) return undefined;
    const { manifest, isRollBackToEmbedded } = await ExpoUpdates.checkForUpdateAsync();
    if (isRollBackToEmbedded) return { id: `before-${ExpoUpdates.updateId}`, download };
    return manifest && { id: manifest.id, download };
  },
  // The bundle lies on the phone.
  onMissingScript: () => () => {},
  restart() {
    // Its link was followed before.
    clearInitialURL();
    return ExpoUpdates.reloadAsync();
  },
};
