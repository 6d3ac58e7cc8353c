import { call, put } from 'typed-redux-saga';

import { removeData, type StorageKey, USER_TOKEN } from '@/platform/storage';
import {
  removeNewUser,
  removeNewUserRequest,
  restoreUserToken,
  signOut,
  signOutUser,
} from '@/store/slices/auth';
import { syncUser } from '@/store/slices/configReducer';
import { resetRedux } from '@/store/storeActions';

import { type EffectGroup, latest } from './handlers';

const removeKeys = (keys: StorageKey[]) => call(() => Promise.all(keys.map(removeData)));

function* endSession() {
  // The device first: once the store has no token, the client looks for one there.
  yield* removeKeys([USER_TOKEN, 'isUserLoggedIn']);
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
