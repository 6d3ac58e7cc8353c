/*
 * Shows its children in a scrolling card over a `Backdrop`. One `close` serves both the backdrop
 * and the `Pressable` around the content. No visibility is kept here: the modal goes only when the
 * parent changes `visible`.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';

import { Pressable } from '../press/Pressable';
import { Backdrop } from './ModalFrame';

type Props = PropsWithChildren<{
  visible: boolean | undefined;
  setVisible?: (visible: boolean) => void;
  /** Runs in place of `setVisible(false)`. */
  handleModal?: () => void;
  testID?: string;
}>;

/** A notice on a bare white card. Any tap that none of its controls takes closes it. */
export function CenteredModal({ visible, setVisible, handleModal, testID, children }: Props) {
  // With `handleModal` given, `setVisible` is never called, so that handler has to bring `visible`
  // to false itself. With neither given, closing does nothing.
  const close = () => (handleModal ? handleModal() : setVisible?.(false));
  return (
    <Backdrop visible={visible} onClose={close} animationType="none">
      <View style={styles.card}>
        <ScrollView>
          <Pressable
            accessible={false}
            tabIndex={-1}
            testID={testID}
            onPress={close}
            style={styles.content}
          >
            {children}
          </Pressable>
        </ScrollView>
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxHeight: '90%',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  content: { cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
});
