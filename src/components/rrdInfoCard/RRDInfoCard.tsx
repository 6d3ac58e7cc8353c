/*
 * Draws a card from the overview in the store; a tap records the counts and opens a marking
 * screen. The status picks the content: pending gives the columns, completed and null give a
 * picture with a text, and anything else a spinner. If the load fails before there is a status,
 * the card offers a retry in place of the content.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import type { RrdOverview } from '@/api/records/delivery';
import { RoundArrow } from '@/components/deliveries/RoundArrow';
import { useDoorWork } from '@/components/deliveries/useDoorWork';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { FailedLoad } from '@/components/ui/feedback/FailedLoad';
import { Spinner } from '@/components/ui/feedback/Spinner';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { useAppSelector } from '@/store/hooks';
import { selectRrdOverview } from '@/store/slices/rrd';
import { colors } from '@/theme/colors';

import { NothingOpen } from './NothingOpen';
import { WorkColumns } from './WorkColumns';

/**
 * A part that the overview lacks is sent as 0, so refunds with a Total of 2 and nothing else give
 * 2, 0 and 0 to be marked. The status goes out as it is, even undefined.
 */
function clickEventOf(overview: RrdOverview) {
  const { refunds_overview: refunds, pickups_overview: pickups } = overview;
  const { delivery_overview: deliveries } = overview;
  return {
    widget_status: overview.status,
    Refund_to_be_marked: refunds?.Total ?? 0,
    Return_to_be_marked: pickups?.Total ?? 0,
    Delivery_to_be_marked: deliveries?.Total ?? 0,
    Refund_delay: refunds?.Delay ?? 0,
    return_delay: pickups?.Delay ?? 0,
    delivery_delay: deliveries?.Delay ?? 0,
  };
}

/**
 * The comparisons are strict, so a missing pickup part doesn't pass as 0 and leads to the general
 * screen. A delivery part rules refunds out by being there, even if its counts are 0.
 */
const hasOnlyRefunds = ({ delivery_overview, pickups_overview }: RrdOverview) =>
  !delivery_overview && pickups_overview?.Completed === 0 && pickups_overview.Total === 0;

/**
 * Null and undefined must be kept apart: null says that there is no work, undefined that no status
 * is known yet, which shows the spinner.
 */
function Work({ overview }: { overview: RrdOverview }) {
  if (overview.status === 'pending') return <WorkColumns overview={overview} />;
  if (overview.status === 'completed') return <NothingOpen why="allDone" />;
  if (overview.status === null) return <NothingOpen why="noWork" />;
  return <Spinner style={styles.waiting} />;
}

/** Sums up the refunds, pickups and deliveries that the leader has still to mark. */
export function RRDInfoCard() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const overview = useAppSelector(selectRrdOverview);
  const { load, reload } = useDoorWork();
  const { status } = overview;
  const isCompleted = status === 'completed';

  // Depends on the boolean and not on the overview, so a reload that brings completed again sends
  // nothing. Another status in between makes the next completed count anew, and a card that mounts
  // on completed work sends the event too.
  useEffect(() => {
    if (isCompleted) trackEvent(RRD_EVENTS.ALL_MARKING_DONE);
  }, [isCompleted]);

  function open() {
    trackEvent(RRD_EVENTS.MARKING_WIDGET_CLICKED, clickEventOf(overview));
    navigate(hasOnlyRefunds(overview) ? 'Refund' : 'DeliveryReturn');
  }

  const header = (
    <View style={styles.header}>
      <Typography variant="subtitle_16" style={styles.heading}>
        {t('components/RRDInfoCard/heading')}
      </Typography>
      {(isCompleted || status === 'pending') && <RoundArrow />}
    </View>
  );

  // Once a status is known, a later failure leaves the known counts on view. This card is a plain
  // View, so a tap beside the retry button doesn't navigate.
  if (status === undefined && load === 'failed') {
    return (
      <View style={styles.card}>
        {header}
        <FailedLoad compact onRetry={reload} />
      </View>
    );
  }

  // Only a null status blocks the tap.
  return (
    <Touchable disabled={status === null} style={styles.card} onPress={open}>
      {header}
      <Work overview={overview} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginHorizontal: 15,
    marginVertical: 8,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { maxWidth: '75%', color: colors.mediumBlack },
  waiting: { height: 108 },
});
