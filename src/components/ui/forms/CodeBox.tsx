/*
 * Wraps `Input` as a single box that marks itself while it has the focus. Everything else, such as
 * value and key handling, passes straight through from the owner.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily, fontSize } from '@/theme/typography';

import { Input, type InputProps } from './Input';

/**
 * The focus handlers are left out because the box needs both for its highlight. `index` counts
 * from 0, and the spoken label adds one: index 0 is announced as place 1.
 */
type Props = Omit<InputProps, 'onFocus' | 'onBlur'> & { index: number };

/** One digit of a one-time code. What typing does, and where the focus goes next, its row decides. */
export function CodeBox({ index, style, ...props }: Props) {
  const t = useT();
  const [isFocused, setFocused] = useState(false);
  return (
    <Input
      aria-label={t('screens/Auth/EnterOTP/digit', { place: index + 1 })}
      {...props}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={[styles.box, style, isFocused && styles.focused]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    height: 56,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.color_D9D9D9,
    fontFamily: fontFamily.bold,
    fontSize: fontSize._2xl,
    textAlign: 'center',
  },
  focused: { borderColor: colors.mediumBlack },
});
