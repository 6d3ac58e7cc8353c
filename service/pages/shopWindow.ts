/*
 * Leads readers from Home to the shelves through a carousel, grids and rows of banners.
 * withChildren ties each container to the content functions of its banners, and a banner is a
 * poster followed by a link to a page or by a video. Discounts on the shelf tiles are worked out
 * from the goods on request, while the other offers use fixed words. The tea time page is reached
 * through a slide of the carousel, so its id is shared between the two.
 */
import { goodsOn } from '../catalogue/shelves';
import { termsOf } from '../catalogue/terms';
import { videoAddress } from '../media/addresses';
import { BEST_DEALS_LIST, shelfList } from './catalogue';
import { type Entry, linkToPage } from './entry';
import {
  IN_LINE,
  offer,
  pictured,
  type Poster,
  poster,
  tileAt,
  titled,
  withChildren,
  type Words,
} from './fields';
import { SELLING_TIPS_PAGE } from './sellingTips';

/**
 * The containers' ids stand well apart, so that their banners' ids fit between them. Keep such a
 * gap when adding a container, since library.ts refuses duplicates.
 */
const MORNING_CAROUSEL = 3000;
const SHELF_GRID = 3020;
const TEA_TIME_PAGE = 3040;

/**
 * The link is spread after the poster so that its fields win, and both are built anew for each
 * reader.
 */
const leadingTo =
  (page: number, picture: Poster): Entry['content'] =>
  (reader) => ({ ...poster(reader, picture), ...linkToPage(page) });

const carousel = withChildren(
  {
    id: MORNING_CAROUSEL,
    home: 8,
    showcase: true,
    // The slides move on by themselves every 4000 milliseconds, that is, four seconds.
    content: () => ({
      type: 'BANNER_CAROUSEL',
      autoscroll: true,
      autoscroll_millisecond: 4000,
      isPaddingVertical: false,
    }),
  },
  [
    leadingTo(BEST_DEALS_LIST, {
      ...IN_LINE,
      badge: ['आज की बचत', 'Today’s deals'],
      title: ['कम से कम\n25% छूट', 'At least\n25% off'],
      motif: 'sunehri-chakki-atta-5kg',
      colours: 'sky',
    }),
    leadingTo(shelfList('fruit-and-vegetables'), {
      ...IN_LINE,
      badge: ['आज मंडी से', 'In from the market'],
      title: ['ताज़ी सब्ज़ी, कल सुबह घर पर', 'Farm fresh by morning'],
      motif: 'vegetables',
      colours: 'leaf',
    }),
    leadingTo(TEA_TIME_PAGE, {
      ...IN_LINE,
      badge: ['चाय का समय', 'Tea time'],
      title: ['कड़क चाय और नमकीन', 'Strong tea and snacks'],
      motif: 'savera-strong-leaf-tea-250g',
      colours: 'plum',
    }),
  ],
);

/**
 * The url serves twice, for finding the goods that set the discount and for the list that the tile
 * opens, so both speak of the same shelf. The third item is passed on as the poster's motif.
 */
const SHELVES: [url: string, title: Words, product: string, colours: Poster['colours']][] = [
  ['groceries/flour-and-rice', ['आटा, चावल', 'Atta, rice'], 'sunehri-chakki-atta-1kg', 'cream'],
  ['groceries/pulses', ['दालें', 'Pulses'], 'khetwala-toor-dal-500g', 'mint'],
  ['groceries/oil-and-ghee', ['तेल, घी', 'Oil, ghee'], 'sunehri-desi-ghee-200ml', 'blush'],
  ['groceries/spices', ['मसाले', 'Spices'], 'rasoighar-garam-masala-50g', 'ice'],
  ['snacks-and-drinks/milk-and-dairy', ['दूध, पनीर', 'Dairy'], 'gwalin-toned-milk-200ml', 'blush'],
  ['home-care/laundry', ['धुलाई', 'Laundry'], 'ujli-detergent-powder-500g', 'cream'],
];

/** The best saving on a shelf, so that a tile promises no more than its list holds. */
function savingOn(url: string, [hindi, english]: Words): Words {
  // Takes in every sku of the goods on the shelf, so a small pack can set the figure for the whole
  // tile. The shelf needs at least one sku, as Math.max of nothing is -Infinity.
  const skus = goodsOn(url).flatMap((goods) => goods.skus);
  // Rounded down so that the tile never claims more than the goods give: a saving of 23 on an mrp
  // of 90 is 25.6 percent and shows as 25.
  const percent = Math.floor(100 * Math.max(...skus.map((sku) => termsOf(sku).saving / sku.mrp)));
  // The name and the discount stand on separate lines, as in "Pulses" above "Up to 25% off".
  return [`${hindi}\n${percent}% तक छूट`, `${english}\nUp to ${percent}% off`];
}

/**
 * Each tile's titled call follows its poster, so the plain shelf name wins over the title with the
 * discount wherever both set a field.
 */
const shelfGrid = withChildren(
  {
    id: SHELF_GRID,
    home: 52,
    showcase: true,
    // The three columns here must agree with the index % 3 that places the tiles below. Six
    // shelves fill two rows, and the fourth, index 3, starts the second.
    content: (reader) => ({
      type: 'NxM_GRID',
      ...titled(reader, ['रोज़ के सामान पर छूट', 'Save on everyday goods']),
      layout_columns: 3,
      margin: true,
    }),
  },
  SHELVES.map(([url, name, motif, colours], index) => (reader) => ({
    ...poster(reader, { ...tileAt(index % 3), title: savingOn(url, name), motif, colours }),
    ...titled(reader, name),
    ...linkToPage(shelfList(url)),
  })),
);

/**
 * The map at the end marks each entry for the showcase except the page itself, so the header
 * banner appears there alone. It also sets showcase to false on the page, which is still found by
 * its id.
 */
const teaTimePage = withChildren(
  {
    id: TEA_TIME_PAGE,
    // The page borrows two shelf lists by id, and its header banner comes in through withChildren.
    content: () => ({
      type: 'PAGE',
      children: ['tea-and-drinks', 'biscuits-and-namkeen'].map((shelf) =>
        shelfList(`snacks-and-drinks/${shelf}`),
      ),
    }),
  },
  [
    (reader) => ({
      ...poster(reader, { title: ['चाय का समय', 'Tea time'], colours: 'plum', height: 200 }),
      sub_type: 'header_banner',
    }),
  ],
).map((entry) => ({ ...entry, showcase: entry.id !== TEA_TIME_PAGE }));

/**
 * as const keeps each row a fixed tuple, so title stays a pair and the motif and colour keep their
 * literal types. The same title is drawn on the picture and opens the share text, as in "Pure desi
 * ghee, below the market price:".
 */
const offersToShare = withChildren(
  {
    id: 3060,
    home: 84,
    showcase: true,
    // The banners below link to the shelf named by their url, after offer has set the words to
    // share.
    content: (reader) => ({
      type: 'BANNER_LIST',
      ...titled(reader, ['आज ये ऑफ़र भेजें', 'Send these offers today']),
    }),
  },
  (
    [
      [
        'groceries/oil-and-ghee',
        ['शुद्ध देसी घी', 'Pure desi ghee'],
        'sunehri-desi-ghee-200ml',
        'saffron',
      ],
      ['personal-care', ['नीम का साबुन', 'Soap with neem'], 'mridul-neem-soap-1pc', 'leaf'],
    ] as const
  ).map(([url, title, motif, colours]) => (reader) => ({
    ...offer(
      reader,
      {
        ...IN_LINE,
        title,
        subtitle: ['बाज़ार से कम दाम में', 'Below the market price'],
        motif,
        colours,
        height: 300,
      },
      [`${title[0]}, बाज़ार से कम दाम में:`, `${title[1]}, below the market price:`],
    ),
    sub_type: 'full_background',
    ...linkToPage(shelfList(url)),
  })),
);

/**
 * Square pictures, spread first in each lesson so that all three cards match in size.
 */
const LESSON = { width: 360, height: 360 };

const lessons = withChildren(
  {
    id: 3080,
    home: 76,
    showcase: true,
    // 2.2 columns show two cards and a fifth of the third, a sign that the row scrolls.
    content: (reader) => ({
      type: 'BANNER_LIST_HORIZONTAL',
      ...titled(reader, ['दो मिनट में सीखें', 'Learn in two minutes']),
      layout_columns: 2.2,
    }),
  },
  [
    (reader) => ({
      ...poster(reader, {
        ...LESSON,
        title: ['चार कदम', 'Four steps'],
        motif: 'lesson',
        colours: 'night',
      }),
      ...titled(reader, ['वीडियो: पहला ऑर्डर कैसे लें', 'Video: taking your first order']),
      video_link: videoAddress(reader.origin, 'landscape'),
    }),
    (reader) => ({
      ...poster(reader, {
        ...LESSON,
        title: ['28 तरीके', '28 tips'],
        motif: 'growth',
        colours: 'sky',
      }),
      ...titled(reader, ['सफल लीडर्स ऐसे बेचते हैं', 'How our best leaders sell']),
      ...linkToPage(SELLING_TIPS_PAGE),
    }),
    (reader) => ({
      ...poster(reader, { ...LESSON, title: ['स्वागत है', 'Welcome'], motif: 'people' }),
      ...titled(reader, ['वीडियो: Pelorin से मिलिए', 'Video: meet Pelorin']),
      video_link: videoAddress(reader.origin, 'portrait'),
    }),
  ],
);

/**
 * Two tiles of 360 make up a width of 720 across the grid's two columns, and equal heights keep
 * the row even.
 */
const HALF = { width: 360, height: 240 };

/** Tiles that touch, one of them with a video. */
const videoGrid = withChildren(
  { id: 3090, showcase: true, content: () => ({ type: 'NxM_GRID', layout_columns: 2 }) },
  [
    (reader) => ({
      type: 'BANNER',
      ...titled(reader, ['वीडियो', 'Video']),
      ...pictured(reader, { ...HALF, colours: 'night' }),
      video_link: videoAddress(reader.origin, 'landscape'),
    }),
    leadingTo(BEST_DEALS_LIST, {
      ...HALF,
      title: ['आज की बचत', 'Deals'],
      motif: 'offer',
      colours: 'saffron',
    }),
  ],
);

/** Carousel, grids and lists of banners: the ways from Home to the shelves. */
export const shopWindowEntries: Entry[] = [
  ...carousel,
  ...shelfGrid,
  ...videoGrid,
  ...lessons,
  ...offersToShare,
  ...teaTimePage,
];
