import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';

import { appState } from '../appState';
import { engagement } from '../engagement';
import { isLocalBuild } from '../settings';
import { pushStandIn } from './standIn';
import type { Push, PushMessage } from './types';

// The library's importances begin two above Android's own.
const IMPORTANCE_OFFSET = Notifications.AndroidImportance.NONE;

const BACKGROUND_TASK = 'background-push';

const isInForeground = () => appState.current() === 'active';

const devicePush: Push = {
  async getToken() {
    const { data: token } = await Notifications.getDevicePushTokenAsync();
    engagement.setPushToken(token);
    return token;
  },
  async createChannel({ id, importance, ...channel }) {
    await Notifications.setNotificationChannelAsync(id, {
      ...channel,
      importance: importance + IMPORTANCE_OFFSET,
    });
  },
  onMessage(listener) {
    const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
      if (!isInForeground()) return;
      const { title, body, data } = request.content;
      listener({
        title: title ?? undefined,
        body: body ?? undefined,
        data: data as PushMessage['data'],
      });
    });
    return () => subscription.remove();
  },
  setBackgroundMessageHandler(handler) {
    defineTask<Notifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data: sent }) => {
      // The task also runs in the foreground, and for a tap on a notification.
      if ('actionIdentifier' in sent) return;
      engagement.showOwnMessage(sent.data ?? {});
      if (!isInForeground()) handler({ data: sent.data as PushMessage['data'] });
    });
    // A phone without push services refuses; its feeds still go stale by the clock.
    Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => {});
  },
};

export const push = isLocalBuild ? pushStandIn : devicePush;
