import { Animated, StyleSheet, View } from 'react-native';

import type { TaskSummary } from '@/api/records/task';
import { Shimmer } from '@/components/ui/feedback/Shimmer';
import { GreenTickIcon } from '@/components/ui/icons/GreenTickIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectTodayDailyTasks } from '@/store/slices/plTask';
import { colors } from '@/theme/colors';

import { readCounts } from '../counts';
import { DayArc, DayRing } from '../gauges';
import { taskStyles } from '../taskStyles';
import { fadingWith } from './header';

type Week = TaskSummary['weekDaysList'];

const LEFT_OUT = { dayName: '', isActive: false, progress: 0 };

function DayCell({ day }: { day: Week[number] }) {
  const { dayName, isActive, progress } = day || LEFT_OUT;
  return (
    <View accessible role="img" aria-label={`${dayName} ${progress}%`} style={styles.day}>
      <View style={[styles.dot, isActive && styles.today]} />
      <Typography variant={isActive ? 'caption_1' : 'caption_2'} style={styles.dayName}>
        {dayName}
      </Typography>
      {progress === 100 ? (
        <GreenTickIcon width={32} height={32} />
      ) : (
        <DayRing progress={progress} />
      )}
    </View>
  );
}

type Props = { y: Animated.Value; weekDaysList: Week | undefined; isLoading: boolean };

export function TaskProgressHeader({ y, weekDaysList = [], isLoading }: Props) {
  const t = useT();
  const counts = readCounts(useAppSelector(selectTodayDailyTasks));
  return (
    <Animated.View style={fadingWith(y)}>
      <DayArc counts={counts} ink={colors.lightBlack} />
      <View style={[taskStyles.card, styles.week]}>
        {isLoading ? (
          <Shimmer width="70%" height={20} />
        ) : (
          <Typography variant="body_text_2">{t('screens/PlTask/dailyGoalsWeek')}</Typography>
        )}
        <View style={styles.days}>
          {isLoading
            ? [1, 2, 3, 4].map((place) => <Shimmer key={place} round height={48} />)
            : weekDaysList.map((day, place) => <DayCell key={place} day={day} />)}
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  week: { gap: 8, marginTop: 20, padding: 14 },
  days: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 60 },
  day: { alignItems: 'center', gap: 2 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  today: { backgroundColor: colors.plain_green },
  dayName: { height: 20, lineHeight: 20 },
});
