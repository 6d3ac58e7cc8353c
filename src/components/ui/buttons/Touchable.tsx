import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

type Props = Omit<PressableProps, 'style' | 'onPress'> & {
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
};

/** Any content as a button that dims under the finger. */
export function Touchable({ style, onPress, ...props }: Props) {
  return (
    <Pressable
      role="button"
      {...props}
      onPress={() => void onPress()}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
