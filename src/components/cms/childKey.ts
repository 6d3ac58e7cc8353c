import type { CmsChild } from '@/api/records/entity';

/** The service may send an entity twice, so its place belongs to its key. */
export const childKey = (child: CmsChild, index: number) =>
  `key-${child?.cms_item_id ?? ''}-${index}`;
