import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useLoad } from '@/behaviour/useLoad';
import { RefreshControl } from '@/components/refresh/RefreshControl';
import { EmptyView } from '@/components/ui/feedback/EmptyView';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { Typography } from '@/components/ui/text/Typography';
import { colors } from '@/theme/colors';

import { Specimen } from '../Specimen';
import { useSample } from '../useSample';

const DELAY_MS = 900;
const ROWS = [1, 2, 3, 4, 5, 6, 7, 8];

/** A slow service that answers how often it was asked. */
function createCounter() {
  // Held in the closure, so each counter made here has a count of its own.
  let calls = 0;
  return () => {
    // Counted before the wait, so two calls that overlap still get different numbers, such as 1
    // and 2.
    const data = ++calls;
    // setTimeout passes its third argument on to `resolve`.
    return new Promise<{ data: number }>((resolve) => setTimeout(resolve, DELAY_MS, { data }));
  };
}

export function Loading() {
  const sample = useSample();
  // The function is passed, not called: React runs it once as the initialiser and keeps the
  // counter it returns. Writing `createCounter()` would make React call the counter itself and
  // store a promise.
  const [count] = useState(createCounter);
  const load = useLoad(count);

  return (
    <>
      <Specimen name="useLoad, Loaded, RefreshControl: pull with a finger">
        <ScrollView
          nestedScrollEnabled
          testID="pulled-list"
          style={styles.list}
          refreshControl={
            <RefreshControl refreshing={load.isRefreshing} onRefresh={load.refresh} />
          }
        >
          <Loaded load={load}>
            {(calls) =>
              ROWS.map((row) => (
                <Typography key={row} variant="body_text_3" style={styles.row}>
                  {`Load ${calls}, row ${row}`}
                </Typography>
              ))
            }
          </Loaded>
        </ScrollView>
      </Specimen>
      <Specimen name="FailedLoad, and compact">
        <FailedLoad onRetry={load.refresh} />
        <FailedLoad compact onRetry={load.refresh} />
      </Specimen>
      <Specimen name="EmptyView">
        <EmptyView title={sample('noOrders')} message={sample('ordersShowHere')} />
      </Specimen>
    </>
  );
}

const styles = StyleSheet.create({
  list: { height: 180, backgroundColor: colors.primaryBg },
  row: { padding: 12 },
});
