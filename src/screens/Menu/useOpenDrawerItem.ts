import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DRAWER_EVENTS, SUPPORT_FLOW, VACATION_EVENTS } from '@/analytics/eventGroups';
import { useLeaderGate } from '@/components/useLeaderGate';
import { NATIVE_PREFIX } from '@/platform/settings';
import { NavigationService } from '@/routes/NavigationService';
import { openLink } from '@/routes/openLink';
import type { RouteParams } from '@/routes/params';
import type { RouteName } from '@/routes/tree';

const HELP_PAGE = `${NATIVE_PREFIX}open?app_screen=DynamicCMSListing&entityId=25408&app_name=pl`;
const FROM_MENU = { source: 'Hamburger menu' };

export function useOpenDrawerItem() {
  const mayRaiseTickets = useLeaderGate().canUseFeature(['LEADER_SUSPENDED']);

  return function openDrawerItem(route: RouteName, params: RouteParams = {}) {
    NavigationService.closeDrawer();
    if (route === 'SupportTree') {
      if (!mayRaiseTickets) return openLink(HELP_PAGE, 'INTERNAL');
      trackEvent(SUPPORT_FLOW.SUPPORT_TICKET_STARTED, FROM_MENU);
    }
    if (route === 'Vacation') trackEvent(VACATION_EVENTS.MARK_LEAVE, FROM_MENU);
    trackEvent(DRAWER_EVENTS.HAMBURGER_ITEM_CLICKED, { item: route });
    NavigationService.navigate(route, params);
  };
}
