import { StyleSheet, View } from 'react-native';

import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { useSendsForm } from '../forms/Form';
import { Modal } from '../modals/Modal';
import { Typography } from '../text/Typography';
import { Spinner } from './Spinner';

type Props = {
  visible: boolean;
  /** In place of the usual words. */
  text?: string;
  /** Without it, the back key does nothing. */
  onRequestClose?: () => void;
};

/** A white veil over the whole screen that asks to wait. */
export function LoadingScreen({ visible, text, onRequestClose }: Props) {
  const t = useT();
  useSendsForm(visible);
  return (
    <Modal
      isVeil
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={() => onRequestClose?.()}
    >
      <View style={styles.veil}>
        <Spinner />
        <Typography variant="subtitle_16" style={styles.text}>
          {text ?? t('components/LoadingScreen/processingRequest')}
        </Typography>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    gap: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.modalBg,
  },
  text: { color: colors.mediumBlack },
});
