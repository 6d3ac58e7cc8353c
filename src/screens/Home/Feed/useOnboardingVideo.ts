import { useEffect, useState } from 'react';

import { getText, removeData, setText } from '@/platform/storage';
import { selectAppSettings } from '@/store/slices/configReducer';
import { store } from '@/store/store';

const TIMES_SHOWN = 'times_onboarding_video_shown';

/** A count that no limit reaches. */
export const noteVideoWatched = () => setText(TIMES_SHOWN, '10000');

async function countShowing(limit: number) {
  const shown = await getText(TIMES_SHOWN);
  if (shown && !(Number(shown) < limit)) {
    await removeData('signupSessionVideo');
    return false;
  }
  await setText(TIMES_SHOWN, String(Number(shown) + 1));
  return limit >= 0;
}

/** Counts a new leader's session, if one has just begun, and says whether it shows the video. */
export async function countVideoSession(limit: unknown = 0) {
  if (!(await getText('startSession'))) return false;
  const isDue = typeof limit === 'number' && (await countShowing(limit));
  await removeData('startSession');
  return isDue;
}

export function useOnboardingVideo() {
  const [isDue, setDue] = useState(false);

  useEffect(() => {
    const limit = selectAppSettings(store.getState()).NUM_TIMES_SHOW_OB_VIDEO;
    void countVideoSession(limit).then(setDue);
  }, []);

  return isDue;
}
