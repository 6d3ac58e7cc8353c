/*
 * Types what the training video list and the story viewer are opened with.
 */
import type { StoryCircle } from '@/api/records/story';
import type { Id } from '@/api/reply';

export type HomeParams = {
  TrainingVideoListing: { cms_item_id: Id; pl_title: string };
  Story: { cmsIds: StoryCircle[]; userId: Id; list_position: number };
};
