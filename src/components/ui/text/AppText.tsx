/*
 * Turns a few shorthand props into styles and hands the rest on to `Typography`. Later entries in
 * the style list win: `style` overrides the shorthands, and the disabled colour overrides even a
 * colour given in `style`.
 */
import { StyleSheet, type TextProps } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts, type FontType } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { Typography } from './Typography';

export type AppTextProps = TextProps & {
  fontType?: FontType;
  bold?: boolean;
  semiBold?: boolean;
  center?: boolean;
};

/** Text whose size follows the phone's pixel ratio. */
export function AppText({ fontType, bold, semiBold, center, style, ...props }: AppTextProps) {
  // `bold` stands after `semiBold`, so with both set the text is bold.
  return (
    <Typography
      {...props}
      style={[
        fontType && { fontSize: fonts[fontType] },
        semiBold && styles.semiBold,
        bold && styles.bold,
        center && styles.center,
        style,
        props.disabled && styles.disabled,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  semiBold: { fontFamily: fontFamily.semiBold },
  bold: { fontFamily: fontFamily.bold },
  center: { textAlign: 'center' },
  disabled: { color: colors.lightMediumBlack },
});
