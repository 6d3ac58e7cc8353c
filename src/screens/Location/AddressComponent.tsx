import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';
import { normalize } from '@/theme/metrics';
import { fontFamily } from '@/theme/typography';

/** A title over one line of text. Without a value, the title stands alone. */
export function AddressComponent({ title, value }: { title: string; value: string }) {
  return (
    <View>
      <Typography variant="caption_2" style={styles.title}>
        {title}
      </Typography>
      <View aria-live="polite" style={[styles.row, value ? styles.filled : styles.empty]}>
        <Typography variant="caption_2" numberOfLines={1} style={styles.value}>
          {value}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: 12, textAlign: 'center', color: colors.lightBlack },
  row: { justifyContent: 'center', borderTopWidth: 1, borderColor: colors.mercury },
  filled: { height: normalize(50) },
  empty: { height: 0, marginBottom: 16 },
  value: { fontFamily: fontFamily.semiBold, textAlign: 'center', color: colors.mediumBlack },
});
