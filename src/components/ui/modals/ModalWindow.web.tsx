import { Modal, type ModalProps, StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { arriveBy } from '../motion/arriveBy';

const ARRIVALS = {
  none: undefined,
  fade: arriveBy({ opacity: [0, 1] }),
  slide: arriveBy({ transform: ['translateY(100%)', 'none'] }),
};

/** Closing a modal focuses the button that opened it. That must not scroll the page back to it. */
function staysWhereSheIs(firstFocus: unknown) {
  const opener = document.activeElement;
  if (!firstFocus || !(opener instanceof HTMLElement)) return;
  opener.focus = (options) =>
    HTMLElement.prototype.focus.call(opener, { preventScroll: true, ...options });
}

/**
 * Behaves as on Android: the modal shown last lies on top, and has the back key for just as long as
 * it is `visible`. The browser's own would lie in the order of mounting, and hear no key while it
 * slides in: so it is mounted only while visible, and slides in by a style of ours.
 */
export function ModalWindow(props: ModalProps) {
  const { visible = true, animationType = 'none', transparent, children, ...rest } = props;
  if (!visible) return null;

  return (
    <Modal {...rest} transparent>
      <View ref={ARRIVALS[animationType]} style={[styles.window, !transparent && styles.opaque]}>
        {/* Takes the first focus, so that no button shows a ring before a key was pressed. */}
        <View ref={staysWhereSheIs} tabIndex={-1} style={styles.firstFocus} />
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  firstFocus: { position: 'absolute', outlineStyle: 'solid', outlineWidth: 0 },
  opaque: { backgroundColor: colors.white },
});
