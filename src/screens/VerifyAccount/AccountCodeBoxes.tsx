import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, type TextInput, View } from 'react-native';

import { CodeBox } from '@/components/ui/forms/CodeBox';
import { colors } from '@/theme/colors';

import { afterBackspace, afterTyping, CODE_LENGTH, type CodeEntry } from './code';

type Props = { entry: CodeEntry; onChange: (change: (entry: CodeEntry) => CodeEntry) => void };

export function AccountCodeBoxes({ entry: { boxes, focus }, onChange }: Props) {
  const inputs = useRef<(TextInput | null)[]>([]);

  useEffect(() => {
    if (!focus) return;
    if (focus.box < CODE_LENGTH) inputs.current[focus.box]?.focus();
    else Keyboard.dismiss();
  }, [focus]);

  return (
    <View style={styles.row}>
      {boxes.map((held, box) => (
        <CodeBox
          key={box}
          index={box}
          ref={(input) => void (inputs.current[box] = input)}
          keyboardType="phone-pad"
          autoComplete="off"
          value={held}
          style={styles.box}
          onChangeText={(text) => onChange((entry) => afterTyping(entry, box, text))}
          onKeyPress={({ nativeEvent: { key } }) => {
            if (key === 'Backspace' && !held) onChange((entry) => afterBackspace(entry, box));
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  box: { width: 56, borderColor: colors.silver },
});
