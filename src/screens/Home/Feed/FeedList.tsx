import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { TrackEvent } from '@/analytics/AnalyticsTracker';
import type { CmsChild } from '@/api/records/entity';
import { childKey } from '@/components/CMS/childKey';
import { CmsWidget } from '@/components/CMS/CmsWidget';
import { EmptyView } from '@/components/ui/EmptyView';
import { PagedList } from '@/components/ui/PagedList';
import type { Paging } from '@/components/ui/usePaging';
import { useT } from '@/i18n';

import { OnboardingVideoBlock } from './OnboardingVideoBlock';

type Props = {
  paging: Paging<CmsChild>;
  isVideoDue: boolean;
  trackEvent: TrackEvent;
  onScroll: (offset: number) => void;
};

export function FeedList({ paging, isVideoDue, trackEvent, onScroll }: Props) {
  const t = useT();
  const list = useRef<FlashListRef<CmsChild>>(null);
  useScrollToTop(list);

  return (
    <PagedList
      ref={list}
      testID="home-feed"
      paging={paging}
      keepsRows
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
