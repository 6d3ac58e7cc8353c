/*
 * Draws packaged goods as SVG shapes, and the round signs used beside offers and payments. The
 * look of the goods picks a pack and an emblem by name; the pack draws its body in the goods'
 * colour with the brand's colour as trim, and one common label is placed on top. The label is
 * drawn around its own origin, so each pack only states where it goes and how large.
 */
import { escapeMarkup } from '../../media/markup';
import { box, disc, line, oval, path, placed } from '../../media/pens';
import type { Brand } from '../brands';
import type { Sku } from '../shelves';
import { EMBLEMS } from './emblems';
import { darker, lighter, SHADE, SHINE, WHITE } from './paint';

/**
 * The body is a list from back to front. `colour` is that of the goods, `trim` that of the brand.
 */
type Pack = {
  body: (colour: string, trim: string) => string[];
  /** The centre and scale of the label, which is 44 wide and 56 high. */
  label: [x: number, y: number, scale: number];
};

const PAPER = '#FFFBF0';

/** Each stands in a square of 100, on the line at 94. */
const PACKS: Record<string, Pack> = {
  pouch: {
    // The shade lies over the body but under the trim, so the sealed edges keep their full colour.
    body: (colour, trim) => [
      path('M20 12h60q-3 38 3 74l-2 8H19l-2-8q6-36 3-74z', colour),
      path('M72 12h8q-3 38 3 74l-2 8h-9q5-40 0-82z', SHADE),
      box(19, 6, 62, 8, trim, 1.5),
      box(18, 89, 64, 5, trim, 1.5),
      line('M23 10h54', SHINE, 0.8),
      line('M24 20q1 30-2 60', SHINE, 2),
    ],
    label: [50, 51, 1.1],
  },
  sack: {
    // The cloth keeps its own colour; the goods' colour fills only the printed panel in the
    // middle.
    body: (colour, trim) => [
      path('M13 6q37 7 74 0l-5 14q8 34 3 62l4 12q-39-4-78 0l4-12q-5-28 3-62z', '#EAD9B4'),
      path('M16.5 28h67q5 28 2 52h-71q-3-24 2-52z', colour),
      path('M76 8l11-2-5 14q8 34 3 62l4 12-13-1q7-42 0-85z', SHADE),
      line('M20 15q30 5 60 0M18 87q32-3 64 0', trim, 1.2),
    ],
    label: [50, 53, 1.08],
  },
  box: {
    // The front runs from 18 to 72, so the label is centred at 45 and not at 50. Side and lid are
    // the same colour, darker and lighter.
    body: (colour, trim) => [
      path('M72 14l11-7v79l-11 8z', darker(colour, 0.3)),
      path('M18 14l12-7h53l-11 7z', lighter(colour, 0.3)),
      box(18, 14, 54, 80, colour, 0),
      box(18, 87, 54, 7, trim, 0),
    ],
    label: [45, 51, 1.05],
  },
  carton: {
    // As with the box, the label is centred on the front alone: 21 + 46 / 2 = 44.
    body: (colour, trim) => [
      path('M67 26l6-14 7 10v66l-13 6z', darker(colour, 0.3)),
      path('M21 26l7-14h45l-6 14z', lighter(colour, 0.55)),
      box(28, 6, 45, 6, trim, 1),
      box(21, 26, 46, 68, colour, 0),
      oval(47, 19, 5.5, 3.5, WHITE),
    ],
    label: [44, 60, 0.92],
  },
  bottle: {
    body: (colour, trim) => [
      path('M44 12h12v8q14 9 14 22v46q0 6-6 6H36q-6 0-6-6V42q0-13 14-22z', colour),
      path('M56 20q14 9 14 22v46q0 6-6 6h-3q6-44-5-74z', SHADE),
      box(42, 3, 16, 10, trim, 2),
      line('M44 26q-7 5-9 12', SHINE, 2.5),
    ],
    label: [50, 65, 0.82],
  },
  pump: {
    body: (colour, trim) => [
      line('M50 20V7H35v3', trim, 4),
      box(42, 17, 16, 10, trim, 2),
      box(28, 26, 44, 68, colour, 11),
      path('M62 26q10 1 10 11v46q0 10-10 11 6-34 0-68z', SHADE),
      line('M33 36q1-5 7-5', SHINE, 2.5),
    ],
    label: [50, 63, 0.86],
  },
  can: {
    // The handle comes first, so the body covers the end that runs into it.
    body: (colour, trim) => [
      line('M50 15h18q7 0 7 8v12', darker(colour, 0.15), 7),
      box(28, 5, 17, 9, trim, 2),
      path('M29 14h19l10 12q22 1 22 14v47q0 7-7 7H27q-7 0-7-7V30z', colour),
      path('M70 28q10 3 10 12v47q0 7-7 7h-3q5-33 0-66z', SHADE),
      line('M31 20l-6 11v8', SHINE, 2.5),
    ],
    label: [50, 61, 0.98],
  },
  jar: {
    body: (colour, trim) => [
      path('M29 20h42q9 6 9 16v48q0 10-10 10H30q-10 0-10-10V36q0-10 9-16z', colour),
      path('M71 20q9 6 9 16v48q0 10-10 10 6-38 1-74z', SHADE),
      box(26, 9, 48, 13, trim, 3),
      line('M33 12v7m7-7v7m7-7v7m7-7v7m7-7v7m7-7v7', SHINE, 1),
      line('M24.5 38v42', SHINE, 2.5),
    ],
    label: [50, 59, 1],
  },
  tin: {
    // The trim oval lies under the body, which leaves only its lower edge visible as a rim.
    body: (colour, trim) => [
      oval(50, 85, 32, 9, trim),
      path('M18 20h64v65q-32 10-64 0z', colour),
      path('M74 20h8v65l-8 2z', SHADE),
      oval(50, 20, 33, 8, '#AEB4BC'),
      oval(50, 19, 29, 5.5, '#E3E6EA'),
    ],
    label: [50, 58, 0.96],
  },
  tube: {
    // The tube narrows downwards, which limits the label. At scale 0.8 it is 35.2 wide and ends at
    // about 63, where the tube is still about 37 wide.
    body: (colour, trim) => [
      box(37, 80, 26, 14, trim, 3),
      path('M24 9h52L66 81H34z', colour),
      path('M69 9h7L66 81h-5z', SHADE),
      box(23, 5, 54, 6, darker(colour), 1),
    ],
    label: [50, 41, 0.8],
  },
  bar: {
    // The notched wrapper is in the brand's colour and shows only around the plain body drawn over
    // it.
    body: (colour, trim) => [
      path(
        'M3 29l10 3h74l10-3-2 8 2 8-2 8 2 8-2 8 2 8-2 8 2 8-10-3H13l-10 3 2-8-2-8 2-8-2-8 2-8-2-8 2-8z',
        trim,
      ),
      box(11, 27, 78, 67, colour, 7),
      path('M11 84h78v3q0 7-7 7H18q-7 0-7-7z', SHADE),
      line('M17 36v40', SHINE, 2.5),
    ],
    label: [50, 59, 1],
  },
};

/**
 * Sets neither font nor x: the text relies on the LETTERING attributes around the drawing, whose
 * middle anchor centres it on the label's origin.
 */
function words(text: string, y: number, size: number, fill: string) {
  // Long texts shrink to fit the label. Ten characters allow 76 / 10 = 7.6, so a brand name asked
  // for at 8.5 gets 7.6. The length is taken before escaping, so an escaped sign still counts
  // once.
  const fitted = Math.min(size, 76 / text.length).toFixed(1);
  return `<text y="${y}" font-size="${fitted}" fill="${fill}">${escapeMarkup(text)}</text>`;
}

/**
 * From top to bottom: brand on its coloured band, emblem, name, size. At 0.66 an emblem that
 * reaches 18 from its origin takes up about 12, which keeps it between band and name. Only the
 * part of the Hindi name before the first comma is printed.
 */
const label = ({ goods, size }: Sku, brand: Brand, emblem: string | string[]) => [
  box(-22, -28, 44, 56, PAPER, 6),
  path('M-22-15v-7q0-6 6-6h32q6 0 6 6v7q-22 4-44 0z', brand.colour),
  words(brand.hi, -18, 8.5, WHITE),
  placed(emblem, 0, 0, 0.66),
  words(goods.hi.split(',')[0] ?? '', 19, 7, '#2B2118'),
  words(size.en, 25.5, 4.6, brand.colour),
];

/** Nothing for goods that come loose. */
export function drawPack(sku: Sku): string[] | undefined {
  const { brand, look } = sku.goods;
  const pack = PACKS[look.shape];
  const emblem = EMBLEMS[look.emblem ?? ''];
  // An unknown shape or emblem, or a missing brand or colour, gives no pack. `drawProduct` then
  // looks the shape up among the loose produce.
  if (!pack || !emblem || !brand || !look.colour) return undefined;
  return [
    ...pack.body(look.colour, brand.colour),
    placed(label(sku, brand, emblem(look.colour)), ...pack.label),
  ];
}

/**
 * Returns a list, so that a sign needing more than one stroke can spread it and add discs on top.
 */
const badge = (colour: string, sign: string) => [disc(50, 50, 44, colour), line(sign, WHITE, 8)];

/** The signs beside an offer line, a warning or a way to pay. */
export const OFFER_SYMBOLS = {
  clock: badge('#FF7A00', 'M50 26v26l16 10'),
  tag: [...badge('#00AB59', 'M66 32L34 68'), disc(36, 36, 7, WHITE), disc(64, 64, 7, WHITE)],
  warning: [...badge('#FF7A00', 'M50 26v28'), disc(50, 72, 5.5, WHITE)],
  cash: badge('#00AB59', 'M34 28h32M34 43h32M42 28c20 0 20 29-6 29l22 19'),
  card: [
    disc(50, 50, 44, '#2E8FEA'),
    box(24, 32, 52, 36, WHITE, 5),
    box(24, 40, 52, 8, '#2149B8', 0),
  ],
};
