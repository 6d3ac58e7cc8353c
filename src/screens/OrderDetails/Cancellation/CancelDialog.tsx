/*
 * Lays out a titled card with the caller's content and one footer button, over a backdrop. Both
 * frames are always visible, so a caller shows or hides the dialog by mounting or unmounting it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from '@/components/ui/buttons/Button';
import { Backdrop, FrameContent } from '@/components/ui/modals/ModalFrame';
import { colors } from '@/theme/colors';

type Props = PropsWithChildren<{ title: string; button: ButtonProps; onClose: () => void }>;

/** A card on a white veil, with a cross above and one wide button below. */
export function CancelDialog({ title, button, onClose, children }: Props) {
  // The caller's props are spread last, so they override the width, height and radius set here,
  // besides supplying the text and press handler.
  const footer = <Button buttonWidth="100%" height={48} borderRadius={10} {...button} />;
  return (
    <Backdrop visible onClose={onClose} closeOnBackdrop={false} style={styles.veil}>
      <View style={styles.card}>
        <FrameContent visible title={title} footer={footer} onClose={onClose}>
          {children}
        </FrameContent>
      </View>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: colors.modalBg },
  card: {
    width: '90%',
    maxHeight: '90%',
    borderRadius: 10,
    backgroundColor: colors.white,
    boxShadow: `0 2px 12px ${colors.extraLightBlack}`,
  },
});
