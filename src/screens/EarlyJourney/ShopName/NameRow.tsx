/*
 * Shows the name field with the sign's fixed ending right behind the typed text. An invisible copy
 * of the name sets the width of the field, and the real input is laid over it, so the ending moves
 * along as the name grows. The whole row is pressable and passes a touch on to the input.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { Input } from '@/components/ui/forms/Input';
import { Pressable } from '@/components/ui/press/Pressable';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';

type Props = {
  name: string;
  label?: string;
  placeholder?: string;
  /**
   * While false, the field fills the row, which gives the placeholder room when there is no text
   * to set a width.
   */
  showsSuffix: boolean;
  hasError: boolean;
  onChange: (text: string) => void;
};

/** The name as it will stand on the shop's sign. */
export function NameRow({ name, label, placeholder, showsSuffix, hasError, onChange }: Props) {
  const input = useRef<TextInput>(null);

  function raiseKeyboard() {
    // A field keeps the focus when its keyboard is put away.
    if (input.current?.isFocused()) input.current.blur();
    // Calling focus on a field that already has it would not bring the keyboard back, hence the
    // blur before it.
    input.current?.focus();
  }

  // The row is kept out of the accessibility tree and the tab order, so the input inside stays the
  // element that is reached. In the copy, non-breaking spaces keep their width at the end of the
  // text, where plain ones may not be measured.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={raiseKeyboard}
      style={[styles.row, hasError && styles.inError]}
    >
      <View style={[styles.field, !showsSuffix && styles.filling]}>
        {/* An input doesn't follow its text's width: this unseen copy gives it. */}
        <Typography aria-hidden numberOfLines={1} style={[styles.name, styles.copy]}>
          {name.replaceAll(' ', '\u00A0')}
        </Typography>
        <Input
          ref={input}
          autoFocus
          autoCorrect={false}
          keyboardType="name-phone-pad"
          aria-label={label}
          placeholder={placeholder}
          value={name}
          onChangeText={onChange}
          style={[styles.name, styles.input]}
        />
      </View>
      {showsSuffix && (
        <Typography variant="body_text_1" style={styles.suffix}>
          {' ji ki Pelorin Dukaan'}
        </Typography>
      )}
    </Pressable>
  );
}

/**
 * The copy and the input share the name style: with different fonts the measured width would not
 * fit the typed text. The input is positioned absolutely and adds no size, so the field's height
 * of 52 sets the row's.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
  },
  inError: { borderColor: colors.errorRed },
  field: { flexShrink: 1, height: 52 },
  filling: { flexGrow: 1 },
  name: { fontFamily: fontFamily.semiBold, fontSize: 16 },
  copy: { opacity: 0, paddingRight: 2 },
  input: { position: 'absolute', width: '100%', height: '100%' },
  suffix: { flexShrink: 0, color: colors.lightBlack },
});
