/*
 * Gives the drawer one way to open a route: close the menu, report the tap, then navigate. Support
 * is the exception, as it may lead to the help page instead.
 */
import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DRAWER_EVENTS, SUPPORT_FLOW, VACATION_EVENTS } from '@/analytics/eventGroups';
import { useLeaderGate } from '@/behaviour/useLeaderGate';
import { NavigationService } from '@/routes/NavigationService';
import { openHelpPage } from '@/routes/openHelpPage';
import type { RouteParams } from '@/routes/params';
import type { RouteName } from '@/routes/tree';

const FROM_MENU = { source: 'Hamburger menu' };

export function useOpenDrawerItem() {
  // The gate is read during render, since a hook can't be called from the press handler below.
  const mayRaiseTickets = useLeaderGate().canUseFeature(['LEADER_SUSPENDED']);

  return function openDrawerItem(route: RouteName, params: RouteParams = {}) {
    NavigationService.closeDrawer();
    if (route === 'SupportTree') {
      // Returning here skips both events as well as the navigation.
      if (!mayRaiseTickets) return openHelpPage();
      trackEvent(SUPPORT_FLOW.SUPPORT_TICKET_STARTED, FROM_MENU);
    }
    if (route === 'Vacation') trackEvent(VACATION_EVENTS.MARK_LEAVE, FROM_MENU);
    trackEvent(DRAWER_EVENTS.HAMBURGER_ITEM_CLICKED, { item: route });
    NavigationService.navigate(route, params);
  };
}
