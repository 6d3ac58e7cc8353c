import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import { PROMOTION, type PromotionItem } from '@/api/records/task';

import { markDone } from '../marking';

const SHARED = 'Yes! I have shared.';

export type MediaType = 'Image' | 'Video';

export const mediaTypeOf = (item: PromotionItem): MediaType =>
  item.video_link ? 'Video' : 'Image';

const fieldsOf = (item: PromotionItem, screen: string, media_type = mediaTypeOf(item)) => ({
  task_type: 'Promotion',
  sub_task_id: item.id,
  screen,
  media_type,
});

export function reportShare(
  event: string,
  item: PromotionItem,
  screen: string,
  mediaType?: MediaType,
) {
  const banner_id = item.banner_image || item.video_link || item.id;
  trackEvent(event, { ...fieldsOf(item, screen, mediaType), banner_id });
}

export async function markShared(item: PromotionItem, screen: string) {
  const isAccepted = await markDone(PROMOTION, item.id, SHARED);
  if (isAccepted) trackEvent(PL_TASKS_EVENTS.PL_SUBTASK_COMPLETED, fieldsOf(item, screen));
}
