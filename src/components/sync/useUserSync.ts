import { useEffect, useEffectEvent, useState } from 'react';

import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectSyncStatus, syncUser } from '@/store/slices/configReducer';

/**
 * Ends a step with the user sync, whose success takes the screen away. `syncFailure` is for the
 * screen's `SyncFailedDialog`, which stands until a repeat is asked for or has succeeded.
 */
export function useUserSync(onTokenRefused?: () => void) {
  const dispatch = useDispatch();
  const status = useAppSelector(selectSyncStatus);
  const [isSyncing, setSyncing] = useState(false);
  const [failure, setFailure] = useState<{ isTokenRefused: boolean }>();

  const hasFailed = status === STATE_STATUS.FETCH_FAILED;
  // A refused token resets the store, and the status with it.
  const isReset = status === STATE_STATUS.UNFETCHED;
  if (isSyncing && (isReset || hasFailed)) {
    setSyncing(false);
    setFailure({ isTokenRefused: isReset });
  }

  function sync() {
    dispatch(syncUser());
    setSyncing(true);
  }

  const answerRefusal = useEffectEvent(() => onTokenRefused?.());
  useEffect(() => {
    if (failure?.isTokenRefused) answerRefusal();
  }, [failure]);

  return { sync, isSyncing, syncFailure: { visible: !!failure && hasFailed, onRetry: sync } };
}
