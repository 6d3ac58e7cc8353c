/*
 * Asks a yes or no question on a card over the dimmed screen. It keeps no state: the parent shows
 * it through visible and must hide it when onClose is called. "No" only closes, "yes" closes and
 * then confirms, and a press beside the card counts as neither.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { Backdrop } from '@/components/ui/modals/ModalFrame';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { WithdrawMoneyTexts } from '../hindi';

type Props = { visible: boolean; message: string; onClose: () => void; onConfirm: () => void };

export function ConfirmDelete({ visible, message, onClose, onConfirm }: Props) {
  // Common to both buttons. Each fills its container, and the containers share the row equally
  // through flex. The const assertion keeps "100%" a literal type instead of a plain string.
  const shape = { buttonWidth: '100%', height: 44, borderRadius: 10 } as const;

  function confirm() {
    // Closes first, so that the question isn't left open over what the confirmation starts, such
    // as the request in AccountRows that ends on another screen.
    onClose();
    onConfirm();
  }

  return (
    <Backdrop
      visible={visible}
      onClose={onClose}
      closeOnBackdrop={false}
      dimColor={colors.darkVeil}
    >
      <FadeIn rise={160} duration={250} style={styles.card}>
        <Typography variant="subtitle_16" style={styles.message}>
          {message}
        </Typography>
        <View style={styles.buttons}>
          <Button
            {...shape}
            btnText={WithdrawMoneyTexts.no}
            buttonColor={colors.white}
            borderColor={colors.silver}
            textColor={colors.mediumBlack}
            containerStyle={styles.button}
            onPress={onClose}
          />
          <Button
            {...shape}
            btnText={WithdrawMoneyTexts.yes}
            containerStyle={styles.button}
            onPress={confirm}
          />
        </View>
      </FadeIn>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    margin: 24,
    gap: 24,
    padding: 24,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  message: { textAlign: 'center', color: colors.mediumBlack },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
