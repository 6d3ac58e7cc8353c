/*
 * Gathers the page entries into one map by id and answers requests for them. entityOf builds an
 * entry's content for a reader and asks childOf for each child, which calls entityOf again, so one
 * request brings a whole tree. Children must therefore never lead back to an ancestor, or the
 * calls would not end.
 */
import type { CmsEntity, CmsListItem } from '../../src/api/records/entity';
import type { Reader } from '../neighbourhood/reader';
import { type Entry, HOME_PAGE, SHOWCASE_PAGE } from './entry';
import { familyEntries } from './families';

const FIRST_PAGE = 10;

/**
 * filter makes a new array, so the sort leaves familyEntries in its own order. Lower numbers come
 * first: 6, then 8, then 22.
 */
const onHome = familyEntries
  .filter(({ home }) => home !== undefined)
  .sort((one, other) => Number(one.home) - Number(other.home));

const gatheringPages: Entry[] = [
  {
    id: HOME_PAGE,
    content: () => ({ type: 'PAGE', title_ref: 'Home', children: onHome.map(({ id }) => id) }),
  },
  {
    id: SHOWCASE_PAGE,
    content: ({ say }) => ({
      type: 'PAGE',
      pl_title: say('सारे विजेट', 'Every widget'),
      show_back_btn_header: true,
      children: familyEntries.filter(({ showcase }) => showcase).map(({ id }) => id),
    }),
  },
];

const entries = new Map<number, Entry>();
for (const entry of [...gatheringPages, ...familyEntries]) {
  // Stops the program as it loads; otherwise the later entry would silently hide the earlier one.
  if (entries.has(entry.id)) throw new Error(`Two page entities have the id ${entry.id}.`);
  entries.set(entry.id, entry);
}

/**
 * Entries without a name are left out. Names are not checked for duplicates: the later id would
 * win.
 */
export const namedEntityIds = Object.fromEntries(
  familyEntries.flatMap(({ name, id }) => (name ? [[name, id]] : [])),
);

export type Cut = { offset: number; limit: number };

function childOf(id: number, reader: Reader): CmsListItem[] {
  const data = entityOf(id, reader);
  if (!data) return [];
  // At least ten, and more if more came along: 3 items give 10, 28 give 28.
  const item_limit = Math.max(FIRST_PAGE, data.list_items?.length ?? 0);
  return [{ cms_item_id: id, type: data.type, item_limit, data }];
}

/** Without a cut it comes as inside a parent: whole, unless it asks for further pages itself. */
export function entityOf(id: number, reader: Reader, cut?: Cut): CmsEntity | undefined {
  const content = entries.get(id)?.content(reader);
  // An unknown id and content withheld from this reader both end here.
  if (!content) return undefined;
  const { children, products, stories, ...fields } = content;
  const pagesItself = fields.type === 'PAGE' || fields.type === 'SKU_LIST';
  // Without a cut, a PAGE or SKU_LIST gives its first ten rows and other types give all. Offset 20
  // and limit 10 over 28 rows give the last 8.
  const { offset, limit } = cut ?? { offset: 0, limit: pagesItself ? FIRST_PAGE : Infinity };
  const pageOf = <Row>(rows: Row[]) => rows.slice(offset, offset + limit);

  // Withheld children drop out before the cut, so they take no place in it. productCount covers
  // the whole list, and stories come only with a cut.
  return {
    cms_item_id: id,
    ...fields,
    ...(children && { list_items: pageOf(children.flatMap((child) => childOf(child, reader))) }),
    ...(stories && cut && { list_items: pageOf(stories) }),
    ...(products && { products: pageOf(products), productCount: products.length }),
  };
}
