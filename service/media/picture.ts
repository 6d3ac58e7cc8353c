/*
 * Draws a picture as SVG text from the strings of its address. The sides, insets and colours are
 * settled first, with a fallback for what can't be read; then the proportions of the card decide
 * where motif and words go. Nothing can measure text here, so widths are estimated: lines are
 * wrapped, the font shrinks until they fit, and a block that is still too high is scaled down. The
 * texts are escaped at the moment they are written into the drawing.
 */
import { drawProduct, LETTERING } from '../catalogue/pictures/drawProduct';
import { escapeMarkup } from './markup';
import { MOTIFS } from './motifs';

/** From the top left to the bottom right. The texts turn dark on the light ones. */
const PALETTES = {
  rose: ['#F5326B', '#B80040'],
  saffron: ['#F98A1B', '#DE4A10'],
  leaf: ['#27A567', '#0B6B4B'],
  sky: ['#2E8FEA', '#2149B8'],
  plum: ['#9350DB', '#55239B'],
  night: ['#36437F', '#161C3C'],
  cream: ['#FFF7E3', '#FFE3AE'],
  mint: ['#EAFAF0', '#C2EBD3'],
  blush: ['#FFF0F4', '#FFD0DD'],
  ice: ['#EEF6FF', '#CCE3FB'],
} satisfies Record<string, [string, string]>;

/**
 * The field names are also the names in the query. Numbers arrive there as text, and are read
 * again when the picture is drawn.
 */
export type Picture = {
  title?: string;
  subtitle?: string;
  /** A few words on a yellow tag above the title. */
  badge?: string;
  /** A palette's name, or two colours of the form "#RRGGBB". */
  colours?: keyof typeof PALETTES | [string, string];
  /** A drawing's name or a product's slug. */
  motif?: keyof typeof MOTIFS | (string & {});
  width?: number;
  height?: number;
  /** Makes it a card with round corners inside a clear margin this wide, for grids without gaps. */
  inset?: number;
  /** In place of `inset`, on one side. */
  insetLeft?: number;
  insetRight?: number;
};

/**
 * Must name the family of the font files that are loaded before printing, or the letters come from
 * another face.
 */
export const FACE = 'Noto Sans Devanagari';
const round = (value: number) => Math.round(value * 100) / 100;

function readColours(text = ''): [string, string] {
  // Looks at own keys only, so a text such as "constructor" isn't taken for a palette.
  if (Object.hasOwn(PALETTES, text)) return PALETTES[text as keyof typeof PALETTES];
  // Only a "#" and six hex digits get through on either side of the comma, as the colours are
  // written into attributes unescaped. Anything else gives the rose palette.
  const [, from, to] = /^(#[\da-f]{6}),(#[\da-f]{6})$/i.exec(text) ?? [];
  return from && to ? [from, to] : PALETTES.rose;
}

/**
 * Weighs red, green and blue roughly as the eye does, from 0 to 255. Cream's #FFF7E3 comes to
 * about 247 and takes dark text; saffron's #F98A1B comes to about 159 and takes white.
 */
function isLight(colour: string) {
  const channel = (at: number) => parseInt(colour.slice(at, at + 2), 16);
  return 0.3 * channel(1) + 0.59 * channel(3) + 0.11 * channel(5) > 180;
}

/**
 * Missing, unreadable, zero and negative values all fail the comparison and give the fallback;
 * "9999" becomes 4000, which bounds the size of the pixels to be made.
 */
export const readSide = (text: string | undefined, otherwise: number) =>
  Number(text) > 0 ? Math.min(Number(text), 4000) : otherwise;

/** An estimate, in units of the font size: a picture can't measure its text. */
export const widthOf = (text: string) =>
  [...text].reduce(
    (sum, sign) => sum + (/\p{Mn}/u.test(sign) ? 0 : /[\p{Mc} .,!il]/u.test(sign) ? 0.3 : 0.66),
    0,
  );

/**
 * Fills each line with as many words as fit. A word wider than the room gets a line of its own and
 * isn't split, and a text without words gives no lines.
 */
function wrap(text: string, room: number, size: number) {
  const lines: string[] = [];
  for (const word of text.split(/\s+/).filter(Boolean)) {
    const longer = `${lines.at(-1)} ${word}`;
    // The length is tested first because without a line yet, `longer` begins with the word
    // "undefined".
    if (lines.length > 0 && widthOf(longer) * size <= room) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  return lines;
}

/** The largest size, up to the wished one, at which the text takes three lines at most. */
function fitLines(text: string, room: number, size: number): { lines: string[]; size: number } {
  const lines = text.split('\n').flatMap((paragraph) => wrap(paragraph, room, size));
  // The widths are checked again because wrap lets a single long word stick out.
  const fits = lines.length <= 3 && lines.every((line) => widthOf(line) * size <= room);
  // Each try is 8% smaller, say 50, 46, 42.3, and wraps the text afresh. Below 4 it gives up and
  // returns what it has, so the recursion ends even for a text that never fits.
  return fits || size < 4 ? { lines, size } : fitLines(text, room, size * 0.92);
}

type Words = { title: string; subtitle: string; badge: string };
/**
 * For centred words x is the middle of the column, otherwise its left edge; `middle` is the
 * vertical centre.
 */
type Column = { x: number; middle: number; width: number; height: number; isCentred: boolean };

function drawWords({ title, subtitle, badge }: Words, column: Column, ink: string) {
  const { x, width, isCentred } = column;
  const wished = Math.min(width / 7.5, column.height / 3.8);
  const heading = fitLines(title, width, wished);
  const below = fitLines(subtitle, width, wished * 0.56);
  // The bottom of what has been written so far. Each call of write moves it down, so the rows must
  // be made in the order in which they are read.
  let y = 0;
  const write = (text: string, size: number, look: string, left = x) => {
    // A row takes 1.36 of its size: at size 50 from 0, the baseline lies at 50 and the next row
    // starts at 68.
    y += size * 1.36;
    return `<text x="${round(left)}" y="${round(y - size * 0.36)}" font-size="${round(size)}" ${look}>${escapeMarkup(text)}</text>`;
  };

  const rows: string[] = [];
  if (badge) {
    // The tag is the text plus 0.7 of the size on either side, and shrinks to stay within the
    // column.
    const size = Math.min(wished * 0.46, width / (widthOf(badge) + 1.4));
    const tag = (widthOf(badge) + 1.4) * size;
    const left = isCentred ? x - tag / 2 : x;
    rows.push(
      `<rect x="${round(left)}" y="${round(-size * 0.2)}" width="${round(tag)}" height="${round(size * 1.7)}" rx="${round(size * 0.85)}" fill="#FFD84D"/>`,
      write(badge, size, 'font-weight="700" fill="#4A2B00" text-anchor="middle"', left + tag / 2),
    );
    y += size * 0.8;
  }
  rows.push(...heading.lines.map((line) => write(line, heading.size, 'font-weight="700"')));
  rows.push(...below.lines.map((line) => write(line, below.size, 'opacity=".92"')));

  // Only ever shrinks. Words of nothing but spaces leave y at 0, and the division then gives
  // Infinity, so the scale stays 1. The shift by x * (1 - scale) keeps the column's x where it
  // was.
  const scale = Math.min(1, column.height / y);
  const place = `translate(${round(x * (1 - scale))} ${round(column.middle - (y * scale) / 2)}) scale(${round(scale)})`;
  return `<g transform="${place}" font-family="${FACE}" fill="${ink}" text-anchor="${isCentred ? 'middle' : 'start'}">${rows.join('')}</g>`;
}

function drawingOf(motif: string) {
  // Our own motifs win over products of the same name. A name known to neither leaves the disc
  // empty.
  if (Object.hasOwn(MOTIFS, motif)) return MOTIFS[motif as keyof typeof MOTIFS].join('');
  const product = drawProduct(motif);
  return product
    ? `<g transform="translate(-8 -8) scale(1.16)" ${LETTERING}>${product.join('')}</g>`
    : '';
}

function drawMotif(motif: string, x: number, y: number, radius: number) {
  // Drawn in units where the disc has a radius of 70; the faint ring around it reaches 84, or 1.2
  // times the radius asked for.
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(radius / 70)})" fill="#fff">
<circle r="84" opacity=".16"/><circle r="70" opacity=".95"/>
<path d="M-78-74l3 8 8 3-8 3-3 8-3-8-8-3 8-3zM76 60l2 6 6 2-6 2-2 6-2-6-6-2 6-2z" fill="#FFD84D"/>
<g transform="translate(-50 -50)" fill="#27315C">${drawingOf(motif)}</g></g>`;
}

/** Wide pictures have their words beside the motif, the others below it. */
function drawContent(words: Words, motif: string, w: number, h: number, ink: string) {
  if (!Object.values(words).some(Boolean)) {
    return motif && drawMotif(motif, w / 2, h / 2, Math.min(w, h) * 0.37);
  }
  const centred = { x: w / 2, width: w * 0.86, isCentred: true };
  if (!motif) return drawWords(words, { ...centred, middle: h / 2, height: h * 0.8 }, ink);
  // At 400 × 400 the ring ends at about 238 and the words have the space from 248 to 376.
  if (w / h < 1.3) {
    return (
      drawMotif(motif, w / 2, h * 0.33, Math.min(w * 0.3, h * 0.22)) +
      drawWords(
        words,
        { ...centred, middle: h * (h > w * 1.4 ? 0.67 : 0.78), height: h * 0.32 },
        ink,
      )
    );
  }
  // At 720 × 360 the radius is 108: the words end at about 418, and the ring begins at about 434.
  const radius = Math.min(h * 0.33, w * 0.15);
  const x = w * 0.06;
  const column = { x, middle: h / 2, width: w - x - radius * 2.8, height: h * 0.78 };
  return (
    drawMotif(motif, w - radius * 1.45, h / 2, radius) +
    drawWords(words, { ...column, isCentred: false }, ink)
  );
}

/** Takes a picture as its address carries it: texts that anybody may have written. */
export function drawPicture(query: Partial<Record<keyof Picture, string>>) {
  const { title = '', subtitle = '', badge = '', motif = '' } = query;
  const [width, height] = [readSide(query.width, 720), readSide(query.height, 360)];
  // Capped at a quarter of each side, so at least half of the width and height is left for the
  // card.
  const inset = Math.min(readSide(query.inset, 0), width / 4, height / 4);
  const left = Math.min(readSide(query.insetLeft, inset), width / 4);
  const right = Math.min(readSide(query.insetRight, inset), width / 4);
  const [w, h] = [width - left - right, height - 2 * inset];
  const [from, to] = readColours(query.colours);
  const long = Math.max(w, h);
  // The view box starts at minus the margins, which puts the card's corner at 0, 0: the drawing
  // code needn't know of them.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${-left} ${-inset} ${width} ${height}">
<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
<clipPath id="card"><rect width="${w}" height="${h}" rx="${inset * 2}"/></clipPath>
<g clip-path="url(#card)"><rect width="${w}" height="${h}" fill="url(#ground)"/>
<g fill="#fff" opacity=".08"><circle cx="${w}" r="${round(long * 0.36)}"/><circle cy="${h}" r="${round(long * 0.22)}"/></g>
${drawContent({ title, subtitle, badge }, motif, w, h, isLight(from) ? '#27233A' : '#fff')}
</g></svg>`;
}
