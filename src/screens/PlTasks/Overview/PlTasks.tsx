import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/ui/buttons/BackButton';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { display } from '@/platform/display';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { loadedRecord } from '@/store/entities';
import { useAppSelector, useDispatch } from '@/store/hooks';
import { dailyTaskActions, selectTaskSummary } from '@/store/slices/plTask';
import { colors } from '@/theme/colors';

import { taskStyles } from '../taskStyles';
import { useTaskLoad } from '../useTaskLoad';
import { BUTTON_HEIGHT, fadingWith, MIN_HEADER_HEIGHT } from './header';
import { TaskHeaderBackground } from './TaskHeaderBackground';
import { TaskProgressHeader } from './TaskProgressHeader';
import { TodayTaskCard, TodayTaskShimmer } from './TodayTaskCard';

function TodayTasks({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  const entry = useAppSelector(selectTaskSummary);
  const summary = loadedRecord(entry);

  if (!summary && entry.api.pending)
    return [1, 2, 3].map((place) => <TodayTaskShimmer key={place} />);
  return (
    <>
      <View style={[taskStyles.row, styles.label]}>
        <View style={styles.dot} />
        <Typography role="heading" variant="subtitle_16">
          {t('screens/PlTask/todaysTask')}
        </Typography>
      </View>
      {summary?.todayTask.map((row) => (
        <TodayTaskCard key={row.subtype} item={row} />
      ))}
      {!summary && <FailedLoad compact onRetry={onRetry} />}
    </>
  );
}

export function PlTasks() {
  const dispatch = useDispatch();
  const { goBack } = useAppNavigation();
  const entry = useAppSelector(selectTaskSummary);
  const [y] = useState(() => new Animated.Value(0));
  // A sheet as high as the scroll area comes to rest at its top.
  const [areaHeight, setAreaHeight] = useState(display.window.height);

  const load = useTaskLoad(() => dispatch(dailyTaskActions.getPlTaskSummary.pending()), {
    atEachView: true,
    hasFailed: entry.api.fetched && entry.api.error,
  });

  return (
    <View style={taskStyles.screen}>
      <TaskHeaderBackground y={y} />
      <Animated.ScrollView
        style={styles.scroller}
        onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y } } }], {
          useNativeDriver: display.hasNativeDriver,
        })}
      >
        <TaskProgressHeader
          y={y}
          weekDaysList={loadedRecord(entry)?.weekDaysList}
          isLoading={entry.api.pending && !entry.api.fetched}
        />
        <View style={[taskStyles.sheet, { minHeight: areaHeight }]}>
          <Animated.View style={[taskStyles.handle, fadingWith(y)]} />
          <TodayTasks onRetry={load} />
        </View>
      </Animated.ScrollView>
      <View style={styles.back}>
        <BackButton tintColor={colors.white} onPress={goBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  scroller: { marginTop: MIN_HEADER_HEIGHT - BUTTON_HEIGHT / 2 },
  label: { marginHorizontal: 16, marginBottom: 12 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.plain_green },
  back: { position: 'absolute', top: 0, left: 0 },
});
