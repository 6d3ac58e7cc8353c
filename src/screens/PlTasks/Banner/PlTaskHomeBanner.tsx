import { useEffect } from 'react';
import { View } from 'react-native';

import { PROMOTION, type PromotionItem } from '@/api/records/task';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { dailyTaskActions, selectTodayDailyTasks } from '@/store/slices/plTask';

import { readCounts } from '../counts';
import { markShared } from '../Promotion/promotion';
import { ShareWhatsappModal } from '../Promotion/ShareWhatsappModal';
import { usePromotionShares } from '../Promotion/usePromotionShares';
import { DayCard } from './DayCard';
import { PromotionSection } from './PromotionSection';

const SCREEN = 'Home Task Banner Page';

export function PlTaskHomeBanner() {
  const dispatch = useDispatch();
  const today = useAppSelector(selectTodayDailyTasks);
  const hasTasks = readCounts(today).total > 0;
  const promotions = readCounts(today[PROMOTION]);

  async function mark(item: PromotionItem) {
    await markShared(item, SCREEN);
    dispatch(dailyTaskActions.getTodayDailyTasks.pending());
    dispatch(dailyTaskActions.getPromotionData.pending());
  }

  const { share, download, inModal } = usePromotionShares({
    screen: SCREEN,
    onShared: (item) => void mark(item),
  });

  useEffect(() => {
    if (hasTasks) dispatch(dailyTaskActions.getPromotionData.pending());
  }, [hasTasks, dispatch]);

  if (!hasTasks) return null;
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
