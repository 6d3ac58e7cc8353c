/*
 * Shows a notice with an illustration and a single way on, the button to the `RaiseTicket` route.
 * It loads nothing and keeps no state; its one side effect is an analytics event on mounting.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import { DISCARDED_SCREEN } from '@/analytics/eventGroups';
import { Button } from '@/components/ui/buttons/Button';
import { HeaderWordmark } from '@/components/ui/pictures/HeaderWordmark';
import { Typography } from '@/components/ui/text/Typography';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors } from '@/theme/colors';

import { RemovedLeaderTexts } from './hindi';
import { RejectedLeaderIllustration } from './RejectedLeaderIllustration';

/** All that a removed leader sees of the app. */
export function Reject() {
  const { navigate } = useAppNavigation();
  // The empty list sends the event once per mount, not on each render. `void` makes the callback
  // return undefined, because React would take a returned value for a clean-up function.
  useEffect(() => void trackEvent(DISCARDED_SCREEN.PL_DISCARDED), []);

  return (
    <View style={styles.page}>
      <HeaderWordmark width={114} height={30} />
      <View style={styles.middle}>
        <RejectedLeaderIllustration />
        <Typography role="heading" variant="heading_24" style={styles.heading}>
          {RemovedLeaderTexts.sorry}
        </Typography>
        <Typography variant="body_text_1" style={styles.message}>
          {RemovedLeaderTexts.youAreRemoved}
        </Typography>
      </View>
      <Button
        btnText={RemovedLeaderTexts.raiseTicket}
        buttonWidth="100%"
        borderRadius={10}
        onPress={() => navigate('RaiseTicket')}
      />
    </View>
  );
}

/**
 * `middle` takes all the height that the wordmark and the button leave, which centres the notice
 * and holds the button at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, backgroundColor: colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  heading: { marginTop: 24, textAlign: 'center', color: colors.mediumBlack },
  message: { marginTop: 4, textAlign: 'center', color: colors.lightBlack },
});
