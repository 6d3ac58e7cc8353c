import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

type Props = { label?: string | null; type?: string | null };

/** The label of a form's field. That of a field for "images" tells how many it takes. */
export function Label({ label, type }: Props) {
  const t = useT();
  return (
    <View style={styles.row}>
      <Typography variant="subtitle_16" style={styles.label}>
        {label}
      </Typography>
      {type === 'images' && (
        <Typography variant="body_text_3" style={styles.hint}>
          {t('screens/SupportTree/components/Label/maximumPhotos')}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1 },
  hint: { flexShrink: 0, color: colors.lightBlack },
});
