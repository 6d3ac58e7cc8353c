/*
 * Shows the videos of one CMS item as a list that grows page by page. usePaging gets its pages
 * from askPage, and PagedFeed draws what has arrived. Each row hands its id and type to a
 * CmsEntityLoader, with a skeleton as the placeholder.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { LEADER_TRAINING } from '@/analytics/eventGroups';
import { recordOf } from '@/api/outcome';
import { getCMSEntityById } from '@/api/pages';
import { usePaging } from '@/behaviour/usePaging';
import { childKey } from '@/components/cms/childKey';
import { CmsEntityLoader } from '@/components/cms/CmsEntityLoader';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { PagedFeed } from '@/components/ui/lists/PagedFeed';
import { useT } from '@/i18n';
import { useRouteParams } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { TrainingPage } from './TrainingPage';
import { VideoRowSkeleton } from './VideoListingItem';

/**
 * The rows asked for in each page after the first.
 */
const FURTHER_ROWS = 5;

export function TrainingVideoListing() {
  const { cms_item_id: id = '', pl_title } = useRouteParams<'TrainingVideoListing'>();
  const t = useT();
  const paging = usePaging({
    about: [id],
    async askPage(offset) {
      // The first page names no limit and leaves it to getCMSEntityById, which asks for 10 in the
      // test of this list. Later pages ask for 5.
      const limit = offset > 0 ? FURTHER_ROWS : undefined;
      // A reply without list_items counts as an empty page, and an empty page ends the list.
      return recordOf(await getCMSEntityById({ id, offset, limit })).list_items ?? [];
    },
  });

  // A list opened without a name isn't reported, although the page then shows a translated title
  // in its place.
  useEffect(() => {
    if (pl_title) trackEvent(LEADER_TRAINING.LISTING_LANDING, { list_name: pl_title });
  }, [pl_title]);

  return (
    <TrainingPage
      title={pl_title || t('screens/LeaderTraining/TrainingVideoListing/leadersTrainingVideos')}
    >
      <View style={styles.ground}>
        <PagedFeed
          paging={paging}
          keyExtractor={childKey}
          renderItem={({ item }) =>
            item && (
              <CmsEntityLoader
                id={item.cms_item_id}
                type={item.type}
                fromTrainingVideoListing
                placeholder={<VideoRowSkeleton />}
              />
            )
          }
          empty={
            <EmptyView
              icon="play"
              title={t('screens/LeaderTraining/TrainingVideoListing/noVideos')}
            />
          }
          contentContainerStyle={styles.rows}
        />
      </View>
    </TrainingPage>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.primaryBg },
  rows: { paddingHorizontal: 15, paddingVertical: 5 },
});
