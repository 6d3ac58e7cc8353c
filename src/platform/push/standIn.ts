/*
 * Plays the push service on top of the local service: messages come from its "push" inbox, and
 * channels are recorded in its outbox. Both sides ask for the app's state when a message arrives,
 * not when they subscribe.
 */
import { appState } from '../appState';
import { onInbox, recordInOutbox } from '../localService';
import { isLocalBuild } from '../settings';
import { getInstallationId } from '../uuid/installationId';
import type { Push } from './types';

const isInForeground = () => appState.current() === 'active';

/**
 * Ends the inbox subscription of the background handler set last. Without it, a second handler
 * would join the first instead of replacing it, and each hidden message would be handled twice.
 */
let stopBackgroundHandler: (() => void) | undefined;

/** Push from the local service: a message goes to the one side or the other, never to both. */
export const pushStandIn: Push = {
  async getToken() {
    if (!isLocalBuild) throw new Error('No push service is set up.');
    return `local-${await getInstallationId()}`;
  },
  createChannel: async (channel) => recordInOutbox('telemetry', { service: 'push', channel }),
  onMessage: (listener) =>
    onInbox('push', (message) => {
      if (isInForeground()) listener(message);
    }),
  setBackgroundMessageHandler(handler) {
    stopBackgroundHandler?.();
    stopBackgroundHandler = onInbox('push', (message) => {
      if (!isInForeground()) handler(message);
    });
  },
};
