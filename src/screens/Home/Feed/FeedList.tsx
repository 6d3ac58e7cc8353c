/*
 * Draws the paged feed of Home, with a CMS widget for each entry and the onboarding video above
 * them when it is due. Loading belongs to the paging object and covering to the parent; this part
 * only connects them to the list and reports the scroll offset.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import type { CmsChild } from '@/api/records/entity';
import type { Paging } from '@/behaviour/usePaging';
import { childKey } from '@/components/cms/childKey';
import { CmsWidget } from '@/components/cms/CmsWidget';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedFeed } from '@/components/ui/lists/PagedFeed';
import { useT } from '@/i18n';

import { OnboardingVideoBlock } from './OnboardingVideoBlock';
import { SCREENS_AHEAD } from './screensAhead';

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
  // Pressing the tab of the screen already in focus scrolls this list back to its top.
  useScrollToTop(list);

  // An empty entry draws nothing. The id comes after the spread, so cms_item_id wins over an id
  // that the entry itself may carry. Only the vertical offset goes to onScroll.
  return (
    <PagedFeed
      ref={list}
      testID="home-feed"
      paging={paging}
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
