import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PL_TASKS_EVENTS } from '@/analytics/eventGroups';
import type { TaskTipsStatus, TaskType } from '@/api/records/task';
import { listOf, recordsIn } from '@/api/reply';
import { onTouch } from '@/behaviour/onTouch';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Celebration } from '@/components/ui/motion/Celebration';
import { Pager } from '@/components/ui/pagers/Pager';
import { CachedImage } from '@/components/ui/pictures/CachedImage';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/auth';
import { dailyTaskActions, selectPlTask } from '@/store/slices/plTask';

import { readCounts } from '../counts';
import { SUB_TASK_PAGE } from '../marking';
import { Trophy } from '../pictures';
import { taskStyles } from '../taskStyles';

const TIP_MS = 4000;
const TROPHY_MS = 2000;
const CELEBRATION_MS = 7000;

type Text = string | null | undefined;

function BusinessTipCard({
  icon,
  title,
  subtitle,
}: {
  icon: ReactNode;
  title: Text;
  subtitle: Text;
}) {
  return (
    <View style={[taskStyles.card, taskStyles.row, styles.card]}>
      {icon}
      <View style={taskStyles.filling}>
        <Typography variant="body_text_2">{title}</Typography>
        <Typography variant="body_text_3" style={taskStyles.faded}>
          {subtitle}
        </Typography>
      </View>
    </View>
  );
}

/** The celebration begins once the thanks sheet has gone. */
function useCelebration() {
  const dispatch = useDispatch();
  const isThanking = useAppSelector((state) => Boolean(selectPlTask(state).snackbar));
  const isPlaying = useAppSelector((state) => selectPlTask(state).fire) && !isThanking;
  const [isFading, setIsFading] = useState(false);

  useEffect(() => {
    if (!isPlaying) return;
    // Both timers outlast the page: else the next one would find the store's flag still raised.
    setTimeout(() => setIsFading(true), TROPHY_MS);
    setTimeout(() => {
      dispatch(dailyTaskActions.updateFireLoading(false));
      setIsFading(false);
    }, CELEBRATION_MS);
  }, [isPlaying, dispatch]);

  return { isPlaying, showsTrophy: isThanking || (isPlaying && !isFading) };
}

export function TipCaraousel({
  subtype,
  status,
}: {
  subtype: TaskType;
  status: TaskTipsStatus | undefined;
}) {
  const t = useT();
  const language = useAppSelector(selectLanguage);
  const { isPlaying, showsTrophy } = useCelebration();

  if (readCounts(status?.data).isAllDone) {
    return (
      <View>
        <BusinessTipCard
          icon={showsTrophy ? <Trophy size={44} /> : <GreenTickIcon width={44} height={40} />}
          title={t('components/PlSubTask/taskDoneTitle')}
          subtitle={t('components/PlSubTask/taskDoneSubtitle')}
        />
        {isPlaying && <Celebration autoPlay size={140} style={styles.confetti} />}
      </View>
    );
  }
  if (listOf(status?.tips?.en).length === 0) return null;

  const report = (page: number) =>
    trackEvent(PL_TASKS_EVENTS.TIP_SWIPED, {
      task_type: subtype,
      task_id: subtype,
      screen: SUB_TASK_PAGE,
      page,
    });

  return (
    <Pager autoplayMs={TIP_MS} dots={{ dot: styles.dot, currentDot: styles.currentDot }}>
      {recordsIn(status?.tips?.[language]).map(({ icon, title, subText }, page) => (
        <View key={page} {...onTouch(() => report(page))}>
          <BusinessTipCard
            icon={<CachedImage source={icon} style={styles.icon} />}
            title={title}
            subtitle={subText}
          />
        </View>
      ))}
    </Pager>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, minHeight: 88, marginBottom: 8, padding: 12 },
  icon: { width: 44, height: 40, borderRadius: 8 },
  dot: { width: 4, height: 5 },
  currentDot: { width: 16 },
  confetti: { position: 'absolute', top: -26, left: 0, transform: [{ rotate: '30deg' }] },
});
