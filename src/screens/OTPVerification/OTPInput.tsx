import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { CodeBox } from '@/components/ui/forms/CodeBox';

type Props = { valueLength: number; value: string; onChange: (code: string) => void };

/** A box for each digit. A cleared box leaves a blank in the code, so the others keep their place. */
export function OTPInput({ valueLength, value, onChange }: Props) {
  const boxes = useRef<(TextInput | null)[]>([]);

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
  const digitIn = (box: number) => value[box]?.trim() ?? '';

  return (
    <View style={styles.row}>
      {Array.from({ length: valueLength }, (_, box) => (
        <CodeBox
          key={box}
          index={box}
          ref={(input) => void (boxes.current[box] = input)}
          inputMode="numeric"
          autoComplete="one-time-code"
          selectTextOnFocus
          maxLength={valueLength}
          value={digitIn(box)}
          onChangeText={(text) => change(box, text)}
          onKeyPress={({ nativeEvent: { key } }) => {
            if (key === 'Backspace' && !digitIn(box)) stepBack(box);
          }}
          style={styles.box}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10 },
  box: { width: 56, minWidth: 0, flexShrink: 1 },
});
