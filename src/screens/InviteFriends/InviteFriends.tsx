import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { EARLY_JOURNEY } from '@/analytics/eventGroups';
import { answerEarlyJourneyQuestionaire } from '@/api/earlyJourney';
import { ArrowButton } from '@/components/ui/ArrowButton';
import { EmptyView } from '@/components/ui/EmptyView';
import { ScreenHeader } from '@/components/ui/ScreenHeader';
import { ShopPicture } from '@/components/ui/ShopPicture';
import { useT } from '@/i18n';
import { useDispatch, useAppSelector } from '@/store/hooks';
import { disableEarlyJourneyWhenComplete, selectEarlyJourney } from '@/store/slices/auth';
import { colors } from '@/theme/colors';

/** The last step of the early journey. A link opens it from Home too. */
export function InviteFriends() {
  const t = useT();
  const dispatch = useDispatch();
  const isOnJourney = useAppSelector(selectEarlyJourney)?.enableEJ;

  function endJourney() {
    // Should this be lost, the next start shows this page once more.
    answerEarlyJourneyQuestionaire({ key: 'cms_2_viewed', value: true }).catch(() => {});
    dispatch(disableEarlyJourneyWhenComplete());
    trackEvent(EARLY_JOURNEY.CONTINUE_BUTTON_CLICKED, { screen: 'EJ_CMS_4' });
  }

  return (
    <View style={styles.screen}>
      {!isOnJourney && <ScreenHeader headertitle="Invite Customers" />}
      <EmptyView
        picture={<ShopPicture size={160} />}
        title={t('screens/InviteFriendsScreen/shopIsReady')}
        message={t('screens/InviteFriendsScreen/tellNeighbours')}
      />
      <ArrowButton
        btnText="Aage Badhen"
        height={48}
        onPress={endJourney}
        containerStyle={styles.footer}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  footer: { padding: 16 },
});
