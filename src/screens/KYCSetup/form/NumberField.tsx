/*
 * Wraps the shared input for the Aadhar and PAN numbers. Each keystroke goes to the form's values,
 * but the pattern is tested only on blur, and the outcome goes to the copies on the device and to
 * an error mark held here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input, type InputProps } from '@/components/ui/forms/Input';
import { WarningTriangleIcon } from '@/components/ui/icons/WarningTriangleIcon';
import { Typography } from '@/components/ui/text/Typography';
import { colors, designColors } from '@/theme/colors';

import { NUMBER_FORMS, type NumberName } from '../papers';
import type { KycForm } from '../useKycForm';

type Props = InputProps & {
  form: KycForm;
  name: NumberName;
  isLocked: boolean;
  errorText: string;
  errorColor: string;
};

/** Checked when the leader leaves it: a valid number gets its local copy, a wrong one a mark. */
export function NumberField({ form, name, isLocked, errorText, errorColor, ...input }: Props) {
  const [hasError, setHasError] = useState(false);
  const text = form.values[name] ?? '';

  // Dismissing the keyboard before a photo is picked blurs the input, so that path runs this check
  // too.
  function check() {
    if (!text || isLocked) return;
    // The patterns have no anchors, so the callers' maxLength of 12 and 10 is what makes a match
    // cover the whole text.
    const isValid = NUMBER_FORMS[name].test(text);
    // A wrong number also removes the earlier copy, or the old number would come back when the
    // form is next opened.
    if (isValid) form.copies.keepNumber(name, text);
    else form.copies.remove(name);
    setHasError(!isValid);
  }

  return (
    <View
      style={[styles.field, isLocked && styles.locked, hasError && { borderColor: errorColor }]}
    >
      <Input
        {...input}
        autoComplete="off"
        autoCorrect={false}
        readOnly={isLocked}
        value={text}
        onChangeText={(typed) => {
          // Typing clears the mark at once; it can return only at the next blur.
          setHasError(false);
          form.enter(name, typed);
        }}
        onBlur={check}
        style={styles.input}
      />
      {hasError && (
        <View role="alert" style={styles.error}>
          <WarningTriangleIcon />
          <Typography variant="caption_2" style={[styles.errorText, { color: errorColor }]}>
            {errorText}
          </Typography>
        </View>
      )}
    </View>
  );
}

const row = { flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  field: {
    ...row,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: designColors.gray4,
    borderRadius: 6,
  },
  locked: { backgroundColor: colors.shadowLighter },
  input: { flex: 1, minWidth: 0, minHeight: 48 },
  error: { ...row, gap: 4, maxWidth: '58%' },
  errorText: { flexShrink: 1 },
});
