import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import { answerEarlyJourneyQuestionaire } from '@/api/earlyJourney';
import { ArrowButton } from '@/components/ui/buttons/ArrowButton';
import { Typography } from '@/components/ui/text/Typography';
import { useDispatch } from '@/store/hooks';
import { disableEarlyJourneyWhenComplete } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

/** How many are invited, and the button that ends the early journey. */
export function ContinueStrip({ invitedCount }: { invitedCount: number }) {
  const dispatch = useDispatch();

  function endJourney() {
    // Should this be lost, the next start shows this page once more.
    answerEarlyJourneyQuestionaire({ key: 'cms_2_viewed', value: true }).catch(() => {});
    dispatch(disableEarlyJourneyWhenComplete());
    trackEvent(EARLY_JOURNEY.CONTINUE_BUTTON_CLICKED, { screen: 'EJ_CMS_4' });
  }

  return (
    <View style={styles.strip}>
      <Typography variant="body_text_4" style={styles.line}>
        <Typography variant="body_text_2" style={styles.count}>
          {invitedCount}
        </Typography>
        {' invited'}
      </Typography>
      <ArrowButton btnText="Aage Badhen" height={48} onPress={endJourney} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    gap: 6,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 12,
    backgroundColor: colors.white,
    boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.12)',
  },
  line: { textAlign: 'center', color: colors.mediumBlack },
  count: { color: colors.plain_green },
});
