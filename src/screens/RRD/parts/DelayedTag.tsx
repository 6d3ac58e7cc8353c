/*
 * Shows how late a task is, and under that a warning if the customer has complained. The delay
 * comes from the entry, while the words of the warning come from the overview in the store, picked
 * by the task's kind.
 */
import { StyleSheet, View } from 'react-native';

import type { RrdSection } from '@/api/records/delivery';
import { RedTag } from '@/components/deliveries/RedTag';
import { WarningTriangleIcon } from '@/components/ui/icons/WarningTriangleIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectRrdOverview } from '@/store/slices/rrd';
import { colors } from '@/theme/colors';

import type { Task } from '../marks';

export function DelayedTag({ task, section }: { task: Task; section: RrdSection }) {
  const t = useT();
  const { complaintRaised } = useAppSelector(selectRrdOverview);
  const hours = Number(task.entry.delay_count_in_hours);
  // A missing delay becomes NaN or 0, and either ends here, as does a finished section. The
  // complaint goes with it, so it shows only beside a delay. The hooks stand above this return
  // because they must run on every render.
  if (!hours || section === 'completedCustomers') return null;

  // Exactly 24 hours are still told in hours. Above that they are rounded to the nearest day: 30
  // gives 1 day, 36 gives 2.
  const delay =
    hours > 24
      ? t('screens/RRD/Refund/delayInDays', { count: Math.round(hours / 24) })
      : t('screens/RRD/Refund/delayInHours', { count: hours });
  return (
    <View style={styles.lines}>
      <RedTag text={delay} />
      {!!task.entry.is_cx_complaint_raised && (
        <View style={styles.complaint}>
          <WarningTriangleIcon />
          <Typography variant="caption_2" style={styles.words}>
            {complaintRaised?.[task.kind]}
          </Typography>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { alignItems: 'flex-start', gap: 8 },
  complaint: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1, color: colors.errorRed },
});
