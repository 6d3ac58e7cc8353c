// eslint-disable-next-line no-restricted-imports -- the one place that draws raw text
import { Text, type TextProps } from 'react-native';

export type TypographyProps = TextProps & { variant?: string };

export function Typography({ variant: _variant, ...props }: TypographyProps) {
  return <Text allowFontScaling={false} {...props} />;
}
