import type { CmsEntity, CmsListItem } from '@/api/records/entity';

/** The children that there are to draw: a withdrawn one leaves no empty slide or cell. */
export const childrenOf = ({ list_items }: CmsEntity): CmsListItem[] =>
  Array.isArray(list_items) ? list_items.filter((child) => !!child) : [];

/** The title, or the empty text where it is missing or blank. */
export const titleOf = ({ pl_title }: CmsEntity) =>
  typeof pl_title === 'string' ? pl_title.trim() : '';
