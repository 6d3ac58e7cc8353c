import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';

import { Input } from '@/components/ui/Input';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { fontFamily, fontSize } from '@/theme/typography';

import { afterBackspace, afterTyping, CODE_LENGTH, type CodeEntry } from './code';

type Props = { entry: CodeEntry; onChange: (change: (entry: CodeEntry) => CodeEntry) => void };

export function AccountCodeBoxes({ entry: { boxes, focus }, onChange }: Props) {
  const t = useT();
  const inputs = useRef<(TextInput | null)[]>([]);
  const [activeBox, setActiveBox] = useState<number>();

  useEffect(() => {
    if (!focus) return;
    if (focus.box < CODE_LENGTH) inputs.current[focus.box]?.focus();
    else Keyboard.dismiss();
  }, [focus]);

  return (
    <View style={styles.row}>
      {boxes.map((held, box) => (
        <Input
          key={box}
          ref={(input) => void (inputs.current[box] = input)}
          aria-label={t('screens/Auth/EnterOTP/digit', { place: box + 1 })}
          keyboardType="phone-pad"
          autoComplete="off"
          value={held}
          style={[styles.box, box === activeBox && styles.active]}
          onChangeText={(text) => onChange((entry) => afterTyping(entry, box, text))}
          onKeyPress={({ nativeEvent: { key } }) => {
            if (key === 'Backspace' && !held) onChange((entry) => afterBackspace(entry, box));
          }}
          onFocus={() => setActiveBox(box)}
          onBlur={() => setActiveBox((active) => (active === box ? undefined : active))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  box: {
    width: 56,
    height: 56,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: colors.silver,
    fontFamily: fontFamily.bold,
    fontSize: fontSize._2xl,
    textAlign: 'center',
  },
  active: { borderColor: colors.mediumBlack },
});
