/*
 * Tells that a payment made in the sheet went through. It shows while the slice's success flag is
 * set, which payNowPurchase does when the user's own payment completes. Closing it dispatches the
 * same hidePayModal as the sheet does.
 */
import { StyleSheet } from 'react-native';

import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { hidePayModal, selectPayModal } from '@/store/slices/payModal';

export function PayNowSuccessModal() {
  const t = useT();
  const dispatch = useDispatch();
  const { success } = useAppSelector(selectPayModal);

  // The dialog's title is empty because the heading stands under the icon, inside the content.
  return (
    <Dialog
      visible={success}
      title=""
      closeOnBackdrop={false}
      onClose={() => dispatch(hidePayModal())}
      contentStyle={styles.content}
    >
      <CheckCircleIcon />
      <Typography variant="title_20">Successful!</Typography>
      <Typography variant="body_text_1" style={styles.message}>
        {t('screens/Home/PayNowSuccessModal/paymentSuccessful')}
      </Typography>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 10, paddingBottom: 28 },
  message: { textAlign: 'center' },
});
