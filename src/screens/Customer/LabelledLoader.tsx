/*
 * Lays a spinner with a text over the screen for as long as `visible` holds. Nothing in here ends
 * the wait, so the caller has to set `visible` back, after a failure too.
 */
import { StyleSheet, View } from 'react-native';

import { Spinner } from '@/components/ui/feedback/Spinner';
import { Modal } from '@/components/ui/modals/Modal';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/**
 * The default label is fixed English text, so a screen that follows the leader's language passes
 * its own.
 */
type Props = { visible: boolean; label?: string; loaderColor?: string };

/** Says what the leader waits for. Takes every tap and the back key. */
export function LabelledLoader({ visible, label = 'Please wait...', loaderColor = '#0d0' }: Props) {
  // React Native reports Android's back key through `onRequestClose`, and the empty handler is
  // what swallows it.
  return (
    <Modal
      isVeil
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={() => {}}
    >
      <View style={styles.veil}>
        <View style={styles.box}>
          <Spinner color={loaderColor} />
          <Typography variant="body_text_1" style={styles.label}>
            {label}
          </Typography>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1, justifyContent: 'center', padding: 32, backgroundColor: colors.modalBackground },
  box: {
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  label: { textAlign: 'center', color: colors.mediumBlack },
});
