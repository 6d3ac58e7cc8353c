/*
 * Sets refunds, pickups and deliveries side by side, each with its picture and its total, and adds
 * a red tag where some are delayed.
 */
import { StyleSheet, View } from 'react-native';

import type { RrdOverview } from '@/api/records/delivery';
import { MarkingPicture } from '@/components/deliveries/MarkingPicture';
import { RedTag } from '@/components/deliveries/RedTag';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

export function WorkColumns({ overview }: { overview: RrdOverview }) {
  const t = useT();
  // The first word of each pair is the React key, the name of the picture and the last part of the
  // translation key, so it can't be changed for one use alone. A missing part keeps its column and
  // shows 0. It gets no tag, because `Number(undefined)` is NaN and not above 0; a Total of 3 with
  // a Delay of 1 shows 3 and a tag that ends in 1.
  const columns = [
    ['refund', overview.refunds_overview],
    ['pickup', overview.pickups_overview],
    ['delivery', overview.delivery_overview],
  ] as const;

  return (
    <View style={styles.row}>
      {columns.map(([kind, counts], index) => (
        <View key={kind} style={[styles.column, index > 0 && styles.divided]}>
          <MarkingPicture name={kind} size={29} />
          <Typography variant="body_text_4" style={styles.count}>
            {t(`components/RRDInfoCard/${kind}`)}
            {counts?.Total ?? 0}
          </Typography>
          {Number(counts?.Delay) > 0 && (
            <RedTag text={`${t('components/RRDInfoCard/delay')}${counts?.Delay}`} />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderWidth: 1, borderRadius: 8, borderColor: colors.blank_grey },
  column: { flex: 1, alignItems: 'center', gap: 6, paddingVertical: 10 },
  divided: { borderLeftWidth: 1, borderLeftColor: colors.blank_grey },
  count: { textAlign: 'center', color: colors.mediumBlack },
});
