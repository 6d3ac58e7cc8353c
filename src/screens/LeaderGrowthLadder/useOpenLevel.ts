/*
 * Gives a function that opens a level's details screen and reports the click.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LGL } from '@/analytics/eventGroups';
import type { LglLevel, LglMonthStats } from '@/api/records/ladder';
import { useAppNavigation } from '@/routes/useAppNavigation';

/** Opens the details of a level that is still locked. */
export function useOpenLevel() {
  const { navigate } = useAppNavigation();

  return function openLevel(data: LglLevel, more?: { widget: LglMonthStats }) {
    // No locked parameter goes along, so the details screen takes the level as locked.
    navigate('LeaderLadderDetails', { data, ...more });
    trackEvent(LGL.LGL_MODULE_CLICKED, { module_name: data.name ?? '' });
  };
}
