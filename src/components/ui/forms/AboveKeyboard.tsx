import { KeyboardAvoidingView, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A screen's outermost view that ends at the keyboard: Android lays that over the window. */
export function AboveKeyboard(props: ViewProps) {
  const { top } = useSafeAreaInsets();
  return <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} {...props} />;
}
