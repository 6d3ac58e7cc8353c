import type { OpenRecord } from '@/api/reply';

import { type TrackEvent, trackEvent } from './AnalyticsTracker';
import {
  CMS_ENTITY_TYPE,
  DISCOVERY_FLOW_EVENTS,
  ORDER_FLOW_EVENTS,
  OTHER_EVENTS,
  SHARING_EVENTS,
} from './eventGroups';

function payloadOf(name: string, screen: string, data: OpenRecord) {
  switch (name) {
    case DISCOVERY_FLOW_EVENTS.PRODUCT_SEARCH_ICON:
      return { previous_screen: screen };
    case CMS_ENTITY_TYPE.PRODUCT_LIST: {
      const { pl_title, cx_title, cms_item_id } = data;
      return { pl_title, cx_title, cms_item_id, previous_screen: screen };
    }
    case ORDER_FLOW_EVENTS.PRODUCT_CLICKED:
    case ORDER_FLOW_EVENTS.PRODUCT_BUNDLED:
      return { previous_screen: screen, ...data };
    case OTHER_EVENTS.MESSAGE_LEADER:
    case CMS_ENTITY_TYPE.WA_MSG_BANNER:
    case SHARING_EVENTS.PRODUCT_SHARE:
      return { screen_name: screen, ...data };
    case OTHER_EVENTS.BANNER_CLICKED:
      return {
        banner_type: data.sub_type || '',
        cms_item_id: data.cms_item_id || '',
        cms_title: data.cms_title || '',
        screen_name: screen,
      };
    case ORDER_FLOW_EVENTS.PRODUCT_ADDED:
    case ORDER_FLOW_EVENTS.PRODUCT_REMOVED:
      return { ...data };
    case SHARING_EVENTS.GB_SHARE:
      return { screen_name: screen, gb_id: data.gb_id };
  }
}

/** What a screen hands its widgets: their events then name the screen. Other events are dropped. */
export function createScreenTracker(screen: string): TrackEvent {
  return (name, data) => {
    const payload = payloadOf(name, screen, { ...data });
    if (!payload) return;
    const isList = name === CMS_ENTITY_TYPE.PRODUCT_LIST;
    trackEvent(isList ? DISCOVERY_FLOW_EVENTS.PRODUCT_LIST_VIEWED : name, payload);
  };
}
