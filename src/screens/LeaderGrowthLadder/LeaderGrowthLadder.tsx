/*
 * Lays out the ladder: the current level on top, then the next level with its rewards, then the
 * levels still locked. All of it is drawn from the one journey that useJourney supplies, along
 * with the flags for loading, failure and refusal. Pulling down and the retry button both call the
 * same askAgain. A blocked leader gets a modal over the page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { RefreshControl } from '@/components/refresh/RefreshControl';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';

import { BlackListedModal } from './BlackListedModal';
import { ladderStyles } from './cards/ladderStyles';
import { PreviousMonthStats } from './cards/PreviousMonthStats';
import { RewardList } from './cards/RewardList';
import { LadderHeader } from './LadderHeader';
import { LockedLevelsBlock } from './LockedLevelsBlock';
import { NextLevelCard } from './NextLevelCard';
import { useJourney } from './useJourney';
import { useOpenLevel } from './useOpenLevel';
import { ViewDetails } from './ViewDetails';

export function LeaderGrowthLadder() {
  const t = useT();
  const openLevel = useOpenLevel();
  const { journey, isRefused, isLoading, hasFailed, askAgain } = useJourney();
  // Null and missing become an empty object, so the checks on next.name alone decide whether the
  // next level's card and heading appear.
  const next = journey.nextLevelToShow ?? {};
  const widget = journey.widget ?? {};
  // Stays below the hooks, because React needs the same hooks to run in each render. A refused
  // page draws nothing.
  if (isRefused) return null;

  // The pull gesture's own spinner is held at false, since LoadingView shows the progress within
  // the page. The header sits outside those conditions and so keeps its back button during loading
  // and after a failure.
  return (
    <View style={ladderStyles.page}>
      <ScrollView
        testID="growth-ladder"
        refreshControl={<RefreshControl refreshing={false} onRefresh={askAgain} />}
        contentContainerStyle={styles.content}
      >
        <LadderHeader journey={journey} />
        {isLoading && <LoadingView />}
        {hasFailed && <FailedLoad onRetry={askAgain} />}
        {!!next.name && (
          <NextLevelCard level={next} resetsOn={journey.currentLevel?.config_end_date} />
        )}
        <View style={[styles.benefits, !!next.name && styles.spaced]}>
          {!!next.name && (
            <View style={ladderStyles.row}>
              <Typography role="heading" variant="title_18" style={ladderStyles.rowText}>
                {next.name} {t('screens/LGL/index/nextLevelsProfits')}
              </Typography>
              <ViewDetails of={next.name} onPress={() => openLevel(next, { widget })} />
            </View>
          )}
          <RewardList rewards={next.rewards} />
          <PreviousMonthStats widget={widget} />
        </View>
        <LockedLevelsBlock levelsAhead={journey.inCompleteLevels} />
      </ScrollView>
      <BlackListedModal visible={!!journey.blacklisted} />
    </View>
  );
}

/**
 * flexGrow lets short content fill the screen. The wide margin around the benefits is used only
 * when the next level's card stands above them.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 24 },
  benefits: { paddingHorizontal: 15 },
  spaced: { marginVertical: 40 },
});
