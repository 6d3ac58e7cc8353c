import { call, put } from 'typed-redux-saga';

import { latest, leading, type EffectGroup } from '@/effects/handlers';
import { setLanguage } from '@/store/slices/auth';
import {
  failureSyncUser,
  invokeAppSetup,
  invokeComplete,
  syncUser,
} from '@/store/slices/configReducer';

import { retrySync } from './retrySync';
import { userSync } from './userSync';

function* appSetup() {
  yield* call(userSync);
  yield* put(invokeComplete());
}

export const appSetupWatchers: EffectGroup = [
  latest(invokeAppSetup, appSetup),
  latest(syncUser, userSync),
  latest(setLanguage, userSync),
  leading(failureSyncUser, retrySync),
];
