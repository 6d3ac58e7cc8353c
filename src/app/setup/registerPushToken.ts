import { call, select } from 'typed-redux-saga';

import { setAppConfigsApi } from '@/api/startUp';
import { push } from '@/platform/push';
import { appVersion, appVersionCode } from '@/platform/settings';
import { selectUser } from '@/store/slices/auth';

export function* registerPushToken() {
  if (!(yield* select(selectUser)).user_id) return;
  try {
    const pushToken = yield* call(() => push.getToken());
    yield* call(setAppConfigsApi, appVersion, String(appVersionCode), pushToken);
  } catch {
    // Phones without push services have no token. The next sync tries again.
  }
}
