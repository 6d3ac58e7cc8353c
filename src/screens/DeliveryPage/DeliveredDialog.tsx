import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/ui/buttons/IconButton';
import { TextButton } from '@/components/ui/buttons/TextButton';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Celebration } from '@/components/ui/motion/Celebration';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

type Props = {
  name?: string | null;
  isDone: boolean;
  isBusy: boolean;
  onYes: () => void;
  onClose?: () => void;
};

function Question({ name, isBusy, onYes, onClose }: Props) {
  const t = useT();
  return (
    <>
      <Typography variant="body_text_1">
        {t('screens/DeliveryPage/doYouWantToMarkDeliver', { name })}
      </Typography>
      <View style={styles.answers}>
        {isBusy ? (
          <Spinner size="small" style={styles.spinner} />
        ) : (
          <>
            <TextButton
              label={t('screens/DeliveryPage/no')}
              color={colors.lightBlack}
              onPress={() => onClose?.()}
            />
            <TextButton label={t('screens/DeliveryPage/yes')} onPress={onYes} />
          </>
        )}
      </View>
    </>
  );
}

function Success({ name, onClose }: Props) {
  const t = useT();
  return (
    <View style={styles.success}>
      <Celebration autoPlay size={120}>
        <GreenTickIcon width={64} height={64} />
      </Celebration>
      <Typography role="heading" variant="title_20">
        Success!
      </Typography>
      <Typography variant="body_text_3" style={styles.message}>
        {t('screens/DeliveryPage/deliverySuccessful', { name })}
      </Typography>
      <IconButton name="close" label={t('common/close')} style={styles.cross} onPress={onClose} />
    </View>
  );
}

/** Asks whether the order was handed over, and then says that it is marked. */
export function DeliveredDialog(props: Props) {
  return (
    // The second tap of a double one may land beside the dialog.
    <Dialog visible closeOnBackdrop={false} onClose={props.onClose}>
      {props.isDone ? <Success {...props} /> : <Question {...props} />}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  answers: {
    height: 44,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginTop: 12,
    marginBottom: -8,
  },
  spinner: { width: 64 },
  success: { alignItems: 'center', gap: 4, paddingBottom: 8 },
  message: { textAlign: 'center', color: colors.lightBlack },
  cross: { position: 'absolute', top: -12, right: -12 },
});
