import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import type { CmsChild } from '@/api/records/entity';
import { childKey } from '@/components/CMS/childKey';
import { EmptyView } from '@/components/ui/EmptyView';
import { PagedList } from '@/components/ui/PagedList';
import type { Paging } from '@/components/ui/usePaging';
import { useT } from '@/i18n';

import { FeedRow } from './FeedRow';
import { OnboardingVideoBlock } from './OnboardingVideoBlock';

const DRAWN_AHEAD = 700;
const FIRST_SCREEN_MS = 1500;

/** The first screen has the phone to itself; what lies below is drawn while the leader reads it. */
function useDrawsAhead() {
  const [drawsAhead, setDrawsAhead] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawsAhead(true), FIRST_SCREEN_MS);
    return () => clearTimeout(timer);
  }, []);
  return drawsAhead;
}

type Props = {
  paging: Paging<CmsChild>;
  isVideoDue: boolean;
  trackEvent: TrackEvent;
  onScroll: (offset: number) => void;
};

export function FeedList({ paging, isVideoDue, trackEvent, onScroll }: Props) {
  const t = useT();
  const list = useRef<FlashListRef<CmsChild>>(null);
  const drawsAhead = useDrawsAhead();
  useScrollToTop(list);

  return (
    <PagedList
      ref={list}
      testID="home-feed"
      paging={paging}
      keepsRows
      drawDistance={drawsAhead ? DRAWN_AHEAD : 0}
      keyExtractor={childKey}
      renderItem={({ item }) =>
        item && <FeedRow entity={item} canWait={drawsAhead} trackEvent={trackEvent} />
      }
      ListHeaderComponent={isVideoDue ? <OnboardingVideoBlock /> : null}
      empty={<EmptyView message={t('screens/Home/HomeFeed/empty')} />}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 18 } });
