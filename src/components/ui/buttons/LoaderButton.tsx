/*
 * Draws a button whose label gives way to three pulsing dots while it works. A press passes
 * `useFirstPress`, which drops quick repeats, and then `run`, which holds the button busy until
 * the work ends. The caller's `loading` and that busy state are joined into one flag, which
 * disables the button, shows the dots and goes to `useSendsForm`.
 */
import type { ReactNode, Ref } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { useFirstPress } from '@/behaviour/useFirstPress';
import { useOneAtATime } from '@/behaviour/useOneAtATime';
import { colors } from '@/theme/colors';
import { accentFont } from '@/theme/typography';

import { useSendsForm } from '../forms/Form';
import { useLoop } from '../motion/useLoop';
import { Pressable } from '../press/Pressable';
import { Typography } from '../text/Typography';
import { stepButtonLook } from './stepButtonLook';

export type LoaderButtonProps = {
  text?: string;
  /** While it works, the button shows as `loading`. */
  onPress?: () => unknown;
  /** A press that follows the one before by fewer milliseconds is dropped. */
  debounceRate?: number;
  loading?: boolean;
  disabled?: boolean;
  /**
   * Applied after `buttonStyle`, so a background given there has no effect. `disabled` replaces it
   * with the shared disabled colour.
   */
  buttonColor?: string;
  icon?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<View>;
};

function BouncingDots() {
  const progress = useLoop(1000, Easing.linear);
  // Gives one dot's scale over the shared loop. The dot that starts at 0.15 grows from 0.4 to full
  // size at 0.45 and is back at 0.75; the clamp holds it at 0.4 outside that span. The last dot
  // ends at 0.9, so all three are small again before progress reaches 1.
  const bounceFrom = (start: number) =>
    progress.interpolate({
      inputRange: [start, start + 0.3, start + 0.6],
      outputRange: [0.4, 1, 0.4],
      extrapolate: 'clamp',
    });

  return (
    <View role="progressbar" style={styles.dots}>
      {[0, 0.15, 0.3].map((start) => (
        <Animated.View
          key={start}
          style={[styles.dot, { transform: [{ scale: bounceFrom(start) }] }]}
        />
      ))}
    </View>
  );
}

export function LoaderButton({
  text = '',
  onPress,
  debounceRate = 300,
  loading: isLoading = false,
  disabled = false,
  buttonColor = colors.primary,
  icon,
  textStyle,
  buttonStyle,
  testID = '',
  ref,
}: LoaderButtonProps) {
  const { run, isBusy } = useOneAtATime();
  // The time filter stands outside `run`, so a dropped press starts no work.
  const press = useFirstPress(() => void run(() => onPress?.()), debounceRate);
  const loading = isLoading || isBusy;
  useSendsForm(loading);

  // While loading, the label turns transparent but stays in the layout, so the button keeps its
  // size. That opacity comes after `textStyle`, which therefore cannot bring the label back. The
  // background follows `disabled` alone, so a loading button keeps its colour.
  return (
    <Pressable
      ref={ref}
      role="button"
      aria-busy={loading}
      testID={testID}
      disabled={disabled || loading}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        buttonStyle,
        { backgroundColor: disabled ? stepButtonLook.disabledColor : buttonColor },
        pressed && styles.pressed,
        loading && styles.untouchable,
      ]}
    >
      {loading && <BouncingDots />}
      <View style={styles.row}>
        <Typography
          style={[
            styles.label,
            disabled && styles.disabledLabel,
            textStyle,
            { opacity: loading ? 0 : 1 },
            !!icon && styles.beforeIcon,
          ]}
        >
          {text}
        </Typography>
        {icon}
      </View>
    </Pressable>
  );
}

/**
 * The dots lie over the whole button, out of the layout's flow, and so are centred on the hidden
 * label.
 */
const styles = StyleSheet.create({
  button: {
    paddingHorizontal: 40,
    paddingVertical: 12,
    borderRadius: 10,
    minWidth: 180,
    alignItems: 'center',
  },
  pressed: { opacity: 0.8 },
  untouchable: { pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  label: {
    flexShrink: 1,
    fontFamily: accentFont.mulishBold,
    color: colors.white,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
  disabledLabel: { color: stepButtonLook.disabledTextColor },
  beforeIcon: { marginRight: 8 },
  dots: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white },
});
