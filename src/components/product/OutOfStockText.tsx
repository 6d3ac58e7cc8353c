import { StyleSheet } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

export function OutOfStockText() {
  return (
    <Typography variant="body_text_1" style={styles.text}>
      यह प्रोडक्ट स्टॉक में नहीं है
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: 10, color: colors.plain_red } });
