/*
 * Types the two content page routes, each opened by an entity's id.
 */
import type { Id } from '@/api/reply';

export type PagesParams = {
  DailyGreetings: { entityId: Id };
  DynamicCMSListing: { entityId: Id };
};
