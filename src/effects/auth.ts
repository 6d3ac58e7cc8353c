import { call, put, select } from 'typed-redux-saga';

import { getText, removeData, type StorageKey, USER_TOKEN } from '@/platform/storage';
import {
  removeNewUser,
  removeNewUserRequest,
  restoreUserToken,
  selectUserToken,
  signOut,
  signOutUser,
} from '@/store/slices/auth';
import { syncUser } from '@/store/slices/configReducer';
import { resetRedux } from '@/store/storeActions';

import { type EffectGroup, latest } from './handlers';

const removeKeys = (keys: StorageKey[]) => call(() => Promise.all(keys.map(removeData)));

function* endSession() {
  const own = yield* select(selectUserToken);
  const stored = yield* call(() => getText(USER_TOKEN));
  // The device first: once the store has no token, the client looks for one there. In another tab of
  // the browser, the next leader may have signed in: that session stays.
  if (!own || !stored || stored === own) yield* removeKeys([USER_TOKEN, 'isUserLoggedIn']);
  yield* put(signOut());
  yield* put(resetRedux());
}

function* forgetBeingNew() {
  yield* removeKeys(['newlyCreatedUser', 'isUserLoggedInFirst']);
  yield* put(removeNewUser());
}

function* syncAgain() {
  yield* put(syncUser());
}

export const authWatchers: EffectGroup = [
  latest(signOutUser, endSession),
  latest(removeNewUserRequest, forgetBeingNew),
  latest(restoreUserToken, syncAgain),
];
