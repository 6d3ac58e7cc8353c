import { StyleSheet } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export function SubHeader({ title }: { title?: string }) {
  return (
    <Typography role="heading" variant="body_text_2" style={styles.subHeader}>
      {title}
    </Typography>
  );
}

const styles = StyleSheet.create({
  subHeader: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: 8, color: colors.mediumBlack },
});
