/*
 * Draws fruit and vegetables as lists of markup strings for an SVG frame of 100 by 100. Small
 * shapes are drawn around the origin; `heap` and `bunch` then set three copies of them at fixed
 * spots, sizes and turns, while shapes such as the watermelon use the square's own coordinates.
 * Strings are painted in order, so a later one covers an earlier one, and moving it changes what
 * lies in front. `PRODUCE` is built once, when the module loads.
 */
import { disc, line, oval, path, placed } from '../../media/pens';
import { DARK_LEAF, darker, LEAF, lighter, SHADE, SHINE } from './paint';

// One piece is drawn around the origin, about 25 to each side.

const ball = (colour: string, across = 24, down = 23) =>
  oval(0, 0, across, down, darker(colour, 0.14)) +
  oval(-2, -2, across - 2.5, down - 2.5, colour) +
  line('M-15-5q2-7 8-10', SHINE, 3);

/**
 * It starts at the origin instead of being centred there, so `placed` is given the point where the
 * leaf is attached.
 */
const leaf = path('M0 0q4-12 17-9Q13 3 0 0z', LEAF);
/**
 * The strokes are only 0.1 long, so a speck gets its size from the stroke's width of 2.
 */
const specks = (colour: string) => line('M6-6h.1M12 4h.1M-4 8h.1M3 12h.1M-9 1h.1', colour, 2);

/**
 * The first copy stands at the top, and the two lower ones are painted after it and so lie in
 * front.
 */
const heap = (...piece: string[]) => [
  placed(piece, 50, 38, 0.9, 8),
  placed(piece, 27, 69, 0.92, -14),
  placed(piece, 72, 70, 0.96, 16),
];

/** Of long pieces, which reach 40 up and down. */
const bunch = (...piece: string[]) => [
  placed(piece, 30, 52, 0.92, 8),
  placed(piece, 70, 56, 0.92, 32),
  placed(piece, 50, 54, 1, 20),
];

/**
 * The leaves start at -24 and the body arches up to -26, so the body, painted later, hides where
 * they join. The darker body is a little larger to the right and below, which leaves a shaded
 * edge.
 */
const root = (colour: string) =>
  bunch(
    line('M0-24l-7-17M0-24v-20M0-24l8-16', LEAF, 4),
    path('M-10-20q10-12 20 0Q9 12 0 40-9 12-10-20z', darker(colour, 0.14)),
    path('M-9-20q8-10 15-1Q6 10 0 36-8 10-9-20z', colour),
    line('M-8-10h6M2 2h5M-5 14h4', SHADE, 1.5),
  );

const bulb = (colour: string) =>
  heap(
    path('M-3-27h6q1 8 10 12c18 10 12 37-13 37s-31-27-13-37q9-4 10-12z', colour),
    line('M-1-20q-22 22-6 40M1-20q22 22 6 40M0-18v38', darker(colour, 0.18), 1.2),
    line('M-3 23l-1 2M0 23v3M3 23l1 2', '#B08D57', 1.4),
  );

/**
 * The stalk end is at the origin, so turns of -26, -8 and 10 fan the bananas out from one point.
 */
const banana = [
  path('M0 0q8 50 62 44 3 4-1 8Q0 68-6 2z', '#F7CE33'),
  line('M-2 8q6 50 60 41', '#DDA714', 1.5),
  line('M-3 2l-1-7M61 47h1', '#6B5321', 5),
];

/**
 * Centres of the grapes, row by row from the top, so lower ones overlap those above. At a scale of
 * 0.4 a ball is 19.2 wide, and the first two centres are 18 apart, so they just overlap.
 */
const GRAPES = [
  [32, 36],
  [50, 34],
  [68, 37],
  [26, 52],
  [42, 50],
  [59, 51],
  [74, 53],
  [35, 66],
  [51, 66],
  [66, 68],
  [43, 79],
  [58, 81],
  [50, 87],
];
/**
 * Centres of the florets. The outer ones come first and the three inner ones last, to lie on top.
 */
const FLORETS = [
  [34, 38],
  [50, 30],
  [66, 38],
  [27, 52],
  [73, 52],
  [42, 48],
  [59, 49],
  [50, 60],
];

/** Each lies in a square of 100. */
export const PRODUCE: Record<string, string[]> = {
  tomato: heap(ball('#EF3B30', 24, 21), path('M0-26l3 6 10-2-6 6 3 6-9-4-8 5 2-7-8-5 10 1z', LEAF)),
  potato: heap(ball('#D5A864', 26, 19), specks('#9C7238')),
  onion: bulb('#BE5479'),
  garlic: bulb('#EDE4D6'),
  lemon: heap(oval(0, 0, 26, 6, '#DDB91C'), ball('#F8DB32', 22, 18), placed(leaf, 4, -17)),
  orange: heap(ball('#FB8C1A'), specks('#E07408'), placed(leaf, 0, -20)),
  apple: heap(
    ball('#D62839'),
    line('M-6-16q6 4 12 0M0-15q0-8 3-12', '#6B3A1E', 2),
    placed(leaf, 3, -22, 0.8),
  ),
  pomegranate: heap(path('M-5-18l-3-11 5 4 3-6 3 6 5-4-3 11z', '#8F1526'), ball('#C2213A')),
  mango: heap(
    path('M-2-23C28-24 30 18-6 24q-16 2-12-9C-27 0-22-22-2-23z', '#FDB515'),
    path('M-2-23C18-24 25-6 20 6 14-8 6-16-10-21z', '#F7832B'),
    placed(leaf, -2, -22),
  ),
  carrot: root('#F4671F'),
  radish: root('#F1EEE6'),
  chilli: bunch(
    path('M-6-26q6-6 12 0Q11 14-10 40-2 10-6-26z', '#3DA535'),
    line('M-4-27h8M0-28q0-9 6-12', DARK_LEAF, 3.5),
    line('M1-18q2 14 0 26', SHINE, 1.5),
  ),
  cucumber: bunch(
    line('M0-29q5 29 0 58', '#27702F', 19),
    line('M-4-28q5 28 0 56M4-26q5 26 0 52', '#7CC064', 1.8),
  ),
  peas: bunch(
    path('M0-42Q24 0 0 40-22 0 0-42z', '#2F8F35'),
    ...[-22, -11, 0, 11, 22].map((y) => disc(0, y, 5.5, '#A2DB5E')),
  ),
  brinjal: bunch(
    path('M-7-24h14c1 18 10 26 9 44-2 22-31 22-32 0-1-18 8-26 9-44z', '#5B2A7B'),
    path('M-2-40h4v9q8 3 8 14l-6-4-4 7-4-7-6 4q0-11 8-14z', LEAF),
    line('M-9 10q-2 10 2 16', SHINE, 2.5),
  ),
  spinach: [
    ...[-36, 36, -13, 14].map((turn, index) =>
      placed(
        [
          path('M0-28C-24-34-16-66 0-76 16-66 24-34 0-28z', index < 2 ? DARK_LEAF : LEAF),
          line('M0 8v-74M0-40l-8-8M0-48l8-8', '#9BD67F', 2),
        ],
        50,
        84,
        1,
        turn,
      ),
    ),
    line('M45 78h10', '#C2410C', 4),
  ],
  cauliflower: [
    oval(50, 56, 42, 32, DARK_LEAF),
    ...FLORETS.map(
      ([x = 0, y = 0]) => disc(x, y, 14, '#E6DABA') + disc(x - 1, y - 2, 12, '#FBF5E1'),
    ),
    path('M50 93Q8 92 6 48q34 6 44 45zq42-1 44-45-34 6-44 45z', LEAF),
    line('M50 91Q28 80 16 58M50 91q22-11 34-33', '#B7E3A1', 2),
  ],
  banana: [-26, -8, 10].map((turn) => placed(banana, 22, 26, 1, turn)),
  grapes: [
    line('M50 30q-2-14 4-22', '#6B5321', 3),
    placed(leaf, 52, 22, 1.7),
    ...GRAPES.map(([x = 0, y = 0]) => placed(ball('#5E3591'), x, y, 0.4)),
  ],
  watermelon: [
    oval(46, 48, 40, 34, '#3E9B45'),
    line(
      'M46 15Q14 48 46 81M46 15q32 33 0 66M46 15v66M30 18Q0 48 30 78M62 18q30 30 0 60',
      DARK_LEAF,
      3.5,
    ),
    path('M28 60a34 34 0 0 0 68 0z', DARK_LEAF),
    path('M31 60a31 31 0 0 0 62 0z', lighter(LEAF, 0.8)),
    path('M34 60a28 28 0 0 0 56 0z', '#F43F55'),
    line('M46 67v2M55 75v2M62 66v2M70 75v2M78 67v2', '#3B1D1D', 2.5),
  ],
};
