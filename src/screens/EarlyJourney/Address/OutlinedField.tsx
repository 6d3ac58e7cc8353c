import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input } from '@/components/ui/forms/Input';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

type Props = {
  label: string;
  value: string;
  error: string;
  onChangeText: (text: string) => void;
  onBlur: () => void;
};

/** A one-line field whose label moves up into its outline once it is in use. */
export function OutlinedField({ label, value, error, onChangeText, onBlur }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  const focusColor = hasFocus ? colors.mediumBlack : undefined;
  const accent = error ? colors.errorRed : focusColor;

  return (
    <View>
      <Input
        aria-label={label}
        aria-invalid={!!error}
        maxLength={50}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setHasFocus(true)}
        onBlur={() => {
          setHasFocus(false);
          onBlur();
        }}
        style={[styles.input, { borderColor: accent ?? colors.silver }]}
      />
      <View aria-hidden style={[styles.label, { top: hasFocus || value ? -10 : 17 }]}>
        <Typography variant="body_text_3" style={{ color: accent ?? colors.lightBlack }}>
          {label}
        </Typography>
      </View>
      {!!error && (
        <Typography role="alert" variant="caption_2" style={styles.error}>
          {error}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  input: { height: 54, paddingHorizontal: 14, borderWidth: 1, borderRadius: 10 },
  label: {
    position: 'absolute',
    left: 10,
    paddingHorizontal: 4,
    pointerEvents: 'none',
    backgroundColor: colors.white,
  },
  error: { marginTop: 4, marginLeft: 14, color: colors.errorRed },
});
