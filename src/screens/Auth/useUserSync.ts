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
export function useUserSync() {
  const dispatch = useDispatch();
  const status = useAppSelector(selectSyncStatus);
  const [isSyncing, setSyncing] = useState(false);
  const [failures, setFailures] = useState(0);

  if (isSyncing && status === STATE_STATUS.FETCH_FAILED) {
    setSyncing(false);
    setFailures(failures + 1);
  }
  // A refused token resets the store instead of failing.
  if (isSyncing && status === STATE_STATUS.UNFETCHED) setSyncing(false);

  function sync() {
    dispatch(syncUser());
    setSyncing(true);
  }

  const offerAgain = useEffectEvent(() =>
    showAlert(
      t('screens/Auth/syncFailed/title'),
      t('screens/Auth/syncFailed/message'),
      [{ text: t('screens/Auth/syncFailed/tryAgain'), onPress: sync }],
      { cancelable: false },
    ),
  );
  useEffect(() => {
    if (failures > 0) offerAgain();
  }, [failures]);

  return { sync, isSyncing };
}
