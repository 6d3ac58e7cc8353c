import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';

import { CodeBox } from '@/components/ui/forms/CodeBox';
import { TestIds } from '@/components/ui/TestIds';
import { colors } from '@/theme/colors';

import { afterBackspace, afterTyping, CODE_LENGTH, type CodeEntry, isWhole } from './codeEntry';

type Props = {
  entry: CodeEntry;
  onChange: (change: (entry: CodeEntry) => CodeEntry) => void;
  /** The last digit is in, and the keyboard has gone. */
  onWhole: () => void;
  onSubmit: () => void;
};

export function CodeBoxes({ entry, onChange, onWhole, onSubmit }: Props) {
  const boxes = useRef<(TextInput | null)[]>([]);

  const moveFocus = useEffectEvent(() => {
    if (!isWhole(entry)) return boxes.current[entry.box]?.focus();
    Keyboard.dismiss();
    onWhole();
  });
  useEffect(() => {
    if (!entry.focusAfterMs) return moveFocus();
    const timer = setTimeout(() => moveFocus(), entry.focusAfterMs);
    return () => clearTimeout(timer);
  }, [entry]);

  return (
    <View testID={TestIds.Otp_Box} style={styles.row}>
      {Array.from({ length: CODE_LENGTH }, (_, box) => (
        <CodeBox
          key={box}
          index={box}
          ref={(input) => void (boxes.current[box] = input)}
          testID={`${TestIds.Otp_Input_}${box}`}
          keyboardType="numeric"
          autoComplete="off"
          enterKeyHint="go"
          // Room for more than one, so that a box that shows a digit still hears the next.
          maxLength={10}
          value={entry.code[box] ?? ''}
          onChangeText={(text) => onChange((now) => afterTyping(now, box, text))}
          onKeyPress={({ nativeEvent }) =>
            nativeEvent.key === 'Backspace' && onChange(afterBackspace)
          }
          onSubmitEditing={onSubmit}
          style={[styles.box, box < entry.code.length && styles.filled]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  box: { flex: 1 },
  filled: { backgroundColor: colors.darkBackground },
});
