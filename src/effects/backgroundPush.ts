import { push } from '@/platform/push';
import { silentRefresh } from '@/store/slices/refresh';
import { store } from '@/store/store';

export const FEED_REFRESH_EVENT = 'FEED_REFRESH_EVENT';

export function setBackgroundMessageHandler() {
  push.setBackgroundMessageHandler(({ data }) => {
    if (data?.type === FEED_REFRESH_EVENT) store.dispatch(silentRefresh());
  });
}
