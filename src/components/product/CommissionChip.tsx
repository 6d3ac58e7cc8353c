import { StyleSheet, View } from 'react-native';

import type { Amount } from '@/api/records/money';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { fontFamily } from '@/theme/typography';
import { normalize } from '@/theme/windowMetrics';

import { ProductTexts } from './hindi';

type Props = { commission?: Amount | null; height?: number; fontSize?: number };

const HEIGHT = normalize(24);

export function CommissionChip({ commission, height = HEIGHT, fontSize = 14 }: Props) {
  return (
    <View style={[styles.chip, { height }]}>
      <Typography numberOfLines={1} style={[styles.text, { fontSize, lineHeight: height }]}>
        {ProductTexts.commission} <Typography style={styles.amount}>₹{commission}</Typography>
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    minWidth: normalize(90),
    paddingHorizontal: normalize(8),
    borderRadius: 4,
    backgroundColor: colors.commissionTint,
  },
  text: { textAlign: 'center', color: colors.mediumBlack },
  amount: { fontFamily: fontFamily.bold },
});
