import { call, delay, race, select, take } from 'typed-redux-saga';

import { getTokenZ } from '@/api/session';
import { STATE_STATUS } from '@/store/actionTypes';
import { setLanguage, signOutUser } from '@/store/slices/auth';
import { selectSyncStatus, syncUser } from '@/store/slices/configReducer';

import { userSync } from './userSync';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 30_000;

function* syncAfterGrowingPauses() {
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    yield* delay(pause);
    if (!(yield* call(getTokenZ))) return;
    yield* userSync({ isQuiet: true });
    if ((yield* select(selectSyncStatus)) !== STATE_STATUS.FETCH_FAILED) return;
  }
}

/**
 * Runs a failed sync again while a token is stored, and gives way to one that is asked for.
 * It sends no `syncUser`, so the status turns FETCHING only when somebody asked.
 */
export function* retrySync() {
  yield* race([
    call(syncAfterGrowingPauses),
    take([syncUser.type, setLanguage.type, signOutUser.type]),
  ]);
}
