/*
 * Reports a banner click through the page's `trackEvent`, and does nothing without one. An absent
 * `sub_type` or id becomes the empty text, while `title_ref` goes out unchanged.
 */
import { OTHER_EVENTS } from '@/analytics/eventGroups';

import type { WidgetProps } from './types';

export function reportBannerClick({ trackEvent, sub_type, cms_item_id, title_ref }: WidgetProps) {
  trackEvent?.(OTHER_EVENTS.BANNER_CLICKED, {
    sub_type: sub_type ?? '',
    cms_item_id: cms_item_id ?? '',
    cms_title: title_ref,
  });
}
