/*
 * Shows a full page that slides in with a check mark, a heading and a message. Every way out runs
 * the same callback, and the page stays until the owner turns `visible` off, so an owner that
 * ignores the callback keeps it open.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useT } from '@/i18n';
import { colors } from '@/theme/colors';
import { normalize, width } from '@/theme/windowMetrics';

import { Button } from '../buttons/Button';
import { IconButton } from '../buttons/IconButton';
import { CheckCircleIcon } from '../icons/CheckCircleIcon';
import { AppText } from '../text/AppText';
import { Modal } from './Modal';

export type SuccessModalProps = {
  visible: boolean;
  /**
   * Null or absent leaves the text below the heading empty; the rest of the page stays.
   */
  message?: string | null;
  /** Run by the button, the cross and the back key. The modal never hides itself. */
  onPress: () => void;
};

export function SuccessModal({ visible, message, onPress }: SuccessModalProps) {
  const t = useT();
  const { bottom } = useSafeAreaInsets();
  // Drops the press or close event, so `onPress` is called without arguments whichever way she
  // leaves.
  const leave = () => onPress();

  return (
    <Modal animationType="slide" visible={visible} onRequestClose={leave}>
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <IconButton name="close" label={t('common/close')} onPress={leave} style={styles.close} />
        <View style={styles.middle}>
          <CheckCircleIcon />
          <AppText bold style={styles.heading}>
            Successful!
          </AppText>
          <AppText center style={styles.message}>
            {message}
          </AppText>
        </View>
        <Button
          btnText="Okay"
          fontSize={normalize(18)}
          buttonWidth={0.88 * width}
          height={normalize(50)}
          borderRadius={10}
          containerStyle={styles.okay}
          onPress={leave}
        />
      </View>
    </Modal>
  );
}

/**
 * Worked out once, when the module loads, so these sizes do not follow a later change of the
 * window. With a `width` of 400 the middle column is 312 wide, and the button 352.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  close: {
    alignSelf: 'flex-start',
    width: normalize(27),
    height: normalize(27),
    marginLeft: normalize(15),
    marginTop: normalize(40),
  },
  middle: { flex: 1, width: 0.78 * width, alignItems: 'center', justifyContent: 'center' },
  heading: { fontSize: normalize(24), lineHeight: normalize(34), marginVertical: normalize(5) },
  message: { fontSize: normalize(16), lineHeight: normalize(24) },
  okay: { marginBottom: normalize(20) },
});
