/*
 * Wraps the labelled input with a caption above it, an optional element over its right end and an
 * error text below. The caller holds the value, and its message alone decides whether the field is
 * marked invalid.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  LabelledTextInput,
  type LabelledTextInputProps,
} from '@/components/ui/forms/LabelledTextInput';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = LabelledTextInputProps & {
  label: string;
  /**
   * An empty text counts as no message.
   */
  message?: string;
  /** Lies over the right end of the field. */
  atEnd?: ReactNode;
};

/** A field whose caption appears once it holds text. */
export function FormField({ label, message, atEnd, ...input }: Props) {
  // `input` is spread last, so a caller's props win over the defaults before it: the IFSC field's
  // `maxLength` replaces `null`. A prop passed as `undefined` replaces its default too.
  return (
    <View>
      <Typography aria-hidden variant="caption_2" style={styles.caption}>
        {input.value ? label : ''}
      </Typography>
      <View>
        <LabelledTextInput
          aria-label={label}
          aria-invalid={!!message}
          placeholder={label}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="done"
          maxLength={null}
          borderRadius={8}
          error={!!message}
          inputStyle={styles.input}
          {...input}
        />
        <View style={styles.end}>{atEnd}</View>
      </View>
      {!!message && (
        <Typography role="alert" variant="body_text_3" style={styles.message}>
          {message}
        </Typography>
      )}
    </View>
  );
}

/**
 * The caption's minimum height holds its place while it is empty, so the field doesn't jump at the
 * first character. `pointerEvents: 'none'` lets touches through to the input, so nothing in
 * `atEnd` can be pressed.
 */
const styles = StyleSheet.create({
  caption: { minHeight: 20, color: colors.lightBlack },
  input: { height: 50, paddingHorizontal: 12, fontSize: 16, textAlignVertical: 'center' },
  end: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 12,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  message: { marginTop: 4, color: colors.errorRed },
});
