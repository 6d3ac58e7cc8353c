/*
 * Tells the user how a cancellation ended, for a refusal as well as for a success. One flag picks
 * both the icon and the sentence, so the two always agree.
 */
import { StyleSheet, View } from 'react-native';

import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { CancelDialog } from './CancelDialog';

type Props = { hasOrderCancelled: boolean; onClose: () => void };

export function OrderCancelSuccessModal({ hasOrderCancelled, onClose }: Props) {
  const t = useT();
  // The button and the dialog's own close control share onClose, so the parent cannot tell which
  // of them was used. With no size given, the button keeps the measures set in CancelDialog.
  const button = { btnText: t('components/OrderCancelSuccessModal/okay'), onPress: onClose };

  return (
    <CancelDialog title="" button={button} onClose={onClose}>
      <View style={styles.result}>
        {hasOrderCancelled ? (
          <CheckCircleIcon />
        ) : (
          <Icon name="closeCircle" size={80} strokeWidth={1.2} color={colors.plain_red} />
        )}
        <Typography variant="subtitle_16" style={styles.text}>
          {hasOrderCancelled
            ? t('components/OrderCancelSuccessModal/orderCancelled')
            : t('components/OrderCancelSuccessModal/cantCancelOrder')}
        </Typography>
      </View>
    </CancelDialog>
  );
}

const styles = StyleSheet.create({
  result: { alignItems: 'center', gap: 16 },
  text: { textAlign: 'center', color: colors.mediumBlack },
});
