/*
 * Joins two loads into the shop tab: the paged feed of updates and the day's figures. The feed
 * leads, as the figures are told whether it has rows, and without rows the screen shows only a
 * failed load with a retry, or NoUpdates. Once there are rows, the Stats card stands above a list
 * that mixes update cards with group headers. A pull on that list reloads both.
 */
import { useDeferredValue, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { type ListHandle, PagedList } from '@/components/ui/lists/PagedList';
import { TestIds } from '@/components/ui/TestIds';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { colors } from '@/theme/colors';

import { NoUpdates } from './components/NoUpdates';
import { ShopSkeleton } from './components/ShopSkeleton';
import { shopStyles } from './components/shopStyles';
import { Stats } from './components/Stats';
import { UpdatesCard } from './components/UpdatesCard';
import { buildUpdateRows, type UpdateRow } from './updateTimes';
import { useFigures } from './useFigures';
import { useUpdates } from './useUpdates';

function GroupHeader({ isNew }: { isNew: boolean }) {
  const t = useT();
  return (
    <View style={[styles.header, isNew && shopStyles.newTint]}>
      {isNew && <View style={styles.dot} />}
      <Typography role="heading" variant="body_text_2" style={shopStyles.ink}>
        {t(`screens/Shop/index/${isNew ? 'newUpdates' : 'allUpdates'}`)}
      </Typography>
    </View>
  );
}

/**
 * Any row that isn't a card is drawn as a header, and only NewUpdatesHeader gets the tint and the
 * dot.
 */
const drawRow = ({ item: row }: { item: UpdateRow }) =>
  row.type === 'Card' ? (
    <UpdatesCard item={row.data} />
  ) : (
    <GroupHeader isNew={row.type === 'NewUpdatesHeader'} />
  );

export function ShopTabScreen() {
  const list = useRef<ListHandle>(null);
  // The ref is read when the callback runs, not now. It is null while no list is mounted, as
  // during a first load, and the call then does nothing.
  const paging = useUpdates(() => list.current?.scrollToTop());
  const hasUpdates = paging.rows.length > 0;
  const figures = useFigures(hasUpdates);
  // The cards take a slow phone a while: the figures and the skeleton are shown before them.
  const rows = buildUpdateRows(useDeferredValue(hasUpdates) ? paging.rows : []);

  function refresh() {
    paging.refresh();
    figures.reload();
  }

  // Asked before hasFailed, so a failure that comes while rows are known leaves the feed on the
  // screen.
  if (!hasUpdates) {
    return (
      <View style={shopStyles.page}>
        {paging.hasFailed ? (
          <FailedLoad onRetry={paging.reload} />
        ) : (
          <NoUpdates isFetching={paging.isLoading} />
        )}
      </View>
    );
  }

  // In the paging prop, rows and refresh come after the spread and so replace the feed's own. Keys
  // end in the index, which keeps them distinct when two updates share an _id; a row without one
  // uses its type instead.
  return (
    <View testID={TestIds.My_Shop} style={[shopStyles.page, styles.feed]}>
      <Stats isLoading={figures.isLoading} />
      <PagedList
        ref={list}
        testID={TestIds.Scroll_Updates}
        pullsToRefresh
        paging={{ ...paging, rows, refresh }}
        keyExtractor={(row, index) => `${row.data?._id ?? row.type}-${index}`}
        getItemType={(row) => row.type}
        renderItem={drawRow}
        empty={<ShopSkeleton />}
        footer={
          paging.isLoadingMore ? (
            <Spinner color={colors.plain_amber} style={styles.more} />
          ) : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  feed: { backgroundColor: colors.primaryBg },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 4,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(0, 171, 89, 0.8)' },
  more: { margin: 12 },
});
