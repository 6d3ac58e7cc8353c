import type { CmsEntity } from '@/api/records/entity';
import { recordsIn } from '@/api/reply';

/** The children that there are to draw: a withdrawn one leaves no empty slide or cell. */
export const childrenOf = ({ list_items }: CmsEntity) => recordsIn(list_items);

/** The title, or the empty text where it is missing or blank. */
export const titleOf = ({ pl_title }: Pick<CmsEntity, 'pl_title'>) =>
  typeof pl_title === 'string' ? pl_title.trim() : '';
