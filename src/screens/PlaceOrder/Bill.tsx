import { StyleSheet, View } from 'react-native';

import type { CartPageSection } from '@/api/records/cartPage';
import { recordsIn } from '@/api/reply';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { SubHeader } from './SubHeader';

export function Bill({ section }: { section: CartPageSection<'billingDetails'> }) {
  return (
    <>
      <SubHeader title={section.title} />
      <View style={styles.panel}>
        {recordsIn(section.items).map(({ text, amount, amountGreen, borderTop }, index) => (
          <View key={index} style={[styles.billRow, borderTop && styles.totalRow]}>
            <Typography variant="body_text_3" style={styles.label}>
              {text}
            </Typography>
            <Typography
              variant={amountGreen || borderTop ? 'body_text_2' : 'body_text_3'}
              style={amountGreen ? styles.green : styles.ink}
            >
              {amount}
            </Typography>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, backgroundColor: colors.white },
  billRow: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  totalRow: { paddingVertical: 12, borderTopWidth: 1, borderTopColor: colors.lighterBlack },
  label: { flex: 1, color: colors.mediumBlack },
  ink: { color: colors.mediumBlack },
  green: { color: colors.plain_green },
});
