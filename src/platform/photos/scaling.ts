/*
 * Works out whether a picked photo must be redrawn, and at what size and quality, and builds the
 * JPEG description and the failure result that go with a pick.
 */
import { describeFile } from '../files/naming';
import type { PhotoSize, PickResult } from './types';

type Size = { width: number; height: number };

export const JPEG = 'image/jpeg';

const FINE_QUALITY = 0.9;

export const isSizeAsked = ({ quality, maxWidth, maxHeight }: PhotoSize) =>
  quality !== undefined || !!maxWidth || !!maxHeight;

/** How the photo is to be drawn anew: in its proportions, never larger. Nothing if it can stay. */
export function planCopy({ width, height }: Size, { quality, maxWidth, maxHeight }: PhotoSize) {
  // A limit that is missing or 0 falls back to the side itself, which gives a ratio of 1. For 4000
  // x 3000 with maxWidth 1000 the scale is 0.25, so the copy becomes 1000 x 750.
  const scale = Math.min(1, (maxWidth || width) / width, (maxHeight || height) / height);
  if (scale === 1 && quality === undefined) return undefined;
  // Rounding could bring the short side of a very narrow photo to 0, so each side keeps at least
  // one pixel.
  const scaled = (side: number) => Math.max(1, Math.round(side * scale));
  return { width: scaled(width), height: scaled(height), quality: quality ?? FINE_QUALITY };
}

export const asJpeg = (name: string) => describeFile(name.replace(/\.\w{1,5}$/, ''), JPEG, JPEG);

export const failedPick = (error: unknown, pickedType?: string): PickResult => ({
  kind: 'failed',
  message: error instanceof Error ? error.message : String(error),
  pickedType,
});
