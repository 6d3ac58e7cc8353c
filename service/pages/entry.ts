import type { CmsEntity } from '../../src/api/records/entity';
import type { Reader } from '../neighbourhood/reader';

/** An entity with all its `products` and the ids of all its `children`: the room cuts the pages. */
export type Content = Omit<CmsEntity, 'cms_item_id' | 'list_items' | 'productCount'> & {
  children?: number[];
  /** A story list's items: they carry their fields directly, and come only when it is asked by id. */
  stories?: CmsEntity[];
};

export type Entry = {
  id: number;
  /** Its place on the Home feed, the lowest first. */
  home?: number;
  /** Stands on the page that shows every kind of widget. */
  showcase?: boolean;
  /** Its key in the app setting `cmsPoweredEntities`. */
  name?: string;
  /** Nothing, for a leader whom the entity doesn't concern. */
  content(reader: Reader): Content | undefined;
};

export const HOME_PAGE = 1;
export const SHOWCASE_PAGE = 2;

/** The fields that lead to a screen of the app. */
export function linkTo(screen: string, params: Record<string, string | number> = {}) {
  const pairs = Object.entries({ app_screen: screen, ...params }).map((pair) => pair.join('='));
  return { link: `pelorin-leader://open?${pairs.join('&')}`, link_type: 'INTERNAL' };
}

export const linkToPage = (entityId: number) => linkTo('DynamicCMSListing', { entityId });
