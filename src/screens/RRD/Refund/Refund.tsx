/*
 * Shows the refunds with the same list and flow as the delivery screen, but with its own requests,
 * card and tracking. RefundCard turns a customer's refunds into tasks, and the buttons of their
 * entries start the actions. The list waits behind a loading view for the wallet, while the
 * heading and its count are there from the start.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { MY_DELIVERY_EVENTS } from '@/analytics/eventGroups';
import { markRefunded, unMarkRefunded } from '@/api/deliveries';
import type { RrdCustomer, RrdSection } from '@/api/records/delivery';
import { recordsIn } from '@/api/reply';
import { LoadingView } from '@/components/ui/feedback/LoadingView';
import { ScreenHeader } from '@/components/ui/headers/ScreenHeader';
import { useT } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { selectRefundsData } from '@/store/slices/rrd';
import { colors } from '@/theme/colors';

import { MarkingList } from '../MarkingList';
import { keyOf, type Task, trackMark } from '../marks';
import { CustomerCard } from '../parts/CustomerCard';
import { type MarkingFlow, type MarkingSettings, useMarkingFlow } from '../useMarkingFlow';
import { useRefundCounts } from '../useRefundCounts';
import { useWalletPreparation } from './passbook';
import { RefundEntry } from './RefundEntry';

const MARKING: MarkingSettings = {
  // The service's popups and the events know a refund's unmark by the pickup's name.
  requests: { confirmRefund: markRefunded, unmarkPickup: unMarkRefunded },
  // Tracked at the press, whatever comes of it: two quick presses send one request but log
  // 'confirmRefund' twice. The action goes out under its own name, without the mapping that the
  // delivery screen uses.
  onPress: (mark) =>
    trackMark(mark, {
      Marking_type: mark.action,
      is_cx_complaint_raised: mark.entry.is_cx_complaint_raised,
    }),
};

const trackCall = () => trackEvent(MY_DELIVERY_EVENTS.DB_CALLED);

type CardProps = { customer: RrdCustomer; section: RrdSection; flow: MarkingFlow };

function RefundCard({ customer, section, flow }: CardProps) {
  const tasks = recordsIn(customer.refunds).map((entry): Task => ({
    kind: 'refund',
    entry,
    customer,
  }));
  // A lone refund stays plain. From two on the shading begins with grey, so three come out grey,
  // plain, grey.
  return (
    <CustomerCard customer={customer} pinSize={14} onCall={trackCall}>
      {tasks.map((task, index) => (
        <RefundEntry
          key={keyOf(task)}
          isGrey={tasks.length > 1 && index % 2 === 0}
          {...{ task, section, flow }}
        />
      ))}
    </CustomerCard>
  );
}

/** The refunds that the leader pays in cash, for returns whose money is in the wallet. */
export function Refund() {
  const t = useT();
  const page = useAppSelector(selectRefundsData);
  const flow = useMarkingFlow(MARKING);
  // Turns true when the wallet has loaded, has failed or has taken five seconds, so a slow wallet
  // can delay the refunds but not withhold them. After that it stays true, also through reloads.
  const isPrepared = useWalletPreparation();
  const { all } = useRefundCounts();

  return (
    <View style={styles.screen}>
      <ScreenHeader headertitle={t('screens/RRD/Refund/heading', { count: all })} />
      {isPrepared ? (
        <MarkingList
          screen="Refund"
          page={page}
          flow={flow}
          renderCard={(customer, section) => <RefundCard {...{ customer, section, flow }} />}
        />
      ) : (
        <LoadingView />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.darkBackground } });
