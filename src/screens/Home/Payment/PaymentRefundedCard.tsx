/*
 * Tells a leader that the fee was refunded and, below that, offers the payment card again. Closing
 * the notice hides that part alone; the payment card stays, because a refunded fee may be paid
 * anew.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/components/ui/text/Typography';
import { useT } from '@/i18n';
import { setText } from '@/platform/storage';
import { getJsonData } from '@/platform/storage/json';

import { cardStyles } from './cardStyles';
import { CloseButton } from './CloseButton';
import { PaymentRefundIllustration } from './illustrations';
import { LeaderPaymentPendingCard } from './Registration/LeaderPaymentPendingCard';
import { useShownIfDue } from './useShownIfDue';

// Despite its name, the key says that the notice was closed.
const wasNeverClosed = async () => (await getJsonData('showRefundModal')) === null;

export function PaymentRefundedCard() {
  const t = useT();
  const [isShown, close] = useShownIfDue(wasNeverClosed);

  // The write is not awaited, so the notice disappears at once. The stored key keeps it away on
  // later mounts, while close() deals with the present one.
  function closeForGood() {
    void setText('showRefundModal', 'true');
    close();
  }

  return (
    <>
      {isShown && (
        <View style={[cardStyles.card, cardStyles.row, styles.notice]}>
          <PaymentRefundIllustration />
          <Typography variant="body_text_2" style={[cardStyles.words, cardStyles.rest]}>
            {t('screens/Home/Payment/Refund/paymentRefunded')}
          </Typography>
          <CloseButton onPress={closeForGood} />
        </View>
      )}
      <LeaderPaymentPendingCard />
    </>
  );
}

const styles = StyleSheet.create({ notice: { paddingVertical: 8, paddingRight: 0 } });
