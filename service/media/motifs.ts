/*
 * Holds the small drawings that a picture can show on its round disc, each a list of SVG elements
 * made with the pens. The list is joined in its order, so a later shape covers an earlier one: the
 * handle of the basket must come before its body. The keys are the names that a picture's motif
 * may carry. The disc is centred on the point 50, 50 with a radius of 70, which leaves the corners
 * of the square just outside it.
 */
import { box, disc, line, path } from './pens';

/**
 * Each of these six colours is shared by several motifs, so a new value here recolours all of
 * those at once. The pens write a colour straight into an attribute, without escaping it.
 */
const RED = '#E40046';
const GOLD = '#FFC533';
const AMBER = '#F59E0B';
const GREEN = '#22A861';
const NAVY = '#27315C';
const CREAM = '#FFF4DC';

/**
 * The point x, y is the centre of the head. The shoulders are a half circle of radius 19 whose top
 * lies at y + 15, just under the head, which ends at y + 12; the body ends at y + 46. Thus
 * person(50, 42, …) reaches from 31 to 69 across and down to 88. The hair is painted after the
 * head because it covers the upper part of it.
 */
const person = (x: number, y: number, shirt: string) =>
  path(`M${x - 19} ${y + 46}v-12a19 19 0 0 1 38 0v12z`, shirt) +
  disc(x, y, 12, '#D99A6C') +
  path(`M${x - 12} ${y}a12 13 0 0 1 24 0q-7-2-12-7q-5 5-12 7z`, NAVY);

/** Each is drawn in a square of 100. */
export const MOTIFS = {
  basket: [
    box(56, 16, 17, 38, '#5AA9F0', 5),
    box(60, 9, 9, 9, NAVY, 2),
    path('M38 44Q18 30 28 12q20 10 16 32z', GREEN),
    disc(30, 44, 13, RED),
    disc(50, 43, 12, GOLD),
    path('M13 54h74l-8 32q-1 4-5 4H26q-4 0-5-4z', AMBER),
    box(8, 48, 84, 11, '#C9770A', 5),
    line('M35 67l2 15M50 67v15M65 67l-2 15', CREAM),
  ],
  vegetables: [
    path('M70 32q-8-18 2-26q6 10 4 19q8-10 18-7q-4 14-18 18z', GREEN),
    path('M62 30q14-6 21 10Q72 72 52 92q-4 0-4-4q2-32 14-58z', '#FB8324'),
    line('M64 46l7 3M60 60l6 3', '#D9620A', 2.5),
    disc(34, 64, 25, '#EF3B36'),
    path('M34 34l4 8 11-1-8 7 2 8-9-5-9 5 2-8-8-7 11 1z', GREEN),
    line('M17 62q0 9 6 15', '#FF9C94', 3),
  ],
  rupee: [
    disc(50, 50, 41, AMBER),
    disc(50, 50, 33, GOLD),
    line('M37 32h27M37 43h27M42 32c18 0 18 22-4 22l20 17', '#8A4B00', 5),
  ],
  wallet: [
    path('M20 34l48-22 12 24z', GREEN),
    disc(34, 26, 12, GOLD),
    box(10, 30, 78, 56, '#8B4A2B', 9),
    box(62, 47, 31, 22, '#5F2F18', 9),
    disc(74, 58, 4.5, GOLD),
  ],
  gift: [
    line('M50 32C24 34 26 4 42 16q6 6 8 16c26 2 24-28 8-16q-6 6-8 16', GOLD, 6),
    box(18, 44, 64, 46, RED),
    box(12, 32, 76, 17, '#FF4777'),
    box(43, 32, 14, 58, GOLD, 0),
  ],
  truck: [
    box(6, 24, 56, 48, AMBER, 5),
    path('M62 38h18l14 17v17H62z', RED),
    path('M68 44h9l9 11H68z', '#DDF0FF'),
    line('M16 40h24M22 50h18', CREAM),
    ...[26, 76].map((x) => disc(x, 73, 11, NAVY) + disc(x, 73, 4, CREAM)),
  ],
  trophy: [
    line('M28 22H13q0 24 20 26M72 22h15q0 24-20 26', AMBER, 6),
    box(44, 58, 12, 20, AMBER),
    path('M27 12h46v28a23 23 0 0 1-46 0z', GOLD),
    box(29, 76, 42, 14, NAVY),
    path('M50 23l4 9 9 1-7 6 2 9-8-5-8 5 2-9-7-6 9-1z', '#fff'),
  ],
  shop: [
    box(16, 40, 68, 48, '#FFE0A3'),
    path('M18 16h64l10 24H8z', RED),
    path('M31 16h13l-2 24H25zM56 16h13l6 24H58z', '#FFD3DF'),
    ...[0, 1, 2, 3, 4].map((n) => disc(16.4 + n * 16.8, 40, 8.4, n % 2 ? '#FFD3DF' : RED)),
    box(24, 57, 20, 31, NAVY, 2),
    box(52, 57, 24, 19, '#5AA9F0', 2),
  ],
  people: [person(25, 32, GREEN), person(75, 32, AMBER), person(50, 42, RED)],
  offer: [
    path('M50 10h32q8 0 8 8v32L52 88q-5 5-10 0L12 58q-5-5 0-10z', RED),
    disc(75, 25, 5.5, '#fff'),
    line('M62 36L40 66', '#fff', 5),
    disc(41, 44, 5.5, GOLD),
    disc(60, 58, 5.5, GOLD),
  ],
  chat: [
    path('M48 42h34q10 0 10 10v30l2 10-14-8H48q-10 0-10-10V52q0-10 10-10z', GOLD),
    path('M18 14h46q11 0 11 11v27q0 11-11 11H28L10 75l-3-50q0-11 11-11z', GREEN),
    ...[26, 41, 56].map((x) => disc(x, 39, 4.5, '#fff')),
  ],
  lesson: [
    box(8, 18, 84, 58, NAVY, 7),
    box(32, 81, 36, 6, NAVY),
    disc(50, 47, 18, RED),
    path('M44 37l16 10-16 10z', '#fff'),
  ],
  growth: [
    box(12, 64, 20, 24, GOLD),
    box(40, 52, 20, 36, AMBER),
    box(68, 36, 20, 52, RED),
    line('M14 48l22-16 14 5 28-23M64 13h15v15', GREEN, 5),
  ],
  lamp: [
    path('M50 8q22 26 12 40-12 10-24 0Q28 34 50 8z', AMBER),
    path('M50 28q11 14 5 21-5 4-10 0-6-7 5-21z', CREAM),
    path('M8 56h84Q88 88 50 88T8 56z', '#B8431F'),
    ...[30, 50, 70].map((x) => disc(x, x === 50 ? 73 : 69, 4, GOLD)),
  ],
};
