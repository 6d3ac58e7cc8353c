import { call, put, select } from 'typed-redux-saga';

import {
  getText,
  NEW_LEADER_MARKS,
  removeData,
  setText,
  type StorageKey,
  USER_TOKEN,
} from '@/platform/storage';
import {
  removeNewUser,
  removeNewUserRequest,
  restoreUserToken,
  selectUserToken,
  setBranchIoParams,
  setNewUser,
  setNewUserRequest,
  signOut,
  signOutUser,
} from '@/store/slices/auth';
import { syncUser } from '@/store/slices/configReducer';
import { selectDeepLink } from '@/store/slices/deepLink';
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

/** Home shows her the onboarding video, and welcomes her in the name of whoever sent her the link. */
function* markNewLeader() {
  const { referer } = yield* select(selectDeepLink);
  const teamLeaderId = referer?.hashResult?.data?.teamLeaderId;
  if (teamLeaderId) yield* put(setBranchIoParams({ teamLeaderId }));
  yield* call(() => Promise.all(NEW_LEADER_MARKS.map((mark) => setText(mark, 'true'))));
  yield* put(setNewUser());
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
  latest(setNewUserRequest, markNewLeader),
  latest(removeNewUserRequest, forgetBeingNew),
  latest(restoreUserToken, syncAgain),
];
