import { useEffect, useEffectEvent, useState } from 'react';

import { t } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { STATE_STATUS } from '@/store/actionTypes';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectSyncStatus, syncUser } from '@/store/slices/configReducer';

/**
 * Ends a step with the user sync, whose success takes the screen away. A failure brings one alert
 * that asks for the sync alone again; the sync's own retries bring none.
 */
export function useUserSync(onTokenRefused?: () => void) {
  const dispatch = useDispatch();
  const status = useAppSelector(selectSyncStatus);
  const [isSyncing, setSyncing] = useState(false);
  const [failure, setFailure] = useState<{ isTokenRefused: boolean }>();

  // A refused token resets the store, and the status with it.
  const isReset = status === STATE_STATUS.UNFETCHED;
  if (isSyncing && (isReset || status === STATE_STATUS.FETCH_FAILED)) {
    setSyncing(false);
    setFailure({ isTokenRefused: isReset });
  }

  function sync() {
    dispatch(syncUser());
    setSyncing(true);
  }

  const answerFailure = useEffectEvent(() => {
    if (failure?.isTokenRefused) return onTokenRefused?.();
    showAlert(
      t('screens/Auth/syncFailed/title'),
      t('screens/Auth/syncFailed/message'),
      [{ text: t('screens/Auth/syncFailed/tryAgain'), onPress: sync }],
      { cancelable: false },
    );
  });
  useEffect(() => {
    if (failure) answerFailure();
  }, [failure]);

  return { sync, isSyncing };
}
