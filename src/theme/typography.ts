import { StyleSheet, type TextStyle } from 'react-native';

import { fonts } from '@/platform/fonts';

import type { Face } from './fonts/faces';
import { fontFiles } from './fonts/files';

fonts.register(fontFiles);

const face: (...faces: [Face, ...Face[]]) => string = fonts.family;

export const fontFamily = {
  thin: face('NotoSansDevanagari-Thin'),
  extraLight: face('NotoSansDevanagari-ExtraLight'),
  light: face('NotoSansDevanagari-Light'),
  regular: face('NotoSansDevanagari-Regular'),
  medium: face('NotoSansDevanagari-Medium'),
  semiBold: face('NotoSansDevanagari-SemiBold'),
  bold: face('NotoSansDevanagari-Bold'),
  extraBold: face('NotoSansDevanagari-ExtraBold'),
  black: face('NotoSansDevanagari-Black'),
};

/** Faces of other families, for single controls. Muli and Mulish have no Devanagari. */
export const accentFont = {
  muliSemiBold: face('Muli-SemiBold', 'NotoSansDevanagari-SemiBold'),
  mulishBold: face('Mulish-Bold', 'NotoSansDevanagari-Bold'),
};

export const fontSize = {
  _2xs: 10,
  xs: 12,
  sm: 14,
  base: 16,
  lg: 18,
  xl: 20,
  _2xl: 24,
  _3xl: 30,
  _4xl: 36,
  _5xl: 48,
  _6xl: 60,
} as const;

const text = (weight: keyof typeof fontFamily, size: number, lineHeight: number) => ({
  fontFamily: fontFamily[weight],
  fontSize: size,
  lineHeight,
});

// As a style sheet they become classes in the browser, and aren't worked out for each text anew.
export const variants = StyleSheet.create({
  blank: { fontFamily: fontFamily.regular },
  entityHeading: { ...text('bold', fontSize.base, 24), marginBottom: 10, paddingHorizontal: 16 },
  display1: { ...text('extraBold', fontSize._6xl, 80), fontWeight: '800' },
  display2: text('bold', fontSize._5xl, 72),
  heading_24: text('bold', fontSize._2xl, 36),
  title_44: text('black', 44, 50),
  title_20: text('bold', fontSize.xl, 30),
  title_18: text('bold', fontSize.lg, 28),
  title_18_semi: text('semiBold', fontSize.lg, 28),
  title_18_regular: text('regular', fontSize.lg, 28),
  subtitle_20: text('semiBold', fontSize.xl, 24),
  subtitle_16: text('semiBold', fontSize.base, 24),
  body_text_1: text('regular', fontSize.base, 24),
  body_text_2: text('bold', fontSize.sm, 20),
  body_text_3: text('regular', fontSize.sm, 20),
  body_text_4: text('semiBold', fontSize.sm, 20),
  caption_1: text('bold', fontSize.xs, 21),
  caption_2: text('regular', fontSize.xs, 16),
  caption_3: text('regular', fontSize._2xs, 14),
} satisfies Record<string, TextStyle>);

export type Variant = keyof typeof variants;

/** Nothing for a name that is no variant. */
export const getVariants = (name: string): TextStyle | undefined =>
  Object.hasOwn(variants, name) ? variants[name as Variant] : undefined;
