import type { Ref } from 'react';
// eslint-disable-next-line no-restricted-imports -- the one place that draws raw text
import { Text, type TextProps } from 'react-native';

import { fonts } from '@/platform/fonts';
import { getVariants, type Variant, variants } from '@/theme/typography';

export type TypographyProps = TextProps & { variant?: Variant | null; ref?: Ref<Text> };

/** Holds the app-wide text rules: our own face, and no scaling by the system's font size. */
export function Typography({ variant, style, ...props }: TypographyProps) {
  const look = getVariants(variant ?? 'blank') ?? variants.blank;
  return (
    <Text
      {...props}
      allowFontScaling={false}
      style={[look, props.numberOfLines === 1 && fonts.oneLineStyle, style]}
    />
  );
}
