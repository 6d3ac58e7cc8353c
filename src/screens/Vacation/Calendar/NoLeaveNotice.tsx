import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/ui/buttons/TextButton';
import { CenteredModal } from '@/components/ui/modals/CenteredModal';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

type Props = { rule?: string | null; occasion?: string | null; onClose: () => void };

export function NoLeaveNotice({ rule, occasion, onClose }: Props) {
  const t = useT();
  return (
    <CenteredModal visible setVisible={onClose}>
      <View style={styles.notice}>
        <Typography role="heading" variant="title_18">
          {t('screens/Vacation/index/sorry')}
        </Typography>
        <Typography variant="body_text_3" style={styles.rule}>
          {rule}
        </Typography>
        <Typography variant="body_text_4">{occasion}</Typography>
        <TextButton
          label={t('screens/Vacation/index/okText')}
          style={styles.ok}
          onPress={onClose}
        />
      </View>
    </CenteredModal>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 6, padding: 20, paddingBottom: 8 },
  rule: { color: colors.lightBlack },
  ok: { alignSelf: 'flex-end' },
});
