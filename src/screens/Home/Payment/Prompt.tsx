/*
 * Lays out a dialog in which the caller supplies the picture, the message and the controls. It
 * holds no state of its own: the caller decides through visible and hears of the close button
 * through onClose.
 */
import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';

import { cardStyles } from './cardStyles';
import { CloseButton } from './CloseButton';

/**
 * Passed by PaymentPendingModal as the second argument of useShownIfDue.
 */
export const PROMPT_DELAY_MS = 1500;

type Props = PropsWithChildren<{
  visible: boolean;
  picture: ReactNode;
  message?: string;
  onClose: () => void;
  testID: string;
}>;

/** A picture, a request and a button. Only its own controls close it, and it waits for Home. */
export function Prompt({ visible, picture, message, onClose, testID, children }: Props) {
  // Losing focus hides the dialog without calling onClose, so a prompt that its caller still holds
  // visible comes back when the screen is focused again.
  const isHomeShown = useIsFocused();
  return (
    <Dialog visible={visible && isHomeShown} contentStyle={styles.content} testID={testID}>
      <View style={styles.picture}>{picture}</View>
      <Typography variant="body_text_1" style={[cardStyles.words, styles.message]}>
        {message}
      </Typography>
      {children}
      <CloseButton onPress={onClose} style={styles.close} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 32 },
  picture: { alignItems: 'center' },
  message: { textAlign: 'center' },
  close: { position: 'absolute', top: 2, right: 2 },
});
