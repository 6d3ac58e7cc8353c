/*
 * Draws a label as a button and runs its `onPress` through `useOneAtATime`. If the work returns a
 * promise, the button reports itself busy and takes no second press until that settles.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { colors } from '@/theme/colors';

import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';

export type TextButtonProps = {
  label: string;
  onPress: () => unknown;
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A bare label with room enough for a finger, as dialogs have them. */
export function TextButton({ label, color = colors.primary, style, ...press }: TextButtonProps) {
  // Being busy shows in `aria-busy` alone: the label stays as it was and the button is not
  // disabled.
  const { run, isBusy } = useOneAtATime();
  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      testID={press.testID}
      onPress={() => void run(press.onPress)}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Typography variant="body_text_4" style={[styles.label, { color }]}>
        {label}
      </Typography>
    </Pressable>
  );
}

/**
 * The minimum sizes keep a short label easy to hit, and `maxWidth` keeps a long one inside its
 * parent.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 64,
    maxWidth: '100%',
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    justifyContent: 'center',
  },
  label: { textAlign: 'center' },
  pressed: { backgroundColor: colors.shadow },
});
