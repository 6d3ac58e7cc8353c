/*
 * Saves an edited name and photo of the user, then leaves the screen. A press compares both with
 * the stored user, sends the name first and the photo only once the name is in, and asks for the
 * user's record anew. Presses go through one runner, whose busy flag goes out as `isSaving`. Full
 * success sets `isSaved`, which blocks further saves and starts the way back.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PROFILE_EVENT_SOURCES, PROFILE_EVENTS } from '@/analytics/eventGroups';
import { getUserDetails, updateLeaderName, updateProfileImage } from '@/api/account';
import { recordOf } from '@/api/outcome';
import { sendOnce } from '@/behaviour/sendOnce';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { t } from '@/i18n';
import { showShortToast } from '@/platform/toast';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { getUserDetailsByTokenRequest, selectUser } from '@/store/slices/auth';
import { getAppBootParams } from '@/store/slices/configReducer';

const RETURN_MS = 500;

/**
 * The check reads the record and trims both sides, so a name stored without its outer spaces still
 * matches.
 */
const sendName = (name: string) =>
  sendOnce(
    `profile name ${name}`,
    () => updateLeaderName({ name }),
    async () => recordOf(await getUserDetails()).name?.trim() === name.trim(),
  );

/**
 * An empty `photo` goes out as undefined, and a record without a picture reads as empty, so a
 * removal can be confirmed too.
 */
const sendPhoto = (photo: string) =>
  sendOnce(
    `profile photo ${photo}`,
    () => updateProfileImage(photo || undefined),
    async () => (recordOf(await getUserDetails()).user_image ?? '') === photo,
  );

/** `photo` is an address, empty to remove the stored one, or nothing to leave it. */
export function useProfileSave(name: string, photo: string | undefined) {
  const dispatch = useDispatch();
  const stored = useAppSelector(selectUser);
  const leave = useEffectEvent(useAppNavigation().goBack);
  const { run, isBusy } = useOneAtATime();
  const [isSaved, setSaved] = useState(false);
  // What had no answer may be in the record by now: the next press confirms it.
  const isUnconfirmed = useRef(false);

  // The cleanup stops the timer, so a screen left within the 500 ms does not go back twice.
  useEffect(() => {
    if (!isSaved) return;
    const timer = setTimeout(() => leave(), RETURN_MS);
    return () => clearTimeout(timer);
  }, [isSaved]);

  async function save() {
    const hasName = name.trim() !== '';
    const isNewPhoto = photo !== undefined && photo !== (stored.user_image ?? '');
    const isChanged = isNewPhoto || (hasName && name !== stored.name);
    if (isSaved || !(isChanged || isUnconfirmed.current)) return;

    trackEvent(PROFILE_EVENTS.PROFILE_SAVE, { section: PROFILE_EVENT_SOURCES.PRIMARY });
    // A blank name is not sent and counts as done, so a photo can be saved without one.
    const isNamed = !hasName || !!(await sendName(name));
    const isDone = isNamed && (!isNewPhoto || !!(await sendPhoto(photo)));
    isUnconfirmed.current = !isDone;
    // Also after a failure: the name may be in without the photo.
    dispatch(getUserDetailsByTokenRequest());
    if (!isDone) return;

    dispatch(getAppBootParams());
    showShortToast(t('screens/ProfileInfo/EditProfile/profileUpdated'));
    setSaved(true);
  }

  return { save: () => void run(save), isSaving: isBusy };
}
