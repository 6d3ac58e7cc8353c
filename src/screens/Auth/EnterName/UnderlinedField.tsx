import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input, type InputProps } from '@/components/ui/forms/Input';
import { colors } from '@/theme/colors';

import { FieldError } from '../formParts';

type Props = InputProps & {
  error?: string | false;
  /** At the right end of the line. */
  accessory?: ReactNode;
};

export function UnderlinedField({ error, accessory, onBlur, ...input }: Props) {
  const [hasFocus, setHasFocus] = useState(false);

  return (
    <>
      <View style={[styles.line, hasFocus && styles.focused, !!error && styles.wrong]}>
        <Input
          aria-label={input.placeholder}
          autoCorrect={false}
          spellCheck={false}
          enterKeyHint="go"
          {...input}
          onFocus={() => setHasFocus(true)}
          onBlur={(event) => {
            setHasFocus(false);
            onBlur?.(event);
          }}
          style={styles.input}
        />
        {accessory}
      </View>
      {!!error && <FieldError text={error} />}
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1.5,
    borderBottomColor: colors.color_D9D9D9,
  },
  focused: { borderBottomColor: colors.mediumBlack },
  wrong: { borderBottomColor: colors.plain_red },
  input: { flex: 1, height: 44, fontSize: 18 },
});
