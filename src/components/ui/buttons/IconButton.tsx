/*
 * Puts an `Icon` inside a 44 by 44 pressable and gives it a spoken name, since the icon has no
 * text of its own. The props that are not the button's own go on to `Icon`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Icon, type IconProps } from '../icons/Icon';
import { Pressable } from '../press/Pressable';

export type IconButtonProps = IconProps & {
  /** What a screen reader says. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** An icon with room enough for a finger. */
export function IconButton({ label, onPress, style, testID, ...icon }: IconButtonProps) {
  // The caller's `style` can change the size, but the pressed opacity comes after it and wins.
  return (
    <Pressable
      role="button"
      goesOn={icon.name === 'back' && 'back'}
      aria-label={label}
      testID={testID}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
    >
      <Icon {...icon} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
