/*
 * Builds the body of an attribution event from the device record, the link and user in the store,
 * and the data that the event brings. The store is read after the device record has arrived, so a
 * link saved during that wait still counts. All pairs are merged into one touch record, to which
 * the campaign, hash, vendor and click id fall back. A newly drawn click id goes into the store
 * for later events to reuse.
 */
import type { OpenRecord } from '@/api/reply';
import { androidAppStore, APPLINK_PREFIX } from '@/platform/settings';
import { randomUuid } from '@/platform/uuid';
import { selectUser } from '@/store/slices/auth';
import { type AppLinkHashResult, selectDeepLink, setAppLinkClickId } from '@/store/slices/deepLink';
import { store } from '@/store/store';

import { getAttributionDeviceInfo } from './deviceRecord';
import { generateLinkParams } from './linkParams';

const UTM_KEYS = ['utm_medium', 'utm_source', 'utm_content', 'utm_campaign'];

const pairsOf = (text = '') => generateLinkParams(decodeURIComponent(text)).getAll();

function drawClickId() {
  const clickId = randomUuid();
  store.dispatch(setAppLinkClickId(clickId));
  return clickId;
}

function campaignOf(linkUtm: AppLinkHashResult['utm'], touch: OpenRecord) {
  // Copied because the loop assigns to it, and the link's own utm belongs to the store.
  const utm: OpenRecord = { ...linkUtm };
  for (const key of UTM_KEYS) utm[key] ||= touch[key];
  return utm;
}

function urlOf({ prefix, href }: AppLinkHashResult, hash: unknown) {
  // With a prefix the address is rebuilt from prefix and hash, which leaves out the query that
  // href may carry.
  if (prefix) return `${prefix}${hash ?? ''}`;
  return href || (hash ? `${APPLINK_PREFIX}${hash}` : '');
}

type AttributedEvent = { event_name?: string; extraAttributionData?: object };

/** The body of an attribution event: all that is known of the link that brought the leader. */
export async function getAppLinkParams({ event_name = '', extraAttributionData }: AttributedEvent) {
  const { referer, ...user_data } = await getAttributionDeviceInfo();
  const state = store.getState();
  const deepLink = selectDeepLink(state);
  const link = deepLink.hashResult ?? {};
  const installLink = deepLink.referer?.hashResult ?? {};

  // Later entries win, so the event can override the link but not app_store.
  const touch: OpenRecord = {
    ...pairsOf(user_data.play_referrer),
    ...pairsOf(link.href),
    ...extraAttributionData,
    app_store: androidAppStore,
  };
  const hash = link.hash || installLink.hash || touch.hash;

  return {
    link_click_id: touch.link_click_id || deepLink.appLinkClickId || drawClickId(),
    user_id: selectUser(state).user_id,
    event_name,
    url: urlOf(link, hash),
    click_timestamp: String(Date.now()),
    utm: campaignOf(link.utm || installLink.utm, touch),
    vendor: link.vendor || installLink.vendor || touch.vendor || '',
    last_attributed_touch_data: touch,
    user_data,
    hash,
    idfa: user_data.idfa,
    referer,
  };
}
