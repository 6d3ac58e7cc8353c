import { useEffect, useEffectEvent, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PROFILE_EVENT_SOURCES, PROFILE_EVENTS } from '@/analytics/eventGroups';
import { updateLeaderName, updateProfileImage } from '@/api/account';
import { ifAccepted } from '@/behaviour/ifAccepted';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getUserDetailsByTokenRequest, selectUser } from '@/store/slices/auth';
import { getAppBootParams } from '@/store/slices/configReducer';

const RETURN_MS = 500;

/** `photo` is an address, empty to remove the stored one, or nothing to leave it. */
export function useProfileSave(name: string, photo: string | undefined) {
  const dispatch = useDispatch();
  const stored = useAppSelector(selectUser);
  const leave = useEffectEvent(useAppNavigation().goBack);
  const { run, isBusy } = useOneAtATime();
  const [isSaved, setSaved] = useState(false);

  useEffect(() => {
    if (!isSaved) return;
    const timer = setTimeout(() => leave(), RETURN_MS);
    return () => clearTimeout(timer);
  }, [isSaved]);

  async function save() {
    const hasName = name.trim() !== '';
    const isNewPhoto = photo !== undefined && photo !== (stored.user_image ?? '');
    if (isSaved || !(isNewPhoto || (hasName && name !== stored.name))) return;

    trackEvent(PROFILE_EVENTS.PROFILE_SAVE, { section: PROFILE_EVENT_SOURCES.PRIMARY });
    const isNamed = !hasName || !!(await ifAccepted(updateLeaderName({ name })));
    const isDone =
      isNamed && (!isNewPhoto || !!(await ifAccepted(updateProfileImage(photo || undefined))));
    // Also after a failure: the name may be in without the photo, or although its answer was lost.
    dispatch(getUserDetailsByTokenRequest());
    if (!isDone) return;

    dispatch(getAppBootParams());
    showShortToast(t('screens/ProfileInfo/EditProfile/profileUpdated'));
    setSaved(true);
  }

  return { save: () => void run(save), isSaving: isBusy };
}
