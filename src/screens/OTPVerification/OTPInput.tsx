import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { Input } from '@/components/ui/Input';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

type Props = { valueLength: number; value: string; onChange: (code: string) => void };

/** A box for each digit. A cleared box leaves a blank in the code, so the others keep their place. */
export function OTPInput({ valueLength, value, onChange }: Props) {
  const t = useT();
  const boxes = useRef<(TextInput | null)[]>([]);
  const [focusedBox, setFocusedBox] = useState<number>();

  function change(box: number, text: string) {
    const digits = text.trim();
    if (!/^\d*$/.test(digits)) return;
    if (digits.length <= 1) {
      onChange(value.slice(0, box) + (digits || ' ') + value.slice(box + 1));
      if (digits) boxes.current[box + 1]?.focus();
    } else if (digits.length === valueLength) {
      onChange(digits);
      boxes.current[valueLength - 1]?.blur();
    }
  }

  // Not at once: a browser deletes in whichever box has the focus after the key went down.
  const stepBack = (box: number) => setTimeout(() => boxes.current[box - 1]?.focus());

  return (
    <View style={styles.row}>
      {Array.from({ length: valueLength }, (_, box) => (
        <Input
          key={box}
          ref={(input) => void (boxes.current[box] = input)}
          aria-label={t('screens/Auth/EnterOTP/digit', { place: box + 1 })}
          inputMode="numeric"
          autoComplete="one-time-code"
          selectTextOnFocus
          maxLength={valueLength}
          value={value[box]?.trim() ?? ''}
          onChangeText={(text) => change(box, text)}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && stepBack(box)}
          onFocus={() => setFocusedBox(box)}
          onBlur={() => setFocusedBox((now) => (now === box ? undefined : now))}
          style={[styles.box, box === focusedBox && styles.focused]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  box: {
    width: 56,
    minWidth: 0,
    flexShrink: 1,
    height: 56,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.color_D9D9D9,
    fontFamily: fontFamily.bold,
    fontSize: 24,
    textAlign: 'center',
  },
  focused: { borderColor: colors.mediumBlack },
});
