/*
 * Draws a title, a message and a wrapping row of text buttons inside a Dialog. The caller owns the
 * visibility and must change it in its own handlers, and a press on the backdrop does nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/ui/buttons/TextButton';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export type DialogButton = {
  /**
   * Serves as the React key too, so two buttons of one dialog must not share a text.
   */
  text: string;
  onPress: () => void;
  style: 'cancel' | 'okay';
  /**
   * Goes before the colour that the style gives. An empty string counts as no colour.
   */
  color?: string;
};

type Props = {
  visible: boolean | undefined;
  /** Called by the back key. */
  onRequestClose?: () => void;
  title: string;
  /**
   * Takes nodes as well as plain text, which lets CreateTicketDialog set the ticket's number in
   * bold.
   */
  message: ReactNode;
  buttons: DialogButton[];
  /**
   * Only adds a spinner before the buttons. They keep their handlers, so a caller guards against a
   * second press itself.
   */
  isBusy?: boolean;
};

const COLORS = { cancel: colors.lightBlack, okay: colors.primary };

/** A message and its text buttons. It never hides itself. */
export function ConfirmDialog({ visible, onRequestClose, title, message, buttons, isBusy }: Props) {
  return (
    <Dialog
      visible={visible}
      onClose={onRequestClose}
      closeOnBackdrop={false}
      contentStyle={styles.content}
    >
      <Typography role="heading" variant="title_18_semi" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="body_text_1" style={styles.message}>
        {message}
      </Typography>
      <View style={styles.buttons}>
        {isBusy && <Spinner size="small" />}
        {buttons.map(({ text, onPress, style, color }) => (
          <TextButton key={text} label={text} color={color || COLORS[style]} onPress={onPress} />
        ))}
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingBottom: 10 },
  title: { color: colors.mediumBlack },
  message: { color: colors.lightBlack },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 16,
    marginTop: 4,
    marginRight: -8,
  },
});
