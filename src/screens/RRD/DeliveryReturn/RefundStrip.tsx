/*
 * Shows the marked refunds out of all as a bar and as a fraction, and opens the refund screen on a
 * press. The counts come from useRefundCounts, which the heading of that screen reads too, so both
 * give the same total.
 */
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { RRD_EVENTS } from '@/analytics/eventGroups';
import { MarkingPicture } from '@/components/deliveries/MarkingPicture';
import { RoundArrow } from '@/components/deliveries/RoundArrow';
import { Touchable } from '@/components/ui/buttons/Touchable';
import { ProgressBar } from '@/components/ui/feedback/ProgressBar';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { useRefundCounts } from '../useRefundCounts';

export function RefundStrip() {
  const t = useT();
  const { navigate } = useAppNavigation();
  const { marked, all } = useRefundCounts();
  // Stands after the hooks because React needs the same hooks in each render, and the count may
  // rise from 0 while the screen is open. It also keeps a total of 0 from the bar.
  if (all === 0) return null;

  // Sends the total and not what is left: with 2 of 5 marked, the event says 5 and 2.
  function open() {
    trackEvent(RRD_EVENTS.REFUND_TASKS_CLICKED, {
      total_refund_to_be_marked: all,
      refund_marked: marked,
    });
    navigate('Refund');
  }

  return (
    <View style={styles.strip}>
      <ProgressBar done={marked} total={all} trackColor={colors.tileBorder} style={styles.track} />
      <Touchable style={styles.bar} onPress={open}>
        <MarkingPicture name="refundStrip" size={24} />
        <Typography variant="body_text_3" style={styles.words}>
          {t('screens/RRD/DeliveryReturn/refundScreenBtn')}{' '}
          <Typography variant="body_text_2">{`${marked}/${all}`}</Typography>
        </Typography>
        <RoundArrow />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: colors.white },
  track: { borderRadius: 0 },
  bar: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
  },
  words: { flex: 1 },
});
