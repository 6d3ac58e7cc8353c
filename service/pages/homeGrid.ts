/*
 * Puts a grid of shortcuts on Home for leaders who have opened. Each row of TILES pairs a picture
 * with a link, and the map at the end turns it into a banner fitted to its column, which
 * withChildren hangs under the grid.
 */
import { hasOpened } from '../neighbourhood/leaders';
import { SHOP_POLL_FORM } from '../neighbourhood/pollForms';
import { SEGMENTS_PAGE } from './customers';
import { type Entry, linkTo, linkToPage } from './entry';
import { type Poster, poster, tileAt, withChildren } from './fields';

const HOME_GRID = 4500;
/**
 * Serves both the grid's layout and each tile's column, so the two can't disagree. The fifth tile,
 * index 4, falls in column 4 % 3 = 1, the middle one.
 */
const COLUMNS = 3;

type Tile = Pick<Poster, 'title' | 'motif' | 'colours'> & { to: ReturnType<typeof linkTo> };

const TILES: Tile[] = [
  {
    title: ['कस्टमर के लिए\nऑर्डर करें', 'Order for a\ncustomer'],
    motif: 'people',
    colours: 'sky',
    to: linkTo('Customer'),
  },
  {
    title: ['आटा ऑर्डर\nकरें', 'Order atta'],
    motif: 'sunehri-chakki-atta-5kg',
    colours: 'cream',
    to: linkTo('Customer', { sku_id: '40002' }),
  },
  {
    title: ['कस्टमर\nग्रुप', 'Customer\ngroups'],
    motif: 'growth',
    colours: 'plum',
    to: linkToPage(SEGMENTS_PAGE),
  },
  {
    title: ['आपका लेवल\nऔर फायदे', 'Your level\nand benefits'],
    motif: 'trophy',
    colours: 'night',
    to: linkTo('LeaderGrowthLadder'),
  },
  {
    title: ['अपनी राय\nबताएं', 'Tell us what\nyou think'],
    motif: 'chat',
    colours: 'cream',
    to: linkTo('PollForm', { pollFormId: SHOP_POLL_FORM }),
  },
  { title: ['कांटेस्ट', 'Contests'], motif: 'gift', colours: 'saffron', to: linkTo('PlContest') },
];

/** Right below the store card: the ways to those screens that only links lead to. */
export const homeGridEntries: Entry[] = withChildren(
  {
    id: HOME_GRID,
    home: 6,
    // Until the leader has opened, this gives undefined, for which childOf in library.ts returns
    // no item, so Home closes up without a gap.
    content: ({ leader }) =>
      TILES.length > 0 && hasOpened(leader.record)
        ? { type: 'NxM_GRID', title_ref: 'Entries', layout_columns: COLUMNS, margin: true }
        : undefined,
  },
  TILES.map(({ to, ...picture }, index) => (reader) => ({
    ...poster(reader, { ...tileAt(index % COLUMNS), ...picture }),
    ...to,
  })),
);
