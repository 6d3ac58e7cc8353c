/*
 * Draws a back arrow, or the caller's own image, that by default works once per mount. The ref and
 * the state record the same press: the ref stops a second one at once, and the state disables the
 * button from the next draw on.
 */
import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { Icon } from '../icons/Icon';
import { Pressable } from '../press/Pressable';

export type BackButtonProps = {
  onPress?: () => void;
  tintColor?: string;
  backImage?: ComponentType<{ tintColor: string }>;
  /** For a press that may leave the screen open. Otherwise only the first press counts. */
  alwaysEnable?: boolean;
};

export function BackButton({
  onPress,
  tintColor = colors.black,
  backImage: BackImage,
  alwaysEnable = false,
}: BackButtonProps) {
  const t = useT();
  const [isSpent, setSpent] = useState(false);
  // Two presses can come before the next draw.
  const wasPressed = useRef(false);

  // Nothing resets the lock, so a screen that stays open after the press needs `alwaysEnable`,
  // which skips both the ref and the state.
  function press() {
    if (!alwaysEnable) {
      if (wasPressed.current) return;
      wasPressed.current = true;
      setSpent(true);
    }
    onPress?.();
  }

  return (
    <Pressable
      role="button"
      goesOn="back"
      aria-label={t('common/back')}
      disabled={isSpent && !alwaysEnable}
      onPress={press}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      {BackImage ? (
        <BackImage tintColor={tintColor} />
      ) : (
        <Icon name="back" color={tintColor} strokeWidth={2} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginLeft: 4, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
