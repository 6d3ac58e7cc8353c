import { StyleSheet, View } from 'react-native';

import type { SubTaskRecord } from '@/api/records/task';
import { recordsIn } from '@/api/reply';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { Trophy } from '../pictures';
import { taskStyles } from '../taskStyles';
import { ItemsControl, LabelledSum, NewCustomerTag, Strip } from './cardParts';
import { wholeSumOf } from './customerTask';

/** The task's customer has placed an order. */
export function NotificationCard({ task, task_type }: { task: SubTaskRecord; task_type: string }) {
  const t = useT();
  const lines = recordsIn(task.goal_achieved_data);
  const sale = wholeSumOf(lines, ({ price }) => price);

  return (
    <View role="article" style={[taskStyles.card, styles.card]}>
      {!!task.new_user && <NewCustomerTag isActive />}
      <View style={[taskStyles.row, !!task.new_user && styles.besideTag]}>
        <Trophy size={36} />
        <Typography variant="body_text_2" style={taskStyles.filling}>
          {t('components/PlSubTask/neworder', { name: task.user_name ?? '' })}
        </Typography>
      </View>
      <Strip isActive>
        <View style={styles.figures}>
          <LabelledSum label={t('components/PlSubTask/sale')} amount={sale} />
          <LabelledSum
            label={t('components/PlSubTask/commission')}
            amount={wholeSumOf(lines, ({ commission }) => commission)}
          />
        </View>
        <ItemsControl task={task} items={lines} taskType={task_type} value={sale} isActive />
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12, borderColor: colors.plain_green },
  besideTag: { marginLeft: 18 },
  figures: { flexDirection: 'row', gap: 24 },
});
