import { useEffect, useState } from 'react';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { IN_APP_RATING_ERROR, IN_APP_RATING_SHOWN } from '@/analytics/eventConstants';
import { appReview } from '@/platform/appReview';
import { appState } from '@/platform/appState';
import { deviceInfo } from '@/platform/deviceInfo';

const SCREEN_SETTLES_MS = 500;
const SHORTEST_SHOWING_MS = 500;
const WATCHED_MS = 2000;

/** The store never says whether it showed its card; the app leaving the foreground for it does. */
function watchForCard() {
  let leftAt: number | undefined;
  return appState.subscribe((state) => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active' || leftAt === undefined) return;
    if (Date.now() - leftAt > SHORTEST_SHOWING_MS) trackEvent(IN_APP_RATING_SHOWN);
  });
}

const canAsk = async () =>
  !deviceInfo.isEmulator && (await deviceInfo.isPlayStoreInstalled()) && appReview.isAvailable();

export async function promptInAppReview() {
  if (!(await canAsk().catch(() => false))) return;
  setTimeout(watchForCard(), WATCHED_MS);
  try {
    await appReview.request();
  } catch (error) {
    trackEvent(IN_APP_RATING_ERROR, { error: JSON.stringify(error) });
  }
}

/** Gives the way to ask for one review, once the screen has settled and if it is still there. */
export function useInAppReview() {
  const [isDue, setDue] = useState(false);

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => {
      setDue(false);
      void promptInAppReview();
    }, SCREEN_SETTLES_MS);
    return () => clearTimeout(timer);
  }, [isDue]);

  return () => setDue(true);
}
