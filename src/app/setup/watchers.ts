import { call, put } from 'typed-redux-saga';

import { configureApplinks, setAppLink } from '@/effects/appLinks';
import { type EffectGroup, latest, leading, sideTask } from '@/effects/handlers';
import { setLanguage } from '@/store/slices/auth';
import {
  failureSyncUser,
  getAppBootParams,
  getAppSettings,
  invokeAppSetup,
  invokeComplete,
  syncUser,
} from '@/store/slices/configReducer';
import { appLinkArrived } from '@/store/slices/deepLink';

import { createNotificationChannels } from './notificationChannels';
import { refreshAppSettings, refreshBootSettings } from './refreshSettings';
import { retrySync } from './retrySync';
import { userSync } from './userSync';

function* appSetup() {
  yield* sideTask(configureApplinks);
  yield* sideTask(createNotificationChannels);
  yield* call(userSync);
  yield* put(invokeComplete());
}

export const appSetupWatchers: EffectGroup = [
  latest(invokeAppSetup, appSetup),
  latest(getAppSettings, refreshAppSettings),
  latest(getAppBootParams, refreshBootSettings),
  latest(syncUser, () => userSync()),
  latest(setLanguage, () => userSync()),
  leading(failureSyncUser, retrySync),
  latest(appLinkArrived, setAppLink),
];
