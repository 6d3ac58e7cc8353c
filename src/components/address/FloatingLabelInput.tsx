/*
 * Draws an underlined text field with a caption above it and a hint or an error below. The text
 * lives with the caller and comes in as `value`; the only state here is whether the field has
 * focus, which picks the colour of the line. An unseen copy of the value sets the height, and the
 * real input lies over it in the same text style, so that both wrap alike.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Input, type InputProps } from '@/components/ui/forms/Input';
import { AppText } from '@/components/ui/text/AppText';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/typography';

/**
 * `style` and `multiline` are withheld because the layout depends on them. `value` is required, as
 * the caption and the unseen copy are both drawn from it.
 */
export type FloatingLabelInputProps = Omit<InputProps, 'style' | 'multiline' | 'onBlur'> & {
  value: string;
  required?: boolean;
  error?: boolean;
  /** Shown only together with `error`. */
  errorMessage?: string;
  /** A hint under the field. */
  bottomLabel?: string;
  focusColor?: string;
  onBlur?: () => void;
};

/** An underlined field whose placeholder becomes its caption. A long text wraps. */
export function FloatingLabelInput({
  required,
  error,
  errorMessage,
  bottomLabel,
  focusColor = colors.primary,
  maxLength = 50,
  onBlur,
  onChangeText,
  ...input
}: FloatingLabelInputProps) {
  const [hasFocus, setHasFocus] = useState(false);
  // Focus wins over the error: a faulty field has the focus colour while it is edited and turns
  // red when it is left.
  const restingColor = error ? colors.errorRed : colors.mercury;

  // The caption row keeps its height while empty, so nothing jumps when the first letter brings
  // the caption. The zero-width space gives an empty value one line of height. Pasted line breaks
  // become blanks: "a", a break and "b" reach the caller as "a b".
  return (
    <View>
      <View style={styles.captionRow}>
        {!!input.value && (
          <AppText aria-hidden style={styles.note}>
            {input.placeholder}
            {required && <AppText style={styles.error}> *</AppText>}
          </AppText>
        )}
      </View>
      <View style={[styles.field, { borderColor: hasFocus ? focusColor : restingColor }]}>
        {/* A browser's field doesn't grow by itself: this unseen copy gives it its height. */}
        <AppText aria-hidden style={[styles.text, styles.unseen]}>
          {`${input.value}\u200b`}
        </AppText>
        <Input
          aria-label={input.placeholder}
          aria-invalid={error}
          {...input}
          multiline
          blurOnSubmit
          onSubmitEditing={() => Keyboard.dismiss()}
          maxLength={maxLength}
          onChangeText={(text) => onChangeText?.(text.replaceAll('\n', ' '))}
          onFocus={() => setHasFocus(true)}
          onBlur={() => {
            setHasFocus(false);
            onBlur?.();
          }}
          style={[styles.text, styles.input, input.editable === false && styles.locked]}
        />
      </View>
      {!!bottomLabel && <AppText style={[styles.note, styles.under]}>{bottomLabel}</AppText>}
      {error && !!errorMessage && (
        <AppText role="alert" style={[styles.note, styles.under, styles.error]}>
          {errorMessage}
        </AppText>
      )}
    </View>
  );
}

/**
 * The unseen copy and the input share `text`; padding, size or line height changed for only one of
 * them would make the typed text outgrow its box.
 */
const styles = StyleSheet.create({
  captionRow: { minHeight: 18 },
  field: { borderBottomWidth: 1 },
  text: { paddingVertical: 6, fontSize: fontSize.base, lineHeight: 26 },
  unseen: { opacity: 0 },
  input: { ...StyleSheet.absoluteFill, overflow: 'hidden', textAlignVertical: 'top' },
  locked: { color: colors.lightBlack },
  note: { fontSize: fontSize.xs, lineHeight: 18, color: colors.lightBlack },
  under: { marginTop: 4 },
  error: { color: colors.errorRed },
});
