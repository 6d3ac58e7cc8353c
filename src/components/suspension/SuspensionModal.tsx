import { StyleSheet } from 'react-native';

import { Button } from '@/components/ui/buttons/Button';
import { IconButton } from '@/components/ui/buttons/IconButton';
import { Backdrop } from '@/components/ui/modals/ModalFrame';
import { HoldModals } from '@/components/ui/modals/modalHold';
import { FadeIn } from '@/components/ui/motion/FadeIn';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectIsSuspensionOpen, showSuspensionModal } from '@/store/slices/auth';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';

import { ClosedShopPicture } from './ClosedShopPicture';
import { type SuspensionState, withSuspensionState } from './withSuspensionState';

function SuspensionDialog(state: SuspensionState) {
  const t = useT();
  const dispatch = useDispatch();
  if (!useAppSelector(selectIsSuspensionOpen)) return null;

  // Without `onClose`: neither the back key nor the backdrop closes it.
  return (
    <Backdrop visible>
      <HoldModals />
      <FadeIn rise={240} duration={300} style={styles.box}>
        <IconButton
          name="close"
          size={20}
          label={t('common/close')}
          style={styles.close}
          onPress={() => dispatch(showSuspensionModal(false))}
        />
        <ClosedShopPicture />
        <Typography role="heading" variant="title_18" style={styles.title}>
          {t('components/SuspensionModal/accountSuspended')}
        </Typography>
        <Typography variant="body_text_3" style={styles.message}>
          {t('components/SuspensionModal/accountSuspendedMsg')}
        </Typography>
        <Button
          btnText={t('components/SuspensionModal/raiseTicket')}
          buttonWidth="100%"
          borderRadius={10}
          containerStyle={styles.button}
          onPress={state.onClickRaiseSupportTicket}
        />
      </FadeIn>
    </Backdrop>
  );
}

export const SuspensionModal = withSuspensionState(SuspensionDialog);

const styles = StyleSheet.create({
  box: {
    width: normalize(320),
    alignItems: 'center',
    padding: 20,
    paddingTop: 32,
    borderRadius: normalize(10),
    backgroundColor: colors.white,
    // A layer of its own: else Chromium dims the rounded corners twice after the slide.
    backfaceVisibility: 'hidden',
  },
  close: { position: 'absolute', top: 4, right: 4 },
  title: { marginTop: 16, textAlign: 'center', color: colors.mediumBlack },
  message: { marginTop: 4, textAlign: 'center', color: colors.lightBlack },
  button: { alignSelf: 'stretch', marginTop: 20 },
});
