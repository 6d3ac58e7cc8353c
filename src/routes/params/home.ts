import type { Id, OpenRecord } from '@/api/reply';

export type HomeParams = {
  TrainingVideoListing: { cms_item_id: Id; pl_title: string };
  Story: { cmsIds: OpenRecord[]; userId: Id; list_position: number };
};
