/*
 * Loads the states of one order and draws them as a vertical timeline. The state and handlers of
 * useTimeline are created once here and shared through context, so the parts below use the same
 * busy flags and the same open question. A spinner replaces everything during a load or refresh.
 */
import { StyleSheet, View } from 'react-native';

import type { OrderStatesReply } from '@/api/records/orderStates';
import { listOf } from '@/api/reply';
import { Loaded } from '@/components/ui/feedback/Loaded';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { colors } from '@/theme/colors';

import { displayOrder } from './displayOrder';
import { Heading } from './Heading';
import { ReportRtoModal } from './ReportRtoModal';
import { TimeLineItem } from './TimeLineItem';
import { TimeLineContext, type TimelineProps, useTimeline } from './useTimeline';

function TimelineView({ states }: { states: OrderStatesReply }) {
  // An old order shows nothing at all, not even the heading.
  if (states.old_order) return null;
  // Each item also receives the entry after it, since the line between two states takes its colour
  // from the lower one. The last item gets undefined.
  const entries = displayOrder(states);

  return (
    <View style={styles.panel}>
      <Heading packets={listOf(states.items)} />
      {entries.map((entry, index) => (
        <TimeLineItem key={index} entry={entry} next={entries[index + 1]} />
      ))}
    </View>
  );
}

export function OrderTrackingTimeline(props: TimelineProps) {
  const timeline = useTimeline(props);
  const { load, modalData } = timeline;
  // The hook has to run before this return. An open question is unmounted along with the list, but
  // modalData lives in the hook and survives.
  if (load.isLoading || load.isRefreshing) return <Spinner style={styles.spinner} />;

  return (
    <TimeLineContext value={timeline}>
      <Loaded compact load={load}>
        {(states) => <TimelineView states={states} />}
      </Loaded>
      {modalData && <ReportRtoModal question={modalData} />}
    </TimeLineContext>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: colors.white },
  // About as high as the states, so that the page keeps its place while they load again.
  spinner: { height: 320 },
});
