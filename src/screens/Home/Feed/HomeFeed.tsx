import { useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { createScreenTracker } from '@/analytics/screenTracker';
import { useLoad } from '@/behaviour/useLoad';
import { loadWidgets, useWidgetTable } from '@/components/cms/registry';
import { SuspensionMsg } from '@/components/suspension/SuspensionMsg';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/auth';

import { HomeFeedHeader } from '../Header/HomeFeedHeader';
import { HomePageSkeleton } from '../HomePageSkeleton';
import { LeaderPaymentWidget } from '../Payment/LeaderPaymentWidget';
import { BottomStrip } from './BottomStrip';
import { FeedList } from './FeedList';
import { useDelayedData } from './useDelayedData';
import { useFeedPages } from './useFeedPages';
import { useOnboardingVideo } from './useOnboardingVideo';

const HEADER_SWITCHES_AT = 277;

const trackEvent = createScreenTracker('Home');

export function HomeFeed() {
  const user = useAppSelector(selectUser);
  const paging = useFeedPages();
  const delayedData = useDelayedData();
  const isVideoDue = useOnboardingVideo();
  const [showOtherSections, setShowOtherSections] = useState(false);
  const [isCovered, setCovered] = useState(true);
  // Without their code all rows would be flat, and the list would page to its end at once.
  const hasWidgets = !!useWidgetTable();
  // Drawn in slices, while the skeleton's half second passes over it.
  const hasList = useDeferredValue(hasWidgets, false);
  const widgetCode = useLoad(async () => ({ data: await loadWidgets().then(() => true) }), []);

  function followScroll(offset: number) {
    if (offset !== HEADER_SWITCHES_AT) setShowOtherSections(offset > HEADER_SWITCHES_AT);
  }

  return (
    <View style={styles.filling}>
      <HomeFeedHeader showOtherSections={showOtherSections} trackEvent={trackEvent} />
      {(hasWidgets || !widgetCode.hasFailed) && (
        <HomePageSkeleton
          stays={!hasList}
          restartsOn={[hasWidgets, paging.rows, delayedData, isVideoDue, showOtherSections]}
          onGone={() => setCovered(false)}
        />
      )}
      <LeaderPaymentWidget user={user} />
      <SuspensionMsg />
      <View style={styles.filling}>
        {hasList ? (
          <FeedList
            paging={paging}
            isVideoDue={isVideoDue}
            isCovered={isCovered}
            trackEvent={trackEvent}
            onScroll={followScroll}
          />
        ) : (
          widgetCode.hasFailed && <FailedLoad onRetry={widgetCode.reload} />
        )}
      </View>
      <BottomStrip delayedData={delayedData} />
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
