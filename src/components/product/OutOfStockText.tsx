import { StyleSheet } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { ProductTexts } from './hindi';

export function OutOfStockText() {
  return (
    <Typography variant="body_text_1" style={styles.text}>
      {ProductTexts.outOfStock}
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: 10, color: colors.plain_red } });
