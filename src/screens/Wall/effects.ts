import { call, put, select } from 'typed-redux-saga';

import { trackPostVisitedImpression } from '@/api/wall';
import { debounced, type EffectGroup, every } from '@/effects/handlers';
import { selectUser } from '@/store/slices/auth';
import {
  processPendingPostImpressionsDebounced,
  processPendingPostImpressionsImmediate,
  trackImpression,
} from '@/store/slices/wall';
import { leaderChanged, resetRedux } from '@/store/storeActions';

const BATCH_SIZE = 10;

const waiting: string[] = [];

const takeWaiting = () => waiting.splice(0);

function* gather({ payload: uuid }: ReturnType<typeof trackImpression>) {
  waiting.push(uuid);
  yield* put(
    waiting.length >= BATCH_SIZE
      ? processPendingPostImpressionsImmediate()
      : processPendingPostImpressionsDebounced(),
  );
}

function* flush() {
  const batch = takeWaiting();
  const { user_id } = yield* select(selectUser);
  // A batch that fails is lost: measuring must never disturb the leader.
  if (user_id && batch.length > 0)
    yield* call(() => trackPostVisitedImpression(user_id, batch).catch(() => {}));
}

export const postImpressionsWatchers: EffectGroup = [
  every(trackImpression, gather),
  every(processPendingPostImpressionsImmediate, flush),
  debounced(processPendingPostImpressionsDebounced, flush),
  every(resetRedux, takeWaiting),
  every(leaderChanged, takeWaiting),
];
