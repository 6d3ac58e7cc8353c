import { StyleSheet } from 'react-native';

import { TextButton } from '@/components/ui/buttons/TextButton';
import { Dialog } from '@/components/ui/modals/Dialog';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

/** Not an alert: Android's can't be withdrawn when the sync's own repeat succeeds. */
export function SyncFailedDialog({ visible, onRetry }: { visible: boolean; onRetry: () => void }) {
  const t = useT();
  return (
    <Dialog visible={visible} contentStyle={styles.content}>
      <Typography role="heading" variant="title_18_semi">
        {t('screens/Auth/syncFailed/title')}
      </Typography>
      <Typography variant="body_text_1" style={styles.message}>
        {t('screens/Auth/syncFailed/message')}
      </Typography>
      <TextButton
        label={t('screens/Auth/syncFailed/tryAgain')}
        onPress={onRetry}
        style={styles.retry}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 24, paddingBottom: 8 },
  message: { color: colors.mediumBlack },
  retry: { alignSelf: 'flex-end', marginRight: -12 },
});
