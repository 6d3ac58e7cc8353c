import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import { Input } from '@/components/ui/Input';
import { TestIds } from '@/components/ui/TestIds';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

import { afterBackspace, afterTyping, CODE_LENGTH, isWhole, type CodeEntry } from './codeEntry';

type Props = {
  entry: CodeEntry;
  onChange: (change: (entry: CodeEntry) => CodeEntry) => void;
  /** The last digit is in, and the keyboard has gone. */
  onWhole: () => void;
  onSubmit: () => void;
};

export function CodeBoxes({ entry, onChange, onWhole, onSubmit }: Props) {
  const t = useT();
  const boxes = useRef<(TextInput | null)[]>([]);
  const [focusedBox, setFocusedBox] = useState<number>();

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
        <Input
          key={box}
          ref={(input) => void (boxes.current[box] = input)}
          testID={`${TestIds.Otp_Input_}${box}`}
          aria-label={t('screens/Auth/EnterOTP/digit', { place: box + 1 })}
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
          onFocus={() => setFocusedBox(box)}
          onBlur={() => setFocusedBox((now) => (now === box ? undefined : now))}
          onSubmitEditing={onSubmit}
          style={[
            styles.box,
            box < entry.code.length && styles.filled,
            box === focusedBox && styles.focused,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  box: {
    flex: 1,
    height: 56,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.color_D9D9D9,
    fontFamily: fontFamily.bold,
    fontSize: 24,
    textAlign: 'center',
  },
  filled: { backgroundColor: colors.darkBackground },
  focused: { borderColor: colors.mediumBlack },
});
