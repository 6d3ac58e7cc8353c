import type { PropsWithChildren } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';

import type { Order } from '@/api/records/order';
import type { Paging } from '@/behaviour/usePaging';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { colors } from '@/theme/colors';

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.width - contentOffset.x <= layoutMeasurement.width * 1.1;

type Props = PropsWithChildren<{ paging: Paging<Order>; testID?: string }>;

/** Cards side by side. Unlike a recycling list, it is as high as its highest card. */
export function OrderStrip({ paging, testID, children }: Props) {
  const { moreFailed, isLoadingMore, loadMore } = paging;
  return (
    <ScrollView
      testID={testID}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => !moreFailed && isNearEnd(nativeEvent) && loadMore?.()}
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {children}
      <View style={styles.end}>
        {moreFailed && <FailedLoad compact onRetry={() => loadMore?.()} />}
        {isLoadingMore && <LoadingView />}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: colors.lineColor },
  cards: { paddingBottom: 10 },
  end: { minWidth: 15, justifyContent: 'center' },
});
