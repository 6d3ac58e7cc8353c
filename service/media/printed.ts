import path from 'node:path';

import { Answer } from '../router';

process.env.FONTCONFIG_FILE = path.resolve(__dirname, 'fonts.conf');

const KEPT_PRINTS = 2000;
const prints = new Map<string, Buffer>();

async function print(drawing: string) {
  const { default: sharp } = await import('sharp');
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
