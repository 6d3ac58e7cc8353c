import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useOneAtATime } from '@/behaviour/useOneAtATime';

import { Pressable, type PressableProps } from '../press/Pressable';

type Props = Omit<PressableProps, 'style' | 'onPress'> & {
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
};

/** Any content as a button that dims under the finger, and takes no press while the last one works. */
export function Touchable({ style, onPress, ...props }: Props) {
  const { run, isBusy } = useOneAtATime();
  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      {...props}
      onPress={() => void run(onPress)}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
