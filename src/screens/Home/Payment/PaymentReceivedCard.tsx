/*
 * Shows what follows the registration fee: a notice that the payment arrived and a request for the
 * leader's address. The two depend on different fields of the user record, leader_state and
 * address1, so either can appear without the other. The notice keeps a flag in storage, which it
 * reads before it appears and writes once it is visible. Mounting the card also discards the
 * stored fee order, whichever of the two parts is drawn.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics/AnalyticsTracker';
import type { LeaderUser } from '@/api/records/leader';
import { CheckCircleIcon } from '@/components/ui/icons/CheckCircleIcon';
import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { setText } from '@/platform/storage';
import { getJsonData } from '@/platform/storage/json';
import { useAppNavigation } from '@/routes/useAppNavigation';
import { colors, designColors } from '@/theme/colors';

import { CardButton } from './CardButton';
import { cardStyles } from './cardStyles';
import { PaymentReceivedIllustration } from './illustrations';
import { LEADER_STATES } from './leaderStates';
import { forgetFee } from './Registration/feePurchase';
import { useShownIfDue } from './useShownIfDue';

/**
 * Checks for a missing entry, so a stored false would count as seen too, not just the 'true'
 * written below.
 */
const isNews = async () => (await getJsonData('payment_done')) === null;

/** Shows once on a phone. */
function PaymentReceivedNotice() {
  const t = useT();
  const [isShown] = useShownIfDue(isNews);

  // The write waits for isShown, because a write on mount could overtake the read in isNews and
  // the notice would then never appear.
  useEffect(() => {
    if (isShown) void setText('payment_done', 'true');
  }, [isShown]);

  if (!isShown) return null;
  return (
    <View style={[cardStyles.card, styles.notice]}>
      <View style={[cardStyles.row, styles.tint]}>
        <CheckCircleIcon size={44} />
        <View style={cardStyles.rest}>
          <Typography variant="entityHeading" style={[cardStyles.words, styles.heading]}>
            {t('screens/Home/Payment/PaymentRecieved/recieved')}
          </Typography>
          <Typography variant="body_text_3" style={cardStyles.words}>
            {t('screens/Home/Payment/PaymentRecieved/feedback')}
          </Typography>
        </View>
      </View>
    </View>
  );
}

function CompleteAddressCard({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <View style={[cardStyles.card, styles.address]}>
      <Typography variant="body_text_1" style={cardStyles.words}>
        {t('screens/Home/Payment/PaymentRecieved/completeAddress')}
      </Typography>
      <View style={cardStyles.row}>
        <View style={[cardStyles.rest, styles.picture]}>
          <PaymentReceivedIllustration />
        </View>
        <CardButton
          btnText={t('screens/Home/Payment/PaymentRecieved/addAddress')}
          containerStyle={cardStyles.rest}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

export function PaymentReceivedCard({ user: { leader_state, address1 } }: { user: LeaderUser }) {
  const { navigate } = useAppNavigation();

  // The fee is settled: after a later refund, the old completion must not be repeated.
  useEffect(() => void forgetFee(), []);

  // The event carries the state from the record this render was given, so it tells whether the
  // address was filled in before or after a state change.
  function fillAddress() {
    trackEvent('Address modal clicked', { leader_state, source: 'card' });
    navigate('TLAddress', { source: 'payment_flow' });
  }

  // With PAYMENT_DONE and no address both parts show, the notice first. An empty string in
  // address1 counts as no address, just like null or undefined.
  return (
    <>
      {leader_state === LEADER_STATES.PAYMENT_DONE && <PaymentReceivedNotice />}
      {!address1 && <CompleteAddressCard onPress={fillAddress} />}
    </>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 0, borderColor: colors.plain_green, overflow: 'hidden' },
  tint: { padding: 12, backgroundColor: designColors.green3 },
  heading: { marginBottom: 0, paddingHorizontal: 0 },
  address: { gap: 8 },
  picture: { alignItems: 'center' },
});
