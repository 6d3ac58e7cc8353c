import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Modal } from '@/components/ui/modals/Modal';

type Props = PropsWithChildren<{
  /** Called by the back key. Without it, nothing closes the modal. */
  onClose?: () => void;
  /** The veil's colour, and the layout of what stands on it. */
  style: StyleProp<ViewStyle>;
  testID?: string;
}>;

/** A modal that opens unasked. */
export function VeiledModal({ onClose, style, testID, children }: Props) {
  return (
    <Modal transparent statusBarTranslucent animationType="none" onRequestClose={() => onClose?.()}>
      <SafeAreaView testID={testID} style={[styles.veil, style]}>
        {children}
      </SafeAreaView>
    </Modal>
  );
}

const styles = StyleSheet.create({ veil: { flex: 1 } });
