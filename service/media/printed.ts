import path from 'node:path';

import sharp from 'sharp';

import { Answer } from '../router';

export const FONTS = path.resolve(__dirname, '../../src/theme/fonts');

const KEPT_PRINTS = 2000;
const prints = new Map<string, Buffer>();
let lettering: Promise<void> | undefined;

/** The machine may have no Hindi face. One that has written a text once is known from then on. */
async function learnFaces() {
  for (const weight of ['Regular', 'Bold']) {
    const fontfile = path.join(FONTS, `NotoSansDevanagari-${weight}.ttf`);
    await sharp({ text: { text: '.', fontfile } }).toBuffer();
  }
}

async function print(drawing: string) {
  await (lettering ??= learnFaces());
  return sharp(Buffer.from(drawing)).webp({ quality: 70, alphaQuality: 60 }).toBuffer();
}

/** An SVG drawing as pixels: what a real image host sends, WhatsApp takes and a gallery keeps. */
export async function printed(drawing: string) {
  const picture = prints.get(drawing) ?? (await print(drawing));
  if (prints.size < KEPT_PRINTS) prints.set(drawing, picture);
  return new Answer(200, picture, {
    'Content-Type': 'image/webp',
    'Cache-Control': 'max-age=3600',
  });
}
