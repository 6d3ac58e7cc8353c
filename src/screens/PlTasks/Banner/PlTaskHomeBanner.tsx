/*
 * Puts the day's card, the posts to share and the sharing modal together on the home screen. The
 * counts come from the store and are asked for again on the task changes. A post that has been
 * shared is marked under this screen's name.
 */
import { View } from 'react-native';

import { PROMOTION } from '@/api/records/task';
import { useFollow } from '@/behaviour/useFollow';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { dailyTaskActions, selectPlTask, selectTodayDailyTasks } from '@/store/slices/plTask';

import { readCounts } from '../counts';
import { markShared } from '../Promotion/promotion';
import { ShareWhatsappModal } from '../Promotion/ShareWhatsappModal';
import { usePromotionShares } from '../Promotion/usePromotionShares';
import { TASK_CHANGES } from '../useTaskLoad';
import { DayCard } from './DayCard';
import { PromotionSection } from './PromotionSection';

const SCREEN = 'Home Task Banner Page';

export function PlTaskHomeBanner() {
  const dispatch = useDispatch();
  const today = useAppSelector(selectTodayDailyTasks);
  // The first counts come with the start.
  const askedAt = useAppSelector((state) => selectPlTask(state).todayDailyTasks.api.askedAt ?? 0);
  const hasTasks = readCounts(today).total > 0;
  const promotions = readCounts(today[PROMOTION]);

  const { share, download, inModal } = usePromotionShares({
    screen: SCREEN,
    onShared: (item) => void markShared(item, SCREEN),
  });

  useFollow(TASK_CHANGES, () => dispatch(dailyTaskActions.getTodayDailyTasks.pending()), {
    askedAt,
  });

  // Stands after the hooks, so their order holds and the counts are still followed while nothing
  // is drawn.
  if (!hasTasks) return null;
  // The modal stands beside the section, not in it: when the last post is done the section goes,
  // and a share in progress keeps its modal.
  return (
    <View testID="task-banner">
      <DayCard today={today} />
      {promotions.total > 0 && !promotions.isAllDone && (
        <PromotionSection counts={today[PROMOTION]} download={download} onShare={share} />
      )}
      <ShareWhatsappModal share={inModal} />
    </View>
  );
}
