/*
 * Lists the font files for the browser, one entry for each part of each face in each family.
 * `fontFamilies` gives the families and weights, and `ADDRESSES` gives the files. A Noto face
 * appears under its own name and again under the default family, so the two parts of the Black
 * face make four entries.
 */
import type { FontFile } from '@/platform/fonts/types';

import { type Face, fontFamilies } from './faces';

type Part = Pick<FontFile, 'address' | 'range'>;

/**
 * Keyed by `Face`, so a face added to the weights without a file here fails the type check. The
 * two ranges of the Black face don't overlap.
 */
const ADDRESSES: Record<Face, string | Part[]> = {
  'NotoSansDevanagari-Thin': require('./NotoSansDevanagari-Thin.woff2'),
  'NotoSansDevanagari-ExtraLight': require('./NotoSansDevanagari-ExtraLight.woff2'),
  'NotoSansDevanagari-Light': require('./NotoSansDevanagari-Light.woff2'),
  'NotoSansDevanagari-Regular': require('./NotoSansDevanagari-Regular.woff2'),
  'NotoSansDevanagari-Medium': require('./NotoSansDevanagari-Medium.woff2'),
  'NotoSansDevanagari-SemiBold': require('./NotoSansDevanagari-SemiBold.woff2'),
  'NotoSansDevanagari-Bold': require('./NotoSansDevanagari-Bold.woff2'),
  'NotoSansDevanagari-ExtraBold': require('./NotoSansDevanagari-ExtraBold.woff2'),
  // Home writes numbers in it, and needs no more than a seventh of its weight.
  'NotoSansDevanagari-Black': [
    {
      address: require('./NotoSansDevanagari-Black.latin.woff2'),
      range: 'U+0-8FF, U+2000-200B, U+2010-25CB',
    },
    {
      address: require('./NotoSansDevanagari-Black.devanagari.woff2'),
      range: 'U+900-97F, U+200C-200D, U+25CC',
    },
  ],
  'Muli-SemiBold': require('./Muli-SemiBold.woff2'),
  'Mulish-Bold': require('./Mulish-Bold.woff2'),
};

/**
 * Turns a plain address into a single part without a range, so the list below treats whole and
 * split faces alike.
 */
function partsOf(face: Face): Part[] {
  const address = ADDRESSES[face];
  return typeof address === 'string' ? [{ address }] : address;
}

export const fontFiles: FontFile[] = fontFamilies.flatMap(({ family, members }) =>
  members.flatMap(({ face, weight }) => partsOf(face).map((part) => ({ family, weight, ...part }))),
);
