import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { PZO_CX_SCREEN } from '@/analytics/eventGroups';
import type { PzoCxSummary } from '@/api/records/customerRequest';
import { useLoad } from '@/behaviour/useLoad';
import { useOnReturn } from '@/behaviour/useOnReturn';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { lazyPart } from '@/components/ui/feedback/lazyPart';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Pressable } from '@/components/ui/press/Pressable';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectPzoCxSummary } from '@/store/slices/configReducer';
import { colors } from '@/theme/colors';

import { Ground } from '../Ground';
import { PzoCxCountdown } from '../PzoCxCountdown';
import { refreshSummary } from '../summary';
import { SummaryRow } from '../SummaryRow';

const PzoCxRequestStack = lazyPart(
  async () => (await import('./PzoCxRequestStack')).PzoCxRequestStack,
);

/** Also the stack's form while no request waits. */
function PzoCxSummaryCard({ summary }: { summary: PzoCxSummary }) {
  const { navigate } = useAppNavigation();
  const isStack = summary.layout !== 'default';
  const type = isStack ? 'stack' : 'default';

  function open() {
    trackEvent(PZO_CX_SCREEN.WIDGET_CLICKED, { type });
    navigate(summary.status === 'MAPPED_ALL_REQUESTS' ? 'Customers' : 'PzoCx');
  }

  return (
    // A button can't hold a button: for a screen reader the inner one stands for the card.
    <Pressable accessible={false} tabIndex={-1} style={styles.card} onPress={open}>
      <Ground faint={!isStack} downwards={isStack}>
        <SummaryRow summary={summary} layout={type} isOnGreen={isStack} onPress={open} />
        {!isStack && <PzoCxCountdown time_left={summary.timeLeft} status={summary.status} />}
      </Ground>
    </Pressable>
  );
}

/** The people nearby whom the company offers as customers, in the form that the service chooses. */
export function PzoCxWidget() {
  const summary = useAppSelector(selectPzoCxSummary);
  const load = useLoad(refreshSummary, [], { follows: ['customers'] });
  useOnReturn(load.reload);

  if (summary.status === 'NO_REQUESTS') return null;
  if (!summary.layout) {
    return (
      <View style={[styles.card, styles.waiting]}>
        {load.isLoading ? <Spinner /> : <FailedLoad compact onRetry={load.reload} />}
      </View>
    );
  }

  const hasRequests = Number(summary.allRequests) > 0 || Number(summary.newRequests) > 0;
  return summary.layout !== 'default' && hasRequests ? (
    <PzoCxRequestStack summary={summary} />
  ) : (
    <PzoCxSummaryCard summary={summary} />
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15,
    marginVertical: 8,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  waiting: { height: 200, alignItems: 'center', justifyContent: 'center' },
});
