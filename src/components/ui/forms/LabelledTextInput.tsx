/*
 * Stacks a label row, a bordered field, a helper line and an error line. The caller owns the text:
 * `value` goes in, and edits come out through `Input`, which holds them back while the form is
 * being sent. Focus is the one piece of state kept here, and together with `error` it decides the
 * border's colour.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { colors, designColors } from '@/theme/colors';
import { fonts, type FontType, metrics } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

import { AppText } from '../text/AppText';
import { Input } from './Input';

/**
 * Three native props are taken out to be replaced: `onChange` gets the bare text instead of an
 * event, `maxLength` also takes null, and `style` is split into `containerStyle` and `inputStyle`.
 */
export type LabelledTextInputProps = Omit<TextInputProps, 'onChange' | 'maxLength' | 'style'> & {
  labelText?: string;
  /**
   * Adds a star beside `labelText` and nothing else: the value isn't checked, and without a label
   * no star is drawn.
   */
  required?: boolean;
  labelTextColor?: string;
  labelTextStyle?: StyleProp<TextStyle>;
  icon?: ReactNode;
  onChange?: (text: string) => void;
  password?: boolean;
  /** With 0 the field is `textBoxHeight` high. */
  lines?: number;
  /**
   * Read when `lines` is 0; otherwise the height is left to the content, with a minimum of 44.
   */
  textBoxHeight?: number;
  /** 50 when absent; null means no limit. */
  maxLength?: number | null;
  fontType?: FontType;
  bold?: boolean;
  borderRadius?: number;
  borderOnFocus?: string;
  error?: boolean;
  /** Keeps its room while there is no `error`, so that the form doesn't jump. */
  errorMessage?: string;
  /** Against its name, it is `false` that takes the error line away. */
  hideError?: boolean;
  /** Greys the error line only; `editable` stops typing. */
  disabled?: boolean;
  helperText?: string;
  helperTextColor?: string;
  setRef?: Ref<TextInput>;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

export function LabelledTextInput({
  labelText,
  required,
  labelTextColor = colors.black,
  labelTextStyle,
  icon,
  value = '',
  onChange,
  password,
  lines = 1,
  textBoxHeight = 56,
  maxLength = 50,
  fontType = 'head3',
  bold,
  borderRadius = 4,
  borderOnFocus = colors.black,
  error,
  errorMessage,
  hideError,
  disabled,
  helperText,
  helperTextColor = colors.black,
  setRef,
  containerStyle,
  inputStyle,
  ...input
}: LabelledTextInputProps) {
  const [hasFocus, setHasFocus] = useState(false);
  // The focus outranks the error: a faulty field shows `borderOnFocus` while it is being edited
  // and turns red again on blur.
  const restingBorder = error ? colors.errorRed : designColors.gray4;
  const look = {
    borderColor: hasFocus ? borderOnFocus : restingBorder,
    borderRadius,
    fontSize: fonts[fontType],
    height: lines === 0 ? textBoxHeight : undefined,
  };

  // An absent `maxLength` has become 50 by now, while null slips past that default and is turned
  // into undefined here, which lifts the limit. The error line is mounted as soon as there is a
  // message; until `error` is set it is transparent and hidden from screen readers.
  return (
    <View style={containerStyle}>
      {!!(labelText || icon) && (
        <View style={styles.labelRow}>
          {!!icon && <View style={styles.icon}>{icon}</View>}
          {!!labelText && (
            <AppText bold style={[styles.label, { color: labelTextColor }, labelTextStyle]}>
              {`${labelText} `}
            </AppText>
          )}
          {!!labelText && required && (
            <AppText fontType="head3" style={styles.required}>
              *
            </AppText>
          )}
        </View>
      )}
      <Input
        ref={setRef}
        aria-label={labelText || undefined}
        returnKeyType="send"
        value={value}
        onChangeText={onChange}
        secureTextEntry={password}
        numberOfLines={lines || undefined}
        maxLength={maxLength ?? undefined}
        {...input}
        onFocus={(event) => {
          // This handler stands after the spread and so replaces the caller's `onFocus`, which
          // therefore has to be called from here. The same goes for `onBlur`.
          setHasFocus(true);
          input.onFocus?.(event);
        }}
        onBlur={(event) => {
          setHasFocus(false);
          input.onBlur?.(event);
        }}
        style={[styles.field, look, bold && styles.bold, inputStyle]}
      />
      {!!helperText && (
        <AppText fontType="content2" style={[styles.note, { color: helperTextColor }]}>
          {helperText}
        </AppText>
      )}
      {hideError !== false && !!errorMessage && (
        <AppText
          fontType="content2"
          disabled={disabled}
          aria-hidden={!error}
          style={[styles.note, styles.error, { opacity: error ? 1 : 0 }]}
        >
          {errorMessage}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  labelRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  icon: { marginRight: 6 },
  label: { flexShrink: 1 },
  required: { color: colors.primary },
  field: {
    minHeight: 44,
    padding: metrics.margin4,
    borderWidth: 1,
    backgroundColor: colors.white,
    textAlignVertical: 'top',
    opacity: 0.8,
  },
  bold: { fontFamily: fontFamily.bold },
  note: { marginTop: 4 },
  error: { color: colors.errorRed },
});
