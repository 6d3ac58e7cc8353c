import type { FontFile } from '@/platform/fonts/types';

import { type Face, fontFamilies } from './faces';

const ADDRESSES: Record<Face, string> = {
  'NotoSansDevanagari-Thin': require('./NotoSansDevanagari-Thin.woff2'),
  'NotoSansDevanagari-ExtraLight': require('./NotoSansDevanagari-ExtraLight.woff2'),
  'NotoSansDevanagari-Light': require('./NotoSansDevanagari-Light.woff2'),
  'NotoSansDevanagari-Regular': require('./NotoSansDevanagari-Regular.woff2'),
  'NotoSansDevanagari-Medium': require('./NotoSansDevanagari-Medium.woff2'),
  'NotoSansDevanagari-SemiBold': require('./NotoSansDevanagari-SemiBold.woff2'),
  'NotoSansDevanagari-Bold': require('./NotoSansDevanagari-Bold.woff2'),
  'NotoSansDevanagari-ExtraBold': require('./NotoSansDevanagari-ExtraBold.woff2'),
  'NotoSansDevanagari-Black': require('./NotoSansDevanagari-Black.woff2'),
  'Mukta-SemiBold': require('./Mukta-SemiBold.woff2'),
  'Muli-SemiBold': require('./Muli-SemiBold.woff2'),
  'Mulish-Bold': require('./Mulish-Bold.woff2'),
};

export const fontFiles: FontFile[] = fontFamilies.flatMap(({ family, members }) =>
  members.map(({ face, weight }) => ({ family, weight, address: ADDRESSES[face] })),
);
