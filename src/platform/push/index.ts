import * as Notifications from 'expo-notifications';

import { appState } from '../appState';
import { isLocalBuild } from '../settings';
import { pushStandIn } from './standIn';
import type { Push, PushMessage } from './types';

// The library's importances begin two above Android's own.
const IMPORTANCE_OFFSET = Notifications.AndroidImportance.NONE;

function hear(isInForeground: boolean, listener: (message: PushMessage) => void) {
  const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
    if ((appState.current() === 'active') !== isInForeground) return;
    const { title, body, data } = request.content;
    listener({
      title: title ?? undefined,
      body: body ?? undefined,
      data: data as PushMessage['data'],
    });
  });
  return () => subscription.remove();
}

const devicePush: Push = {
  getToken: async () => (await Notifications.getDevicePushTokenAsync()).data,
  async createChannel({ id, importance, ...channel }) {
    await Notifications.setNotificationChannelAsync(id, {
      ...channel,
      importance: importance + IMPORTANCE_OFFSET,
    });
  },
  onMessage: (listener) => hear(true, listener),
  // Only while the app is still in view: the library wakes a hidden app through a task manager alone.
  setBackgroundMessageHandler: (handler) => void hear(false, handler),
};

export const push = isLocalBuild ? pushStandIn : devicePush;
