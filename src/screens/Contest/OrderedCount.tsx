import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/ui/feedback/ProgressBar';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

/** How many of a contest's customers have ordered. */
export function OrderedCount({ ordered, total }: { ordered: number; total: number }) {
  return (
    <View style={styles.block}>
      <ProgressBar done={ordered} total={total} />
      <Typography variant="body_text_2" numberOfLines={1} style={styles.count}>
        {`${ordered} / ${total}`}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6, paddingTop: 8 },
  count: { textAlign: 'right', color: colors.mediumBlack },
});
