/*
 * Draws a member's portrait as SVG from a number and a hair length, in a square of 66 shown at
 * 396. The same number gives the same face each time, so nothing has to be stored as an image.
 */
import { box, disc, line, path } from './pens';

/** Without a `look` it is nobody's: the grey figure for a member who has no picture. */
export type Portrait = { look?: number; hair?: 'short' | 'long' };

const GROUNDS = ['#FFE3AE', '#C2EBD3', '#FFD0DD', '#CCE3FB', '#E4D6F7'];
const CLOTHES = ['#E40046', '#2149B8', '#0B6B4B', '#DE4A10', '#55239B', '#0099CA'];
const SKINS = ['#E8B088', '#D69A6B', '#BD8154'];
const HAIR = '#33263A';
const SHOULDERS = 'M9 66c0-15 10-21 24-21s24 6 24 21z';

const NOBODY = [
  box(0, 0, 66, 66, '#E5E7EB', 0),
  path(SHOULDERS, '#A8AFBA'),
  disc(33, 27, 13, '#A8AFBA'),
];

function person(look: number, hasLongHair: boolean) {
  // One number picks from each list by its remainder: look 7 takes ground 2, clothes 1 and skin 1.
  // The combinations repeat after 30.
  const pick = (colours: string[]) => colours[look % colours.length] ?? HAIR;
  return [
    box(0, 0, 66, 66, pick(GROUNDS), 0),
    hasLongHair ? box(17, 14, 32, 38, HAIR, 15) : '',
    path(SHOULDERS, pick(CLOTHES)),
    box(28, 36, 10, 15, pick(SKINS), 5),
    disc(33, 26, 14.5, HAIR),
    path('M21.5 27q9-1 15-8q3 6 8 8v3a11.5 12 0 0 1-23 0z', pick(SKINS)),
    disc(28.5, 30, 1.2, HAIR),
    disc(37.5, 30, 1.2, HAIR),
    line('M29.5 35q3.5 3 7 0', HAIR, 1.2),
  ];
}

export function drawPortrait({ look = '', hair }: Partial<Record<keyof Portrait, string>>) {
  // Up to nine digits and nothing else, so the number is a whole one, not negative, and its
  // remainders are valid places in the lists.
  const shapes = /^\d{1,9}$/.test(look) ? person(Number(look), hair === 'long') : NOBODY;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="396" height="396" viewBox="0 0 66 66">${shapes.join('')}</svg>`;
}
