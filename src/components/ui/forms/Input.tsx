/*
 * Wraps the native text input so that typing is noted, and so that text and key presses go
 * unreported while the enclosing form is being sent. A caller may override the three colour props,
 * which stand before the spread, but not the guarded handlers or the font scaling, which stand
 * after it.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { fonts } from '@/platform/fonts';
import { colors } from '@/theme/colors';
import { fontFamily, fontSize } from '@/theme/typography';

import { noteTyping } from '../press/lastPress';
import { useUnlessSending } from './Form';

export type InputProps = TextInputProps & { ref?: Ref<TextInput> };

/** A bare text input under the app-wide text rules. Its caller draws the border and the focus. */
export function Input({ style, onChangeText, onKeyPress, ...props }: InputProps) {
  const unlessSending = useUnlessSending();

  // Guarded as a whole below, so during a send neither `noteTyping` nor the caller's
  // `onChangeText` runs.
  function type(text: string) {
    noteTyping();
    onChangeText?.(text);
  }

  return (
    <TextInput
      placeholderTextColor={colors.color_808080}
      selectionColor={colors.primary}
      cursorColor={colors.primary}
      {...props}
      onChangeText={unlessSending(type)}
      onKeyPress={unlessSending(onKeyPress)}
      allowFontScaling={false}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...fonts.inputStyle(colors.primary),
    fontFamily: fontFamily.regular,
    fontSize: fontSize.base,
    color: colors.black,
    padding: 0,
  },
});
