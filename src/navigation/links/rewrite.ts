import { trackEvent } from '@/analytics/AnalyticsTracker';
import { NOTIFICATION_EVENTS } from '@/analytics/eventGroups';
import { LEGACY_BRANCH_PREFIX } from '@/platform/settings';
import { readQuery, toQueryString } from '@/routes/query';

import { APP_SCREEN_PATHS } from './paths';

/** The older host puts the link's own id before the path. A "/" in the query is not its end. */
function withoutLegacyId(url: string) {
  if (!url.startsWith(LEGACY_BRANCH_PREFIX)) return url;
  return LEGACY_BRANCH_PREFIX + url.slice(LEGACY_BRANCH_PREFIX.length).replace(/^[^/?#]*\//, '');
}

function trackFpnClick(url: string) {
  const query = readQuery(url);
  if (query.utm_content !== 'fpn') return;
  const path = /^[^/?#]*\/\/[^/?#]*\/([^?#]*)/.exec(url)?.[1] ?? '';
  trackEvent(NOTIFICATION_EVENTS.FPN_CLICKED, { ...query, app_screen: path });
}

/** Turns a link that names its screen in `app_screen` into that screen's path, if it has one. */
export function rewriteAppScreenUrl(link: string): string | undefined {
  const url = withoutLegacyId(link);
  trackFpnClick(url);
  if (!url.includes('app_screen')) return url;

  const query = readQuery(url);
  if (!query.app_screen) return LEGACY_BRANCH_PREFIX;
  const place = APP_SCREEN_PATHS.get(query.app_screen);
  if (!place) return undefined;

  const values = place.params.flatMap((key) => query[key] || []).map(encodeURIComponent);
  const path = [place.parent, query.app_screen, ...values].join('/');
  return `${LEGACY_BRANCH_PREFIX}${path}/${toQueryString(query)}`;
}
