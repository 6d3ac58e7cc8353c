import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import {
  ABANDONED_CART,
  PROMOTION,
  type TodayTaskRow,
  WALLET_BALANCE_EXPIRY,
} from '@/api/records/task';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { Shimmer } from '@/components/ui/feedback/Shimmer';
import { Icon } from '@/components/ui/icons/Icon';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { readCounts } from '../counts';
import { CountBar } from '../gauges';
import { TaskIcon } from '../pictures';
import { taskStyles } from '../taskStyles';

const PAGES = {
  // The reports know the event by this spelling.
  [ABANDONED_CART]: { route: 'CartTask', task_type: 'Abadoned Cart' },
  [WALLET_BALANCE_EXPIRY]: { route: 'CashbackTask', task_type: 'Cashback Expiry' },
  [PROMOTION]: { route: 'PromotionTask', task_type: 'Shop Promotion' },
} as const;

export function TodayTaskCard({ item }: { item: TodayTaskRow }) {
  const { navigate } = useAppNavigation();
  const { subtype, name, itemTitle, itemValue } = item;

  function open() {
    const { route, task_type } = PAGES[subtype];
    const { done, total } = readCounts(item);
    trackEvent(PL_TASKS_EVENTS.PL_TASK_CLICKED, {
      task_type,
      sub_task_completed: done,
      total_sub_task: total,
    });
    navigate(route, { subtype, completed: done, total });
  }

  return (
    <Touchable onPress={open} style={[taskStyles.card, styles.card]}>
      <TaskIcon name={item.iconName} />
      <View style={styles.lines}>
        <Typography variant="body_text_2">{name}</Typography>
        <Typography variant="body_text_3" style={taskStyles.faded}>
          {itemTitle}
          {!!itemValue && (
            <>
              {' : '}
              <Typography variant="body_text_2" style={styles.value}>
                {itemValue}
              </Typography>
            </>
          )}
        </Typography>
        <CountBar counts={item} />
      </View>
      <Icon name="chevronRight" size={20} color={colors.lightBlack} />
    </Touchable>
  );
}

export function TodayTaskShimmer() {
  return (
    <View style={styles.card}>
      <Shimmer round height={48} />
      <View style={[styles.lines, styles.bars]}>
        <Shimmer width="80%" />
        <Shimmer width="50%" />
        <Shimmer height={8} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 12,
  },
  lines: { flex: 1, gap: 2 },
  bars: { gap: 10 },
  value: { color: colors.mediumBlack },
});
