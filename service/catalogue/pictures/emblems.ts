/*
 * Draws the small emblems that tell what a pack contains, as SVG text around the origin. Each
 * entry takes the goods' colour and returns shapes from back to front, since later shapes cover
 * earlier ones; some ignore the colour and use natural ones. Repeated parts are made by drawing
 * one piece and placing it again, moved and turned.
 */
import { box, disc, line, oval, path, placed } from '../../media/pens';
import { DARK_LEAF, darker, LEAF, lighter, SHINE, WHITE } from './paint';

/**
 * Joins the pieces into one text, so a repeated group counts as a single shape in a list.
 */
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * Comes last in the emblems that use it, so its rim hides the lower edge of the heap.
 */
const bowl =
  path('M-16 3h32q-1 12-12 13h-8Q-15 15-16 3z', '#7A4A21') + box(-17, 1, 34, 3, '#9A6330', 1.5);

/** Rows of pieces, each shorter than the one below. */
const piled = (rows: number, gap: number, piece: (row: number) => string) =>
  times(rows, (row) =>
    times(rows - row + 1, (at) =>
      placed(
        piece(row + at),
        (at - (rows - row) / 2) * gap,
        -row * gap * 0.62,
        1,
        (at * 47 + row * 71) % 180,
      ),
    ),
  );

/**
 * The grains sit in pairs: `at >> 1` gives heights -6, -1, 4 and 9, and the odd one of each pair
 * leans the other way. The top grain is drawn separately.
 */
const ear =
  line('M0 17V-10', '#B9811A', 1.4) +
  oval(0, -13, 2, 4, '#E3A82B') +
  times(8, (at) =>
    placed(oval(0, -3, 2, 4, '#E3A82B'), 0, (at >> 1) * 5 - 6, 1, at % 2 ? 40 : -40),
  );

/** What a pack shows of its content, within 18 of the origin. */
export const EMBLEMS: Record<string, (colour: string) => string | string[]> = {
  // The outer ears lean 24 degrees and stand 6 to each side, 2 lower. The upright one is last in
  // the list, so it lies in front.
  wheat: () => [-24, 24, 0].map((turn) => placed(ear, turn / 4, turn ? 2 : 0, 0.92, turn)),
  heap: (colour) => [
    path('M-15 2Q-7-6-2-14q2-2 4 0Q7-6 15 2z', colour),
    path('M2-14Q7-6 15 2H5Q5-6 2-14z', darker(colour, 0.15)),
    bowl,
  ],
  // Five rows hold 6, 5, 4, 3 and 2 grains, each row 3.1 above the last (5 × 0.62). The path
  // behind them fills the gaps.
  rice: () => [
    path('M-15 2q15-28 30 0z', '#DCCFAE'),
    piled(5, 5, () => oval(0, 0, 3.2, 1.1, WHITE)),
    bowl,
  ],
  // The piece gets row plus place, so its parity changes from one neighbour to the next and the
  // two shades alternate.
  grains: (colour) => [
    path('M-15 2q15-28 30 0z', darker(colour)),
    piled(5, 5, (at) => oval(0, 0, 2.6, 2.1, at % 2 ? colour : lighter(colour, 0.25))),
    bowl,
  ],
  // Three rows of 4, 3 and 2 beans, each with a small shine drawn together with it, so both turn
  // as one.
  beans: (colour) => [
    piled(
      3,
      7.6,
      (at) =>
        oval(0, 0, 4.6, 3.2, at % 2 ? colour : darker(colour, 0.2)) + oval(-1, -1, 1.8, 0.7, SHINE),
    ),
    bowl,
  ],
  noodles: () => [
    line(
      'M-13 1q2-9 5-3t5-6 6 0 5 3 5 6M-8-5q2-9 5-5t6-2 5 7M-10 1q4-5 7-1t7-1 6 1',
      '#EFAE1C',
      2.2,
    ),
    bowl,
  ],
  // The pairs are top left corners. Two cubes span -14 to -1 and 1 to 14; the third, at -6.5, sits
  // centred above the gap.
  cubes: (colour) =>
    [
      [-14, 0],
      [1, 0],
      [-6.5, -14],
    ].map(
      ([x = 0, y = 0]) =>
        box(x, y, 13, 13, lighter(colour, 0.4), 2) +
        box(x + 1, y + 1, 10, 10, lighter(colour, 0.85), 2),
    ),
  drop: (colour) => [
    path('M0-17C6-8 12-2 12 5a12 12 0 0 1-24 0C-12-2-6-8 0-17z', colour),
    line('M-7 5q0 5 5 7', WHITE, 2),
  ],
  // Eight petals at steps of 45 degrees, each centred 10 above the origin it turns about. The disc
  // comes last and covers their inner ends.
  flower: (colour) => [
    times(8, (at) =>
      placed(oval(0, -10, 4.6, 7, at % 2 ? colour : lighter(colour, 0.25)), 0, 0, 1, at * 45),
    ),
    disc(0, 0, 5.5, darker(colour, 0.5)),
  ],
  leaf: () => [
    path('M-13 13Q-16-13 14-14 16 14-13 13z', LEAF),
    line('M-15 15L7-7M-5 5v-8M0 0h7', DARK_LEAF, 1.4),
  ],
  chilli: () => [
    path('M4-11q10 0 8 9Q8 15-16 13-2 7-1-5q1-6 5-6z', '#DC2626'),
    line('M1-9q5-3 10 2M7-10q0-5 5-6', LEAF, 3),
  ],
  citrus: (colour) => [
    disc(0, 0, 16, colour),
    disc(0, 0, 13.5, WHITE),
    times(8, (at) =>
      placed(path('M0-2l-4-9.5q4-1.6 8 0z', lighter(colour, 0.25)), 0, 0, 1, at * 45),
    ),
  ],
  cup: (colour) => [
    line('M-5-8q-3-3 0-6M2-8q-3-4 0-8', '#A8A29E', 1.6),
    line('M10 0q8 0 4 6l-6 2', colour, 2.4),
    path('M-12-3h23q0 16-11.5 16T-12-3z', colour),
    oval(-0.5, -3, 11.5, 2.6, '#C68642'),
    box(-15, 13, 29, 2.6, darker(colour), 1.3),
  ],
  // The dots circle their own origin at a radius of 6.5 and are then moved to -4, 4, the centre of
  // the front biscuit.
  biscuit: () => [
    disc(6, -5, 11, '#B9772B'),
    disc(-4, 4, 12.5, '#E0A94F'),
    times(6, (at) => placed(disc(0, 6.5, 1.1, '#9A5F1D'), -4, 4, 1, at * 60)),
  ],
  shirt: (colour) => path('M-6-13q6 6 12 0l11 6-4 7-4-2v16H-9V-2l-4 2-4-7z', lighter(colour, 0.3)),
  // Each row is centre and radius. The highlight scales with the bubble: radius 11 gets a spot of
  // 2.75, moved up and left by a third of the radius.
  bubbles: (colour) =>
    [
      [-5, 4, 11],
      [9, -7, 7],
      [11, 9, 4],
    ].map(
      ([x = 0, y = 0, size = 0]) =>
        disc(x, y, size, lighter(colour, 0.45)) + disc(x - size / 3, y - size / 3, size / 4, WHITE),
    ),
  flame: () => [
    path('M0-17Q12-4 0 2-12-4 0-17z', '#F97316'),
    path('M0-9Q5-2 0 1-5-2 0-9z', '#FDE047'),
    bowl,
  ],
  tooth: (colour) =>
    path(
      'M0-11c14-9 17 5 11 13-1 16-7 17-8 6q-3-6-6 0c-1 11-7 10-8-6-6-8-3-22 11-13z',
      lighter(colour, 0.55),
    ),
  moon: (colour) => [
    path('M0-15A15 15 0 1 0 14 6 13 13 0 0 1 0-15z', '#F7C531'),
    path('M8-11l2 4 4 1-3 3 1 4-4-2-4 2 1-4-3-3 4-1z', colour),
  ],
};
