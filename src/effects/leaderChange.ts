import { all, call, put } from 'typed-redux-saga';

import type { Id } from '@/api/reply';
import { getText, LAST_LEADER_ID, LEADER_KEYS, removeData, setText } from '@/platform/storage';
import { leaderChanged } from '@/store/storeActions';

/** Ends once nothing of a former leader is left in the store or on the device. */
export function* dropFormerLeader(leaderId: Id | undefined) {
  if (!leaderId) return;
  const lastId = yield* call(getText, LAST_LEADER_ID);
  if (lastId === String(leaderId)) return;

  if (lastId !== null) {
    yield* put(leaderChanged());
    yield* all(LEADER_KEYS.map((key) => call(removeData, key)));
  }
  // Written last, so that a start that is cut short drops the rest next time.
  yield* call(setText, LAST_LEADER_ID, String(leaderId));
}
