/*
 * Lays a veil with a spinner over the window while `loading` holds, and passes the same flag to
 * `useSendsForm`. The empty close handler leaves hiding it to the owner.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { useSendsForm } from '../forms/Form';
import { Modal } from '../modals/Modal';
import { Spinner } from './Spinner';

export type LoadingOverlayProps = { loading?: boolean; color?: string; veilColor?: string };

/** Takes every tap and the back key for as long as `loading` holds. */
export function LoadingOverlay({ loading = false, color, veilColor }: LoadingOverlayProps) {
  // Called with false as well, since a hook has to run on every render.
  useSendsForm(loading);
  return (
    <Modal
      isVeil
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={loading}
      onRequestClose={() => {}}
    >
      <View style={[styles.backdrop, veilColor && { backgroundColor: veilColor }]}>
        <Spinner color={color || colors.primary} />
      </View>
    </Modal>
  );
}

/**
 * This background shows unless `veilColor` is given, which comes later in the style list and so
 * wins.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.borderColor,
  },
});
