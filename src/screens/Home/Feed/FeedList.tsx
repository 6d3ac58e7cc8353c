import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import type { CmsChild } from '@/api/records/entity';
import { childKey } from '@/components/CMS/childKey';
import { CmsWidget } from '@/components/CMS/CmsWidget';
import { EmptyView } from '@/components/ui/EmptyView';
import { PagedList } from '@/components/ui/PagedList';
import type { Paging } from '@/components/ui/usePaging';
import { useT } from '@/i18n';

import { OnboardingVideoBlock } from './OnboardingVideoBlock';

/** On a slow network the next page has to stand before the leader gets there. */
const SCREENS_AHEAD = 10;

type Props = {
  paging: Paging<CmsChild>;
  isVideoDue: boolean;
  isCovered: boolean;
  trackEvent: TrackEvent;
  onScroll: (offset: number) => void;
};

export function FeedList({ paging, isVideoDue, isCovered, trackEvent, onScroll }: Props) {
  const t = useT();
  const list = useRef<ScrollView>(null);
  useScrollToTop(list);

  return (
    <PagedList
      ref={list}
      testID="home-feed"
      paging={paging}
      keepsRows
      holdsBack={isCovered}
      onEndReachedThreshold={SCREENS_AHEAD}
      keyExtractor={childKey}
      renderItem={({ item }) =>
        item && <CmsWidget {...item} id={item.cms_item_id} trackEvent={trackEvent} />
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
